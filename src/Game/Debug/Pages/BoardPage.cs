/*
 * Adds word-board options to the title page. Most of them only pass on to the board, the level
 * library or the player page, and the info options hand a text function to ShowText. The switches
 * keep no copy here: they read and write the setting where it lives.
 */
namespace Game;

/// <summary>The first page of titles whose levels are words on a board.</summary>
public abstract class BoardPage : TitlePage
{
    /// <summary>
    /// Looked up at each use. It throws unless a level is running and the board has its level, so
    /// callers need no null check.
    /// </summary>
    static AnswerBoard Board => LevelFlow.IsBusy && AnswerBoard.instance is { gameLevel: not null } board ? board : throw NotNow("there is no level to play here");

    [Option("Grant A Word", Group = "Game")]
    public void GrantAWord() => Board.Hack_GrantWord();

    /// <summary>
    /// Changes the player's level through the player page, and so needs no running level.
    /// </summary>
    public void LastLevelOfChapter() => Tweakpages_Player.Instance.Level = ChapterManager.GetCurrentChapterLastLevel();
    /// <summary>
    /// Passes the function and not its result, as the other info options do.
    /// </summary>
    public void CurrentLevelTracking() => ShowText("Current Level Tracking", Tweakdeck_Instantiator.GetGameLevelTrackingInfo);
    public void LevelsSkipped() => ShowText("Levels Skipped", Tweakdeck_Instantiator.GetLevelsSkippedInfo);

    [Option("Extra Required Words HUD")]
    public void ExtraRequiredWords() => ShowText("Extra Required Words HUD", Tweakdeck_Instantiator.GetWordsInfo);

    [Option("Infinity Mode HUD")]
    public void InfinityMode() => ShowText("Infinity Mode HUD", Tweakdeck_Instantiator.GetInfinityModeInfo);

    [Option("Tap to reveal spaces")]
    public bool TapToReveal { get => AnswerBoard.hackTapToReveal; set => AnswerBoard.hackTapToReveal = value; }

    [Option("Disable Extra -> Required")]
    public bool NoExtraRequired { get => LevelLibrary.Instance.QAHACK_NoExtraRequired; set => LevelLibrary.Instance.QAHACK_NoExtraRequired = value; }
}
