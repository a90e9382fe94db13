namespace Game;

/// <summary>Hints, extra words and runs of words.</summary>
public sealed class Tweakpages_LevelTools : FeaturePage<Tweakpages_LevelTools, LevelHints>
{
    static PlayerProperties Player => App.Player.Properties;

    /// <summary>Off: all that is explained at first use comes again.</summary>
    [Option(Group = "Hints")]
    public bool KnowsTools
    {
        get => Prefs.HasUsedHint() && Prefs.HasUsedHintPicker;
        set
        {
            (Player.LifetimeHints, Player.LifetimeFreeHints, Player.LifetimeHintPickers) = value ? (1, 0, 1) : (0, 0, 0);
            Features.Tell(feature => feature.SetExplained(value));
            Feature.Shown.Clear();
            Feature.Save();
        }
    }

    public int HintMeter
    {
        get => HintMeterHandler.Instance?.progressTowardsFreeHint ?? 0;
        set
        {
            HintMeterHandler.Instance?.progressTowardsFreeHint = Math.Clamp(value, 0, HintMeterHandler.Steps);
            RenewScene();
        }
    }

    /// <summary>As to a player who has been on this level for much longer than others. Not on every level does one get it.</summary>
    public void OfferFreeHint()
    {
        var offer = Features.Get<StrugglingPlayerFreeHintHandler>() ?? throw NotNow("this title has none");
        if (HintButton.instance == null)
            throw NotNow("no level is being played");
        offer.Offer();
        if (!offer.GivesFreeHint)
            throw new ArgumentException("this level has none");
    }

    /// <summary>On the board, however they came there.</summary>
    public int LettersShown => AnswerBoard.instance?.getLines.SelectMany(row => row.cells).Distinct().Count(cell => cell.isShown) ?? 0;

    [Option(Group = "Words")] public string OpenWords => string.Join(' ', LetterWheel.instance?.OpenWords.Select(AnswerBoard.ScrubStar) ?? []);

    /// <summary>Those with a tile to find.</summary>
    public string TileWords => string.Join(' ', Scenes.FindAll<RowTile>().Select(tile => tile.Row.answer));

    [Option(Group = "Extra words")]
    public int WordsInJar
    {
        get => Prefs.extraProgress;
        set
        {
            Prefs.extraProgress = Math.Max(0, value);
            RenewScene();
        }
    }

    [Option(Group = "Word streak")]
    public int Streak { get => WordStreak.CurrentStreak; set => WordStreak.Instance?.Continue(Math.Max(0, value)); }
}
