using Game;

namespace Ombrel;

/// <summary>Words on a misted window: each board is the picture of a thing, and the street behind the glass comes out.</summary>
public sealed class OmbrelTitle : Title
{
    /// <summary>Of a level and its end, so that neither waits for them.</summary>
    static readonly string[] pictures = ["game/Ombrel/street", "game/Ombrel/clear", "game/Ombrel/cat-round", "game/Ombrel/drop", "game/Ombrel/drop-lit"];

    public override Skin Skin { get; } = new OmbrelSkin();
    public override PlayMode CreateProgression() => new OmbrelProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new OmbrelMetaGameBehavior();
    public override GameplayBehavior CreateGameplayBehavior() => new OmbrelGameplayBehavior();
    public override HackBehavior CreateHackBehavior() => new OmbrelHackBehavior();
    public override GameEcon CreateEconomy() => new OmbrelGameEcon();
    public override IEnumerable<Feature> CreateFeatures() => [new DailyBonusManager(), new BonusGames(), .. SharedFeatures.Create()];

    public override void LoadLevels(Action ready)
    {
        _ = OmbrelLevels.AreRead;
        Resources.Preload(pictures);
        ready();
    }
}
