using QMB.Minigames;

namespace Game;

/// <summary>What takes part in every title beside its levels, and knows nothing of them.</summary>
static class SharedFeatures
{
    /// <summary>The small games, the store and its offers, and the services.</summary>
    public static IEnumerable<Feature> Create() =>
    [
        new MinigamesFeature(),
        new InviteManager(),
        new EmailCollectManager(),
        new SubscriptionManager(),
        new StarterPackController(),
        new FeaturedOfferManager(),
        new WaterfallSaleManager(),
        new LimitedTimeBundlesManager(),
        new GameStoreManager(),
        new MoreGamesManager(),
        new GameOfTheDay(),
        .. CreateServices(),
    ];

    /// <summary>The saved game, ads, reminders, help and analytics: all that a title needs which sells nothing.</summary>
    public static IEnumerable<Feature> CreateServices() =>
    [
        new RestoreProgressManager(),
        new SavedGameNotice(),
        new AdsManager(),
        new AdsUIController(),
        new GenericNotificationsManager(),
        new NotificationPromptManager(),
        new UpdatePrompt(),
        new ReviewManager(),
        new CustomerSupport(),
        new Screenshotter(),
        new TrackingHandler(),
        new SerialTracker(),
        new TimelineTracker(),
    ];
}
