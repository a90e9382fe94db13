/*
 * Reads, sets and plays the progress of the pack whose id is in Pack.
 */
namespace Game;

public sealed class Tweakpages_CategoryPacks : FeaturePage<Tweakpages_CategoryPacks, CategoryPacksManager>
{
    /// <summary>By its id.</summary>
    [Option(Group = "Category packs")] public int Pack { get; set; }

    public int PackProgress
    {
        get => Feature.GetPackProgress(Pack);
        set
        {
            App.Player.Properties.CategoryPacksProgress[Pack] = Math.Clamp(value, 0, Feature.SizeOf(Pack));
            App.Player.SaveState();
        }
    }

    public void PlayPack()
    {
        // This has an effect: the setter clamps the progress to between 0 and the pack's size,
        // stores an entry for the pack and saves the state, all before the pack opens.
        PackProgress = PackProgress;
        Feature.OpenAndPlayPack(CategoryPackData.packList.Find(pack => pack.packId == Pack) ?? throw NotNow($"there is no pack {Pack}"));
    }
}
