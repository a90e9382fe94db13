/*
 * Creates the features of the crossword titles as lists whose order counts. Create puts the whole
 * list together: it splices in CreateHelp and CreateDays at fixed places and ends with the shared
 * features. The two groups can also be taken on their own.
 */
namespace Game;

/// <summary>What takes part in the titles of the crossword family beside the levels, in the order in which it is told.</summary>
static class CrosswordFeatures
{
    /// <summary>
    /// The list is built in full at the call, so going through it twice meets the same objects,
    /// while a second call makes new ones with state of their own. Whoever needs the same features
    /// again has to keep the result.
    /// </summary>
    public static IEnumerable<Feature> Create() =>
    [
        new StoryModeVote(),
        new GoldenIntroduction(),
        new GoldenMultiplierManager(),
        new WordStreak(),
        new FlawlessRun(),
        .. CreateHelp(),
        new DifficultySettingManager(),
        new WordIQManager(),
        new TheLibraryLogic(),
        new Alphabet2Manager(),
        new PetsManager(),
        new PetsManager_Gameplay(),
        .. CreateDays(),
        new HotStreakEventHandler(),
        new SuperStreakEventHandler(),
        new GoldenGalaHandler(),
        .. SharedFeatures.Create(),
    ];

    /// <summary>Goals, meanings and hints.</summary>
    public static IEnumerable<Feature> CreateHelp() =>
    [
        new ExtraWord(),
        new ChallengeController(),
        new DefinitionManager(),
        new LevelHints(),
        new FreeHintTrialHandler(),
        new StrugglingPlayerFreeHintHandler(),
        new HintMeterHandler(),
    ];

    /// <summary>What the days bring: gifts, challenges, live events and clubs.</summary>
    public static IEnumerable<Feature> CreateDays() =>
    [
        new FacebookSettings(),
        new DailyBonusManager(),
        new BonusGames(),
        new DailyChallengeManager(),
        new MysteryGiftManager(),
        new GameEventsManager(),
        new WildWeekendHandler(),
        new PvpCrownClashEvent(),
        new LeaderboardEventHandler(),
        new ClubClashEvent(),
        new LevelChallengeHandler(),
        new ExtraChapterEventHandler(),
        new WordHuntEvent(),
        new HintManiaEventHandler(),
        new VIPPartyEventHandler(),
        new LightningLevelsEventHandler(),
        new LightningWordsHandler(),
        new KeyToRichesEventHandler(),
        new OnTheTrailEventHandler(),
        new PuzzleCollectionHandler(),
        new PiggyBankHandler(),
        new LeaguesManager(),
        new AdvancedPlayerOffer(),
        new NotificationLifecycle(),
    ];
}
