namespace Game;

public sealed class RavelleTitle : Title
{
    public override MetaGameBehavior CreateMetaGameBehavior() => new RavelleMetaGameBehavior();
}
