using Game;

namespace Cadrelles;

/// <summary>Balloons full of words: each found one lets those below rise into its place.</summary>
public sealed class CadrellesTitle : Title
{
    public override Skin Skin { get; } = new CadrellesSkin();
    public override PlayMode CreateProgression() => new CadrellesProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new CadrellesMetaGameBehavior();
    public override GameplayBehavior CreateGameplayBehavior() => new CadrellesGameplayBehavior();
    public override HackBehavior CreateHackBehavior() => new CadrellesHackBehavior();
    public override GameEcon CreateEconomy() => new CadrellesGameEcon();
    public override Player CreatePlayer() => new CadrellesPlayer();
    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new DailyBonusManager(), new BonusGames(), new GameEventsManager(), new LeaderboardEventHandler(), new PiggyBankHandler(), new LeaguesManager(), .. SharedFeatures.Create(),
    ];

    public override void LoadLevels(Action ready)
    {
        CadrellesLevels.Prepare(App.Meta.PlayerLevel);
        ready();
    }

    [Template("game/Cadrelles/WordApp_Cadrelles")]
    static SceneObject View(WordApp app) => AppView(app, GameNames.Cadrelles);
}
