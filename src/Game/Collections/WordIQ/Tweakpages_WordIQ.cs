namespace Game;

public sealed class Tweakpages_WordIQ : FeaturePage<Tweakpages_WordIQ, WordIQManager>
{
    [Option(Group = "Word IQ")] public float IQ
    {
        get => WordIQManager.PlayerIQ;
        set
        {
            App.Player.Properties.PlayerIQ = value;
            App.Player.SaveState();
        }
    }

    public int WordsKnown => Feature.History.Count;
    public string LevelInput => Feature.Input.ToString();
}
