namespace Game;

/// <summary>The running title's answers where titles differ in rules: on the board, everywhere else, and to the debug panel.</summary>
public class GameBehavior(GameNames name)
{
    readonly Title title = Title.Of(name);
    GameplayBehavior? gameplay;
    MetaGameBehavior? meta;
    HackBehavior? hack;

    public GameplayBehavior gameplayBehavior => gameplay ??= title.CreateGameplayBehavior();
    public MetaGameBehavior metaGameBehavior => meta ??= title.CreateMetaGameBehavior();
    public HackBehavior hackBehavior => hack ??= title.CreateHackBehavior();

    public virtual bool RandomizedChallengeParsing() => true;
}
