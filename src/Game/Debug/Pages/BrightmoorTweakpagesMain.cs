namespace Game;

/// <summary>The first page: levels and words, and the way to all other pages.</summary>
public sealed class BrightmoorTweakpagesMain : BrightmoorTweakpagesParent<BrightmoorTweakpagesMain>
{
    static HackBehavior Levels => App.getBehavior.hackBehavior;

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
        if (!GameController.IsDailyChallenge)
            Levels.Hack_CompleteChapterBehavior();
    }

    public void LastLevelOfChapter()
    {
        App.Meta.PlayerLevel = ChapterManager.GetCurrentChapterLastLevel();
        App.Player.SaveState();
        RenewScene();
    }

    public void RestartLevel()
    {
        _ = Board;
        Levels.Hack_RestartLevel();
    }

    [Option("Tap to reveal spaces", Group = "Board")]
    public bool TapToReveal { get => AnswerBoard.hackTapToReveal; set => AnswerBoard.hackTapToReveal = value; }

    [Option("Disable Extra -> Required")]
    public bool NoExtraRequired { get => LevelLibrary.Instance.QAHACK_NoExtraRequired; set => LevelLibrary.Instance.QAHACK_NoExtraRequired = value; }

    static AnswerBoard Board => GameController.instance is { isGameComplete: false } && AnswerBoard.instance is { } board ? board : throw NotNow("there is no level to play here");
}
