namespace Game;

/// <summary>What analytics learn about each level played. The parameters are in the order in which they are read there.</summary>
public partial class GameController
{
    public enum GameModeForTracking { NormalProgression = 1, DailyChallenge = 2, SpeedChallenge = 3, PuzzleChallenge = 4, LevelChallenge = 5 }

    public static GameModeForTracking CurrentGameModeForTracking =>
        DailyChallengeManager.IsPlaying ? GameModeForTracking.DailyChallenge
        : PuzzleCollectionHandler.Instance is { IsPlayingChallenge: true } ? GameModeForTracking.PuzzleChallenge
        : LevelChallengeHandler.InGame ? GameModeForTracking.LevelChallenge
        : GameModeForTracking.NormalProgression;

    public static string CurrentLanguageForTracking => App.Game is GameNames.Tandrel or GameNames.Caskel ? App.Meta.GetCurrentLanguage() : "es";

    public void TrackLevelGenerationLevelStart(string levelWord)
    {
        if (TimelineTracker.IsLoaded)
            TimelineTracker.LevelStarted(levelWord, gameLevel!.answers, CurrentGameModeForTracking, CurrentLanguageForTracking);
    }

    void TrackLevelStart(string levelWord)
    {
        var properties = DescribeLevel(levelWord, isComplete: false);
        properties["Coin Balance"] = App.Player.credits;
        properties["Total Words"] = AnswerBoard.instance!.GetTotalAcceptableWords();
        properties["Daily Challenge"] = DailyChallengeManager.IsPlaying;
        DescribeExtraWords(properties);
        if (Alphabet is { } alphabet)
            properties["Alphabet Tile Available"] = alphabet.IsCurrentLevelWithTile;
        App.Tracker.track("Level Start", properties);
    }

    void TrackLevelComplete(string levelWord)
    {
        var properties = DescribeLevel(levelWord, isComplete: true);
        properties["Hints Used"] = HintsUsed;
        properties["Hints Used Picker"] = HintsUsedPicker;
        properties["Hints Used Mega"] = HintsUsedMega;
        properties["Free Hints Used"] = FreeHintsUsed;
        properties["Extra Words Found"] = ExtraWordsFound;
        properties["Words Completed"] = WordsCompleted;
        properties["Shuffles Used"] = ShufflesUsed;
        properties["Daily Challenge"] = DailyChallengeManager.IsPlaying;
        properties["Mode"] = Packs != null ? "Categories" : "Progression";
        DescribeExtraWords(properties);
        properties["League Points Earned"] = WordStreak.ApplesFromStreak + ExtraWord.ApplesFromExtra + DifficultySettingManagerGameplay.ApplesFromDifficulty;
        properties["Largest Word Streak"] = WordStreak.LargestStreak;
        properties["Trial Hints Used"] = TrialHintsUsed;
        properties["Hints Used Struggle"] = StruggleHintsUsed;
        properties["Struggle Hint Provided"] = StruggleHintProvided;
        if (App.Meta.supportsExtraWordsList)
        {
            properties["League Points Extra Words Earned"] = ExtraWord.ApplesFromExtra;
            properties["Extra Words List Viewed"] = ExtraWord.HasViewedWordList;
        }
        WordIQManagerGameplay.Instance?.AppendLevelCompleteData(properties);
        WordGameEventsController.Instance?.AppendLevelCompleteData(properties);
        PetsManager.Instance?.AppendLevelCompleteData(properties);
        if (Alphabet is { IsCurrentLevelWithTile: true } alphabet)
        {
            var tile = alphabet.GetLevelTracking();
            properties["Alphabet Tile Earned"] = tile["collected"];
            properties["Alphabet Tile Rarity"] = tile["rarity"];
        }
        if (!DailyChallengeManager.IsPlaying)
            properties["Hard"] = CheckIfLevelIsHard(App.Meta.PlayerLevel);
        App.Tracker.track("Level Complete", properties);
        TrackStreakReward();
    }

    static Alphabet2Manager? Alphabet => App.Meta.supportsAlphabet ? Alphabet2Manager.Instance : null;

    static Dictionary<string, object> DescribeLevel(string levelWord, bool isComplete)
    {
        var properties = new Dictionary<string, object>();
        if (Packs is { CurrentCategoryPackInfo.packId: var pack } packs)
        {
            var level = packs.GetPackProgress(pack) + 1;
            properties["Category Level"] = level;
            properties["Category Level Pack"] = pack;
            if (isComplete)
                properties["Category Level Pack Complete"] = level >= packs.GetWordBank(pack).Size;
        }
        else
            properties["Current Lvl"] = App.Player.GetLevelForTracking();
        properties["Current Lvl Name"] = levelWord;
        return properties;
    }

    void DescribeExtraWords(Dictionary<string, object> properties)
    {
        properties["Extra Words"] = (ExtraRequiredWordsUsed > 0).ToString();
        properties["Extra Words #"] = ExtraRequiredWordsUsed;
        properties["Extra Words Post Purchase"] = (ExtraRequiredWordsPostPurchase && ExtraRequiredWordsUsed > 0).ToString();
        properties["Extra Words Levels"] = GetExtraWordLevels().Count;
    }

    /// <summary>Only tells of it: the streak has paid already.</summary>
    void TrackStreakReward()
    {
        var streak = WordStreak.ApplesFromStreak;
        if (GoldenMultiplierManager.IsAvailable || streak < 1)
            return;
        var amount = streak;
        var parameters = new Dictionary<string, object> { ["Base Reward"] = streak };
        if (DifficultySettingManager.Instance is { IsPlayingChallengingLevels: true })
        {
            parameters["Challenge Bonus"] = streak;
            amount += streak;
        }
        if (WordStreak.ApplesFromStreakSub is > 0 and var ticketBonus)
        {
            parameters["Golden Ticket Bonus"] = ticketBonus;
            amount += ticketBonus;
        }
        foreach (var (name, value) in PetsManager.Instance?.GetGoldenApplesRewardTrackingParametersFromStreaks(gameLevel!) ?? [])
            parameters[name] = value;
        App.Player.TrackNonCoinReward("Gameplay", $"streak_{WordStreak.LargestStreak}", "Golden Currency", amount.ToString(), parameters);
    }
}
