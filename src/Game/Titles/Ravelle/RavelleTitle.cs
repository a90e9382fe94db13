namespace Game;

/// <summary>Like Tandrel, with fuller boards, and golden currency to invest.</summary>
public sealed class RavelleTitle : CrosswordTitle
{
    public override Skin Skin { get; } = new RavelleSkin();
    public override IEnumerable<Feature> CreateFeatures() => [new CategoryPacksManager(), .. base.CreateFeatures()];
    public override MetaGameBehavior CreateMetaGameBehavior() => new RavelleMetaGameBehavior();
}
