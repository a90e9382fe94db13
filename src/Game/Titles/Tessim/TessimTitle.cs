/*
 * Names the classes that the shared game creates for this title, each method returning a new
 * object while the one Skin is kept.
 */
using Game;

namespace Tessim;

/// <summary>Glazed tiles laid into a wall by the sea.</summary>
public sealed class TessimTitle : Title
{
    public override Skin Skin { get; } = new TessimSkin();
    public override PlayMode CreateProgression() => new TessimProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new TessimMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new TessimHackBehavior();
    public override Popup CreateRules() => new TessimHowToPlayPopup();
    public override GameEcon CreateEconomy() => new MorvaneGameEcon();
    public override Player CreatePlayer() => new MorvanePlayer();

    /// <summary>
    /// The order counts, as features are told in it: the daily bonus comes before the shared ones.
    /// </summary>
    public override IEnumerable<Feature> CreateFeatures() => [new DailyBonusManager(), .. SharedFeatures.Create()];
}
