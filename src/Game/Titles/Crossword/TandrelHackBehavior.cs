/*
 * Offers debug shortcuts that finish or restart levels, and writes the rich text that describes
 * the current level. Finishing a chapter means moving to its last level and then finishing that
 * one. AppendAnswers is the hook through which a subclass lists its answers differently.
 */
using System.Text;

namespace Game;

/// <summary>For titles with a word board.</summary>
public class TandrelHackBehavior : HackBehavior
{
    public override void Hack_CompleteLevelBehavior()
    {
        // Without both a board and a controller nothing happens, and open popups stay open.
        if (AnswerBoard.instance is not { } board || GameController.instance is not { } controller)
            return;
        // Such as the tutorial's, which waits for a word.
        Popups.CloseAll();
        board.Hack_CompleteLevel();
        // A daily challenge ends with the board's own completion. Other levels also have their
        // saved progress cleared, before the controller hears that they are complete.
        if (!PlayMode.IsDailyChallenge)
        {
            board.ClearLevelProgress();
            controller.OnComplete();
        }
        DebugPanel.Hide();
    }

    public override void Hack_CompleteChapterBehavior()
    {
        GameController.instance?.Hack_SetLevelToLastLevelOfChapter();
        Hack_CompleteLevelBehavior();
    }

    public override void Hack_RestartLevel() => Tools.ReloadScene(useScreenFader: false);

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        if (GameController.instance?.gameLevel is not { } level)
        {
            info.Append("GameController not present.");
            return;
        }
        info.Append($"Level Name: <b>{level.levelName}</b>\n\n");
        Add(info, "Word", "#F2240D", level.word);
        AppendAnswers(info, level);
        Add(info, "Extra", "#77BB66", level.extraWords);
        Add(info, "Available Extra Req", "#77FF66", level.availExtraReq);
        info.Append($"\nExtra Words Needed: <color=#EB8F34>{level.extraWordsNeeded}</color>, Extra Words: <color=#EB8F34>{level.extraRequiredWords}</color>\n\n");
        Add(info, "CommonW", "#32A852", Json.Write(level.commonW));
        Add(info, "UncommonW", "#9DA832", Json.Write(level.uncommonW));
        Add(info, "RareW", "#A87932", Json.Write(level.rareW));
        info.Append('\n');
        Add(info, "Av Completion Time", "#FFFF00", level.avgCompletionTime);
    }

    protected virtual void AppendAnswers(StringBuilder info, GameLevel level) => Add(info, "Answers", "#D5CF01", level.answers);

    /// <summary>
    /// A null value leaves the coloured part empty, since interpolation writes nothing for null.
    /// </summary>
    protected static void Add(StringBuilder info, string name, string color, object? value) => info.Append($"{name}: <color={color}>{value}</color>\n");
}
