using Ferrix;
using varnholt.Autopilot;

namespace Game;

/// <summary>Pets on stacks of letter cushions: words from any of the letters take the cushions away, and the pets come home.</summary>
public sealed class FerrixTitle : Title
{
    public override bool IsPlayable => true;
    public override bool UsesLevelData => false;
    public override GameplayBehavior CreateGameplayBehavior() => new FerrixGameplayBehavior();
    public override MetaGameBehavior CreateMetaGameBehavior() => new FerrixMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new FerrixHackBehavior();
    public override AutopilotGameplay CreateAutopilot() => new FerrixAutopilotGameplay();
    public override GameEcon CreateEconomy() => new FerrixGameEcon();
    public override Player CreatePlayer() => new FerrixPlayer();

    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new SavedGameNotice(), new StarterPackController(), new FeaturedOfferManager(), new WaterfallSaleManager(), new LimitedTimeBundlesManager(),
        new GameStoreManager(), new AdsManager(), new AdsUIController(), new GenericNotificationsManager(), new NotificationPromptManager(), new UpdatePrompt(),
        new ReviewManager(), new CustomerSupport(), new Screenshotter(), new TrackingHandler(), new SerialTracker(), new TimelineTracker(), new MoreGamesManager(),
    ];

    [Template("game/Ferrix/WordApp_Ferrix")]
    static SceneObject View(WordApp app)
    {
        var view = AppView(app, GameNames.Ferrix);
        view.Add(new SceneObject("Pets") { new FerrixWordList(), new FerrixShelterController(), new FerrixController() });
        return view;
    }
}
