/*
 * Follows one level from its loading to its payment. OnBoardLoaded fetches the level's input
 * record, OnWord and OnWrongWord add to it, Describe turns it into pending gains, and
 * OnLevelCompleted pays those and stores the words. Describe has to come before OnLevelCompleted,
 * which does nothing without pending gains. Daily challenges are left out of the recording and the
 * reckoning.
 */
namespace Game;

/// <summary>Counts what is entered in a level, and what it is worth at the end.</summary>
public sealed partial class WordIQManager
{
    /// <summary>The longest word, and the most answers that a level has.</summary>
    const float LongestWord = 7, MostAnswers = 18;

    static bool Counts => !PlayMode.IsDailyChallenge;

    public override void OnBoardLoaded(GameLevel level)
    {
        // Gains that were reckoned but not paid are dropped, even if the new board is a daily
        // challenge.
        pending = null;
        if (Counts)
            input = LevelInput.Load(level);
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!Counts)
            return;
        // Both checks are needed: the history learns a level's words only at its end, so the input
        // has to tell whether the word was already entered here. For that, this must run before
        // AddValid.
        if (isExtra && IsNewWord(word) && !input.ValidWords.Contains(word))
            GameplayMessage.instance?.ShowMessage(string.Format(Localization.Localize("word_iq_new_word", "New word: {0}"), word));
        input.AddValid(word);
    }

    public override void OnWrongWord(string word)
    {
        if (Counts)
            input.AddInvalid();
    }

    public override void Describe(PlayedLevel played, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || !Counts || played is not GameLevel level)
            return;
        // Bars in the level's letters are separators to this count and are taken out first, so
        // "ab|cd" has 4 letters. The result is kept because a second reckoning would roll other
        // base points.
        pending = CalculateCompletedLevelPoints(input, GameLevel.WordsOf(level.answers).ConvertAll(AnswerBoard.ScrubStar), level.word.Replace("|", "").Length);
        tracked["IQ Points Level Clear Earned"] = pending.levelClearPoints;
        tracked["IQ Points NEWWORDS Earned"] = pending.newWordsFoundPoints;
    }

    /// <summary>Score, words and counts are written in the frame in which the player moves on: a level counts once or not at all.</summary>
    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (pending is not { } gains)
            return;
        // Cleared before anything is paid, so that a second call for the same level finds nothing
        // to pay.
        pending = null;
        (IQPointsAtStartOfLevel, IQPointsGainedLastLevel) = (PlayerIQ, gains);
        PlayerIQ += gains.Total;
        // Compares the milestones before and after the gain. A gain that passes two at once
        // reports only the higher one.
        if (GetMilestone(PlayerIQ) is var milestone && milestone != GetMilestone(IQPointsAtStartOfLevel))
            App.Tracker.track($"{Events.IQ_MILESTONE}_{milestone}");
        // Asked before the words are added, after which none would be new. The history is given
        // all valid words, not just the new ones, and is saved only if there was a new one.
        if (input.ValidWords.Exists(IsNewWord))
        {
            History.Add(input.ValidWords);
            History.Save();
        }
        input.Reset();
        App.Player.SaveState();
    }

    /// <summary>
    /// Clear points are a random base plus a bonus for difficulty times accuracy; new words are
    /// paid on top. The score and the history are only read here, so new words must not be in the
    /// history yet.
    /// </summary>
    public IQGains CalculateCompletedLevelPoints(LevelInput input, IReadOnlyCollection<string> requiredWords, int numLetters)
    {
        var econ = App.getGameEcon;
        var newWords = input.ValidWords.FindAll(IsNewWord);
        // With a base of 1, a letter point of 0.5 and a multiplier of 2, a new word of 4 letters
        // earns 2 * (1 + 0.5 * 4) = 6.
        var newWordPoints = newWords.Sum(word => econ.WIQ_NEWWORDMultiplier * (econ.WIQ_BaseNewWordPoint + econ.WIQ_LetterPoint * word.Length));

        var basePoints = float.Lerp(econ.WIQ_BaseClearPoints_min, econ.WIQ_BaseClearPoints_max, Random.Shared.NextSingle());
        var averageLetters = Share(requiredWords.Sum(word => word.Length), requiredWords.Count);
        // The product of three shares, 1 for 18 answers of 7 letters made from 7 letters. Nine
        // answers averaging 5 letters, made from 6, give 5/7 * 6/7 * 9/18, about 0.31.
        var complexity = averageLetters / LongestWord * (numLetters / LongestWord * (requiredWords.Count / MostAnswers));
        // The cap keeps the share at 1 or below: with a highest complexity of 0.5, 0.31 becomes
        // 0.62 and 0.8 becomes 1.
        var complexityShare = Math.Min(complexity, econ.WIQ_HighestComplexity) / econ.WIQ_HighestComplexity;
        // With 8 valid words in 10 entries and a longest run of 4, the shares are 0.8 and 0.5, and
        // the accuracy is 0.65. Without entries both are 0, which leaves only the base points.
        var (rightShare, runShare) = (Share(input.ValidWords.Count, input.TotalInput), Share(input.HighestConsecutiveValidInput, input.ValidWords.Count));
        var accuracy = (rightShare + runShare) * 0.5f;
        var morePoints = complexityShare * accuracy * econ.WIQ_MaxAdditionalClearPoints;
        var gains = new IQGains(morePoints + basePoints, newWordPoints);
        DebugLog(() => $"""
            Total IQ points gained for level {gains.Total} = Total NEWWORDPoints {newWordPoints} + LevelClearPoints {gains.levelClearPoints}
                Total NEWWORDPoints:
                    New Words:{Json.Write(newWords)}
                    IQ Points earned, per NEWWORD completed in Level {newWordPoints} = (BaseNewWordPoint {econ.WIQ_BaseNewWordPoint} + Word Length * LetterPoint {econ.WIQ_LetterPoint}) * NEWWORDMultiplier {econ.WIQ_NEWWORDMultiplier}
                LevelClearPoints {gains.levelClearPoints} = BaseClearPoints {basePoints} + AdditionalClearPoints {morePoints}
                    BaseClearPoints {basePoints} = Random between BaseClearPoints_min {econ.WIQ_BaseClearPoints_min} and BaseClearPoints_max {econ.WIQ_BaseClearPoints_max}
                    AdditionalClearPoints {morePoints} = Complexity Multiplier {complexityShare} * Accuracy Multiplier {accuracy} * MaxAdditionalClearPoints {econ.WIQ_MaxAdditionalClearPoints}
                        Complexity Multiplier {complexityShare} = (Complexity {complexity} / HighestComplexity {econ.WIQ_HighestComplexity})
                            Complexity {complexity} = (Number of Letters {numLetters} / 7) * (Number of Answer Words {requiredWords.Count} / 18) * (Average Letters of Answers {averageLetters} / 7)
                                If Complexity is > HighestComplexity, set it to HighestComplexity {econ.WIQ_HighestComplexity}
                        Accuracy Multiplier {accuracy} = (InputAccuracy {rightShare} + ConsecAccuracy {runShare}) / 2
                            InputAccuracy {rightShare} = (ValidInput {input.ValidWords.Count} / TotalInput {input.TotalInput})
                            ConsecAccuracy {runShare} = (HighestConsecutiveValidInput {input.HighestConsecutiveValidInput} / TotalValidWords {input.ValidWords.Count})
            """);
        return gains;
    }

    /// <summary>A level that was solved without a single entry has no accuracy.</summary>
    static float Share(int part, int all) => all == 0 ? 0 : part / (float)all;
}
