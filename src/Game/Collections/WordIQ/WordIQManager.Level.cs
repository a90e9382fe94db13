namespace Game;

/// <summary>Counts what is entered in a level, and what it is worth at the end.</summary>
public sealed partial class WordIQManager
{
    /// <summary>The longest word, and the most answers that a level has.</summary>
    const float LongestWord = 7, MostAnswers = 18;

    static bool Counts => !GameController.IsDailyChallenge;

    public override void OnBoardLoaded(GameLevel level)
    {
        pending = null;
        if (Counts)
            input = LevelInput.Load(level);
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!Counts)
            return;
        if (isExtra && IsNewWord(word) && !input.ValidWords.Contains(word))
            GameplayMessage.instance?.ShowMessage(string.Format(Localization.Localize("word_iq_new_word", "New word: {0}"), word));
        input.AddValid(word);
    }

    public override void OnWrongWord(string word)
    {
        if (Counts)
            input.AddInvalid();
    }

    public override void Describe(GameLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || !Counts)
            return;
        pending = CalculateCompletedLevelPoints(input, GameLevel.WordsOf(level.answers).ConvertAll(AnswerBoard.ScrubStar), level.word.Replace("|", "").Length);
        tracked["IQ Points Level Clear Earned"] = pending.levelClearPoints;
        tracked["IQ Points NEWWORDS Earned"] = pending.newWordsFoundPoints;
    }

    /// <summary>Score, words and counts are written in the frame in which the player moves on: a level counts once or not at all.</summary>
    public override void OnLevelCompleted(GameLevel level)
    {
        if (pending is not { } gains)
            return;
        pending = null;
        (IQPointsAtStartOfLevel, IQPointsGainedLastLevel) = (PlayerIQ, gains);
        PlayerIQ += gains.Total;
        if (GetMilestone(PlayerIQ) is var milestone && milestone != GetMilestone(IQPointsAtStartOfLevel))
            App.Tracker.track($"{Events.IQ_MILESTONE}_{milestone}");
        if (input.ValidWords.Exists(IsNewWord))
        {
            History.Add(input.ValidWords);
            History.Save();
        }
        input.Reset();
        App.Player.SaveState();
    }

    public IQGains CalculateCompletedLevelPoints(LevelInput input, IReadOnlyCollection<string> requiredWords, int numLetters)
    {
        var econ = App.getGameEcon;
        var newWords = input.ValidWords.Where(IsNewWord).Sum(word => econ.WIQ_NEWWORDMultiplier * (econ.WIQ_BaseNewWordPoint + econ.WIQ_LetterPoint * word.Length));

        var basePoints = float.Lerp(econ.WIQ_BaseClearPoints_min, econ.WIQ_BaseClearPoints_max, Random.Shared.NextSingle());
        var averageLetters = Share(requiredWords.Sum(word => word.Length), requiredWords.Count);
        var complexity = averageLetters / LongestWord * (numLetters / LongestWord * (requiredWords.Count / MostAnswers));
        var complexityShare = Math.Min(complexity, econ.WIQ_HighestComplexity) / econ.WIQ_HighestComplexity;
        var accuracy = (Share(input.ValidWords.Count, input.TotalInput) + Share(input.HighestConsecutiveValidInput, input.ValidWords.Count)) * 0.5f;
        return new(complexityShare * accuracy * econ.WIQ_MaxAdditionalClearPoints + basePoints, newWords);
    }

    /// <summary>A level that was solved without a single entry has no accuracy.</summary>
    static float Share(int part, int all) => all == 0 ? 0 : part / (float)all;
}
