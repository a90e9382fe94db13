namespace Game;

/// <summary>What takes part in all titles of the crossword family beside the levels, in the order in which it is told.</summary>
static class CrosswordFeatures
{
    public static IEnumerable<Feature> Create() =>
    [
        new StoryModeVote(),
        new FacebookSettings(),
        new GoldenApplesManager(),
        new GoldenMultiplierManager(),
        new WordStreak(),
        new ExtraWord(),
        new DefinitionManager(),
        new LevelHints(),
        new FreeHintTrialHandler(),
        new StrugglingPlayerFreeHintHandler(),
        new HintMeterHandler(),
        new DifficultySettingManager(),
        new DailyBonusManager(),
        new BonusGames(),
        new GameEventsManager(),
        new WildWeekendHandler(),
        new LevelChallengeHandler(),
        new ExtraChapterEventHandler(),
        new WordHuntEvent(),
        new LeaguesManager(),
        new RestoreProgressManager(),
        new AdvancedPlayerOffer(),
        new SavedGameNotice(),
        new SubscriptionManager(),
        new StarterPackController(),
        new FeaturedOfferManager(),
        new WaterfallSaleManager(),
        new LimitedTimeBundlesManager(),
        new GameStoreManager(),
        new AdsManager(),
        new AdsUIController(),
        new GenericNotificationsManager(),
        new NotificationLifecycle(),
        new NotificationPromptManager(),
        new UpdatePrompt(),
    ];
}
