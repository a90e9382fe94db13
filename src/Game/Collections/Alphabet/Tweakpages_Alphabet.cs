/*
 * Gives the alphabet collection a page of debug options. The actions and the toggle go straight to
 * the manager through Feature, and the display options read their values afresh on each get, so
 * the page keeps no state of its own that could fall out of step.
 */
namespace Game;

public sealed class Tweakpages_Alphabet : FeaturePage<Tweakpages_Alphabet, Alphabet2Manager>
{
    [Option("Collect Displayed Tile", Group = "Time Savers")] public void GetTile() => Feature.HackGetTile();
    [Option("Add Tile (empty board only)")] public void AddTile() => Feature.HackAddTile();
    [Option("Fill and Collect Box")] public void FillLetterBox() => Feature.HackFillBox();
    [Option("Complete Collection")] public void CompleteCollection() => Feature.HackComplete();

    /// <summary>
    /// Reads and writes the manager's own flag, so a change made elsewhere shows here too.
    /// </summary>
    [Option("Always Post-Level Tile", Group = "Econ")] public bool AlwaysOfferTile { get => Feature.OffersAlways; set => Feature.OffersAlways = value; }

    /// <summary>Plays the collection out and tells how many boxes it took.</summary>
    [Option("Sample Tile Draws Until Complete")] public void SampleCollection() => Toast($"Complete collection after {Feature.HackSample()} draws");

    [Option("Current Displayed Tile", Group = "Display")] public string LetterTile => Feature.DebugTile;
    [Option("Current Box")] public string LetterBox => PrettyPrint.printJSON(Feature.Box);
    /// <summary>
    /// Progress, language and index come from the player's properties, while the tile, the box and
    /// the level tracking come from the manager; comparing them shows whether the two agree.
    /// </summary>
    [Option("Current Progress")] public string LetterProgress => PrettyPrint.printJSON(App.Player.Properties.ab_currentCollectionProgress);
    [Option("Current Collection Language")] public string CollectionLanguage => App.Player.Properties.ab_currentLanguage;
    [Option("Current Collection Index")] public int CollectionIndex => App.Player.Properties.ab_currentCollectionIndex;
    [Option("Current Level Tracking")] public string LetterTracking => PrettyPrint.printJSON(Feature.GetLevelTracking);
}
