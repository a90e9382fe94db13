using Tessim;

namespace Game;

/// <summary>Glazed tiles laid into a wall by the sea.</summary>
public sealed class TessimTitle : Title
{
    public override bool IsPlayable => true;
    public override bool UsesLevelData => false;
    public override GameplayBehavior CreateGameplayBehavior() => new();
    public override MetaGameBehavior CreateMetaGameBehavior() => new TessimMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new();
    public override varnholt.Autopilot.AutopilotGameplay CreateAutopilot() => new();
    public override GameEcon CreateEconomy() => new MorvaneGameEcon();
    public override Player CreatePlayer() => new MorvanePlayer();

    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new GameStoreManager(), new AdsManager(), new AdsUIController(), new GenericNotificationsManager(), new SavedGameNotice(), new CustomerSupport(), new TrackingHandler(),
    ];

    [Template("game/Tessim/WordApp_Tessim")]
    static SceneObject View(WordApp app) => AppView(app, GameNames.Tessim);
}
