namespace Game;

public sealed class Tweakpages_Alphabet : FeaturePage<Tweakpages_Alphabet, Alphabet2Manager>
{
    [Option(Group = "Alphabet")] public bool AlwaysOfferTile { get => Feature.OffersAlways; set => Feature.OffersAlways = value; }

    public void GetTile() => Feature.HackGetTile();
    public void AddTile() => Feature.HackAddTile();
    public void FillLetterBox() => Feature.HackFillBox();
    public void CompleteCollection() => Feature.HackComplete();

    /// <summary>How many boxes the present collection takes; the answer is in the log.</summary>
    public void SampleCollection() => Feature.HackSample();
}
