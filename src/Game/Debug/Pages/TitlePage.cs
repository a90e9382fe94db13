namespace Game;

/// <summary>The first page of the running title: its level, and from there all other pages. A title with options of its own names its page in its <see cref="HackBehavior"/>.</summary>
public abstract class TitlePage : Tweakpage
{
    protected static HackBehavior Levels => App.getBehavior.hackBehavior;

    protected internal override string Title => $"{App.Game}";
    protected internal override bool IsOn => Levels.GetGameSpecificTweakpages() == this;

    [Option(Group = "Game")]
    public void CompleteLevel()
    {
        RequireLevel();
        Levels.Hack_CompleteLevelBehavior();
    }

    public void CompleteChapter()
    {
        RequireLevel();
        if (!PlayMode.IsDailyChallenge)
            Levels.Hack_CompleteChapterBehavior();
    }

    public void RestartLevel()
    {
        RequireLevel();
        Levels.Hack_RestartLevel();
    }

    public void CurrentLevelInfo() => ShowText("Current Level Info", Tweakdeck_Instantiator.GetGameLevelInfo);

    [Option(Group = "Debug")]
    public bool DebugBanner
    {
        get;
        set
        {
            field = value;
            NotificationCenter.DefaultCenter.PostNotification(null, "ToggleDebugBanner");
        }
    } = true;

    [Option("Show this panel's tab")]
    public bool TabIsShown { get => DebugPanel.TabIsShown; set => DebugPanel.TabIsShown = value; }

    protected static void RequireLevel()
    {
        if (!LevelFlow.IsBusy)
            throw NotNow("there is no level to play here");
    }
}
