/*
 * Ties the title's parts together: one skin kept for the title's lifetime, and a new behaviour,
 * board or tutorial window at each call of the matching Create method. It declares itself a
 * crossword with acorns as its golden currency.
 */
namespace Game;

public sealed class CaskelTitle : CrosswordTitle
{
    public override Skin Skin { get; } = new CaskelSkin();
    public override bool IsCrossword => true;
    public override GoldenKind Golden => GoldenKind.Acorns;
    public override GameplayBehavior CreateGameplayBehavior() => new CaskelGameplayBehavior();
    public override MetaGameBehavior CreateMetaGameBehavior() => new CaskelMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new CaskelHackBehavior();

    public override AnswerBoard CreateBoard() => new AnswerBoardCrossword();
    public override TutorialDemoWindow CreateTutorial() => new CaskelTutorialDemoWindow();
}
