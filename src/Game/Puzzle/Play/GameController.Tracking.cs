/*
 * Adds the board's entries to a dictionary that BoardMode.Describe passes on once the mode has
 * described the level. At the start these are the player's balance and the size of the board, at
 * completion the counters of what the player did. Both ways end up with the same entries on extra
 * words.
 */
namespace Game;

/// <summary>What analytics learn about each level played on a board.</summary>
public partial class GameController
{
    /// <summary>Adds what the board knows of the level.</summary>
    internal void Describe(Dictionary<string, object> tracked, bool isComplete)
    {
        tracked["Current Lvl Name"] = GetLevelWord();
        if (!isComplete)
        {
            tracked["Coin Balance"] = Currency.Coins.Balance;
            // The board must exist by now; the entries for completion don't read it.
            tracked["Total Words"] = AnswerBoard.instance!.GetTotalAcceptableWords();
            tracked["Daily Challenge"] = PlayMode.IsDailyChallenge;
            DescribeExtraWords(tracked);
            return;
        }
        tracked["Hints Used"] = HintsUsed;
        tracked["Hints Used Picker"] = HintsUsedPicker;
        tracked["Hints Used Mega"] = HintsUsedMega;
        tracked["Free Hints Used"] = FreeHintsUsed;
        tracked["Extra Words Found"] = ExtraWordsFound;
        tracked["Words Completed"] = WordsCompleted;
        tracked["Shuffles Used"] = ShufflesUsed;
        tracked["Daily Challenge"] = PlayMode.IsDailyChallenge;
        tracked["Mode"] = PlayMode.Current.TrackedName;
        DescribeExtraWords(tracked);
        tracked["Trial Hints Used"] = TrialHintsUsed;
        tracked["Hints Used Struggle"] = StruggleHintsUsed;
        tracked["Struggle Hint Provided"] = StruggleHintProvided;
    }

    void DescribeExtraWords(Dictionary<string, object> tracked)
    {
        tracked["Extra Words"] = (ExtraRequiredWordsUsed > 0).ToString();
        tracked["Extra Words #"] = ExtraRequiredWordsUsed;
        // A purchase alone isn't enough: with the flag set but 0 words used, "False" is sent, as
        // text.
        tracked["Extra Words Post Purchase"] = (ExtraRequiredWordsPostPurchase && ExtraRequiredWordsUsed > 0).ToString();
        // Counting can also write: in a chapter that has such levels but none stored yet, this
        // call draws and stores them.
        tracked["Extra Words Levels"] = GetExtraWordLevels().Count;
    }
}
