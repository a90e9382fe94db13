/*
 * Names the parts that make up this title: its skin, progression, behaviours, economy and
 * features, each made by a Create method when it is called, but for the skin, which is made once
 * with the title.
 */
using Game;

namespace Rubblon;

/// <summary>Scratch cards for play money. Nothing is sold here, and nothing buys a better chance.</summary>
public sealed class RubblonTitle : Title
{
    public override bool NeedsServer => true;
    /// <summary>
    /// Every value of the enum needs a "-fan" picture, as the list is built from them all; the logo
    /// comes last.
    /// </summary>
    public override IEnumerable<string> LobbyPictures => Enum.GetValues<RubblonGameType>().Select(type => CardPrint.PathOf(type, "-fan")).Append("game/Rubblon/logo");
    public override Skin Skin { get; } = new RubblonSkin();
    public override PlayMode CreateProgression() => new RubblonProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new RubblonMetaGameBehavior();
    public override GameplayBehavior CreateGameplayBehavior() => new RubblonGameplayBehavior();
    public override HackBehavior CreateHackBehavior() => new RubblonHackBehavior();
    public override GameEcon CreateEconomy() => new RubblonEcon();
    public override IEnumerable<Feature> CreateFeatures() => SharedFeatures.CreateServices();
}
