namespace Game;

public sealed class CaskelTitle : Title
{
    public override bool IsPlayable => true;
    public override GameplayBehavior CreateGameplayBehavior() => new YPNGameplayBehavior();
    public override MetaGameBehavior CreateMetaGameBehavior() => new YPNMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new YPNHackBehavior();
}
