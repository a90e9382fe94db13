/*
 * Plays or finishes a level without swipes, and explains its extra required words as text.
 * SetupHackedWordsLists fills two lists that the other Hack_ methods work from: Hack_GrantWord
 * takes out one word at a time and sends it through CheckAnswer, while Hack_CompleteLevel fills no
 * rows itself and only reports the essential words still listed before it completes the level.
 * Until the lists are filled, granting does nothing and completing reports no words.
 */
using System.Text;

namespace Game;

/// <summary>What the debug panel and the play runner do with a level.</summary>
public partial class AnswerBoard
{
    public List<string> Hack_ExtraWords { get; private set; } = [];
    public List<string> Hack_EssentialWords { get; private set; } = [];
    public string? Hack_hackedWord { get; private set; }

    public void SetupHackedWordsLists(List<string> wordList)
    {
        // Both lists are copies, because Hack_GrantWord removes words from them and would
        // otherwise use up validWords itself.
        if (!validWordsIncluded)
        {
            (Hack_EssentialWords, Hack_ExtraWords) = ([.. wordList], [.. validWords]);
            return;
        }
        Hack_EssentialWords = GameLevel.WordsOf(gameLevel!.answers);
        // A word in both sets counts as essential only; gameLevel must be set by now.
        Hack_ExtraWords = [.. GameLevel.WordsOf(gameLevel.extraWords).Except(Hack_EssentialWords)];
    }

    /// <summary>Submits one of the level's words, extra ones first.</summary>
    public virtual void Hack_GrantWord()
    {
        var words = Hack_ExtraWords.Count > 0 ? Hack_ExtraWords : Hack_EssentialWords;
        if (words.Count == 0)
            return;
        Hack_hackedWord = Plain(words[0]);
        // Removed before the check, so that a refused word isn't submitted again by the next call.
        words.RemoveAt(0);
        Log.Info($"Hack_GrantExtraWord():: {Hack_hackedWord} is being checked...");
        CheckAnswer(Hack_hackedWord);
    }

    public virtual void Hack_CompleteLevel() => Hack_CompleteLevel(true);

    public virtual void Hack_CompleteLevel(bool notifyLevelCompleteImmediately)
    {
        foreach (var word in Hack_EssentialWords)
            NotifyWordSubmitted(Plain(word), valid: true, isExtra: false);
        // The routine starts only while levelCompleteCoroutine is null, so a second call doesn't
        // run it twice.
        if (notifyLevelCompleteImmediately)
            NotifyLevelComplete(gameLevel!);
        else
            levelCompleteCoroutine ??= StartRoutine(DoLevelCompleteActions());
    }

    /// <summary>Why the level has the extra required words that it has.</summary>
    public string Debug_GetExtraRequiredWordsInfo()
    {
        var (econ, player) = (App.getGameEcon, App.Player.Properties);
        var info = new StringBuilder();
        Add("Chapter", Prefs.currentChapter);
        Add("Begins in chapter", econ.extraReqBeginningChapter);
        Add("Levels per chapter", econ.extraReqDefaultLevelsPerChapter);
        Add("Increment", econ.extraReqIncrement);
        Add("Most levels per chapter", econ.extraReqMaxLevelsPerChapter);
        Add("Hints allowed per chapter", GameController.GetHintsPerChapterThreshold());
        Add("Words per level", econ.extraReqQuantityPerLevel);
        Add("Chapters without hints", player.ChaptersPlayedWithoutHints);
        Add("Hints used in this chapter", player.HintsUsedOnCurrentChapter);
        Add("Levels since purchase", player.LevelsPlayedPostPurchase);
        Add("Last number", LevelLibrary.debug_lastReqResult);
        Add("Reason", LevelLibrary.debug_lastReqDetermination);
        Add("Words", Json.Write(LevelLibrary.debug_extraRequiredWords));
        return info.ToString();

        // One line for each value; a null leaves the name alone on it.
        void Add(string name, object? value) => info.Append("<color=#FFC93C>").Append(name).Append(":</color> ").Append(value).Append('\n');
    }

    /// <summary>
    /// Drops asterisks and raises the case: "ca*t" becomes "CAT".
    /// </summary>
    static string Plain(string word) => word.Replace("*", "").ToUpperInvariant();
}
