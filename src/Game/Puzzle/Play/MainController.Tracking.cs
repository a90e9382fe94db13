/*
 * Builds the events for a level's start and completion on a common base from DescribeLevel, adds
 * what is known at that moment, and sends them through App.Tracker. Completion is followed by a
 * separate report of the golden currency that the word streak brought, if there is any to tell of.
 * Several entries depend on what the title supports or on how the level is played, so an event may
 * lack them.
 */
namespace Game;

/// <summary>What analytics learn about each level played.</summary>
public partial class MainController
{
    void TrackLevelStart(string levelWord)
    {
        var properties = DescribeLevel(levelWord);
        properties["Coin Balance"] = App.Player.credits;
        // Read without a check, so the word region must exist before the start is tracked.
        properties["Total Words"] = WordRegion.instance!.GetTotalAcceptableWords();
        DescribeExtraWords(properties);
        if (Meta.supportsAlphabet && Alphabet2Manager.Instance is { } alphabet)
            properties["Alphabet Tile Available"] = alphabet.IsCurrentLevelWithTile;
        App.Tracker.track("Level Start", properties);
    }

    void TrackLevelComplete(string levelWord)
    {
        var properties = DescribeLevel(levelWord);
        properties["Hints Used"] = HintsUsed;
        properties["Hints Used Picker"] = HintsUsedPicker;
        properties["Hints Used Mega"] = HintsUsedMega;
        properties["Free Hints Used"] = FreeHintsUsed;
        properties["Extra Words Found"] = ExtraWordsFound;
        properties["Words Completed"] = WordsCompleted;
        properties["Shuffles Used"] = ShufflesUsed;
        properties["Mode"] = CategoryPacksManager != null ? "Categories" : "Progression";
        DescribeExtraWords(properties);
        // Both sources together: 6 from the streak and 4 from extra words are sent as 10. Titles
        // with an extra words list also send the second share by itself.
        properties["League Points Earned"] = WordStreak.ApplesFromStreak + ExtraWord.ApplesFromExtra;
        properties["Largest Word Streak"] = WordStreak.LargestStreak;
        properties["Trial Hints Used"] = TrialHintsUsed;
        properties["Hints Used Struggle"] = StruggleHintsUsed;
        properties["Struggle Hint Provided"] = StruggleHintProvided;
        if (Meta.supportsExtraWordsList)
        {
            properties["League Points Extra Words Earned"] = ExtraWord.ApplesFromExtra;
            properties["Extra Words List Viewed"] = ExtraWord.HasViewedWordList;
        }
        // Gets the same dictionary, so it has to run before the event is sent.
        WordGameEventsController.Instance?.AppendLevelCompleteData(properties);
        // In a daily challenge the entry is left out, not sent as false.
        if (!WGDailyChallengeManager.IsPlaying)
            properties["Hard"] = CheckIfLevelIsHard(Meta.PlayerLevel);
        App.Tracker.track("Level Complete", properties);
        TrackStreakReward();
    }

    static Dictionary<string, object> DescribeLevel(string levelWord)
    {
        var properties = new Dictionary<string, object>();
        // Needs both the manager and a chosen pack; if either is null, the level is told by the
        // player's own number instead.
        if (CategoryPacksManager is { CurrentCategoryPackInfo: { } pack } packs)
        {
            // Progress counts from 0, the event from 1: a progress of 4 is sent as level 5.
            properties["Category Level"] = packs.GetPackProgress(pack.packId) + 1;
            properties["Category Level Pack"] = pack.packId;
        }
        else
            properties["Current Lvl"] = App.Player.GetLevelForTracking();
        properties["Current Lvl Name"] = levelWord;
        properties["Daily Challenge"] = WGDailyChallengeManager.IsPlaying;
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
    static void TrackStreakReward()
    {
        var streak = WordStreak.ApplesFromStreak;
        // Nothing is sent while a golden multiplier manager exists, or when the streak brought
        // nothing.
        if (GoldenMultiplierManager.Instance != null || streak < 1)
            return;
        var amount = streak;
        var parameters = new Dictionary<string, object> { ["Base Reward"] = streak };
        if (DifficultySettingManager.Instance is { IsPlayingChallengingLevels: true })
        {
            // The bonus equals the base, so it doubles the amount: a streak of 5 makes 10. A
            // ticket bonus of 3 is then added undoubled, which makes 13.
            parameters["Challenge Bonus"] = streak;
            amount += streak;
        }
        if (WordStreak.ApplesFromStreakSub is > 0 and var ticketBonus)
        {
            parameters["Golden Ticket Bonus"] = ticketBonus;
            amount += ticketBonus;
        }
        App.Player.TrackNonCoinReward("Gameplay", $"streak_{WordStreak.LargestStreak}", "Golden Currency", amount.ToString(), parameters);
    }
}
