namespace Game;

/// <summary>The first page: levels and words, and the way to all other pages.</summary>
public sealed class BrightmoorTweakpagesMain : BrightmoorTweakpagesParent<BrightmoorTweakpagesMain>
{
    static HackBehavior Levels => App.getBehavior.hackBehavior;
    static AnswerBoard Board => LevelFlow.IsBusy && AnswerBoard.instance is { gameLevel: not null } board ? board : throw NotNow("there is no level to play here");

    [Option("Grant A Word", Group = "Game")]
    public void GrantAWord() => Board.Hack_GrantWord();

    public void CompleteLevel()
    {
        _ = Board;
        Levels.Hack_CompleteLevelBehavior();
    }

    public void CompleteChapter()
    {
        _ = Board;
        if (!PlayMode.IsDailyChallenge)
            Levels.Hack_CompleteChapterBehavior();
    }

    public void LastLevelOfChapter() => Tweakpages_Player.Instance.Level = ChapterManager.GetCurrentChapterLastLevel();

    public void RestartLevel()
    {
        _ = Board;
        Levels.Hack_RestartLevel();
    }

    public void CurrentLevelInfo() => ShowText("Current Level Info", Tweakdeck_Instantiator.GetGameLevelInfo);
    public void CurrentLevelTracking() => ShowText("Current Level Tracking", Tweakdeck_Instantiator.GetGameLevelTrackingInfo);
    public void LevelsSkipped() => ShowText("Levels Skipped", Tweakdeck_Instantiator.GetLevelsSkippedInfo);

    [Option("Extra Required Words HUD")]
    public void ExtraRequiredWords() => ShowText("Extra Required Words HUD", Tweakdeck_Instantiator.GetWordsInfo);

    [Option("Tap to reveal spaces")]
    public bool TapToReveal { get => AnswerBoard.hackTapToReveal; set => AnswerBoard.hackTapToReveal = value; }

    [Option("Disable Extra -> Required")]
    public bool NoExtraRequired { get => LevelLibrary.Instance.QAHACK_NoExtraRequired; set => LevelLibrary.Instance.QAHACK_NoExtraRequired = value; }

    [Option(Group = "Logs")]
    public void CopyClientErrors() => ClipboardHelper.clipBoard = string.Concat(HalcorLoggerListener._allConsoleEntries);

    public void ShareClientErrors()
    {
        CopyClientErrors();
        var errors = string.Concat(HalcorLoggerListener._allConsoleEntries);
        varnholt.plugins.SharePlugin.Share(errors, "", "Latest Error Logs", errors, "");
    }

    public void ShowClientErrors() => ShowText("Latest Error Logs", () => RichText.Escape(string.Concat(HalcorLoggerListener._allConsoleEntries.Reverse())));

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
}
