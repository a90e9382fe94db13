using QMB.Minigames;

namespace Game;

/// <summary>What takes part in every title beside its levels, and knows nothing of them: the store and its offers, ads, mail, reminders, analytics.</summary>
static class SharedFeatures
{
    public static IEnumerable<Feature> Create() =>
    [
        new MinigamesFeature(),
        new InviteManager(),
        new RestoreProgressManager(),
        new EmailCollectManager(),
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
        new NotificationPromptManager(),
        new UpdatePrompt(),
        new ReviewManager(),
        new CustomerSupport(),
        new Screenshotter(),
        new TrackingHandler(),
        new SerialTracker(),
        new TimelineTracker(),
        new MoreGamesManager(),
        new GameOfTheDay(),
    ];
}
