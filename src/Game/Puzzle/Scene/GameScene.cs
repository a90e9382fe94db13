namespace Game;

/// <summary>
/// The scene in which levels are played, from back to front. Each area has a file of its own here; what belongs to one is added there.
/// </summary>
public static class GameScene
{
    [Scene("Game")]
    static void View(Scene scene) => Fill(scene, new AnswerBoard());

    /// <param name="board">The title's own kind.</param>
    public static void Fill(Scene scene, AnswerBoard board)
    {
        var controller = new GameController();
        scene.Add(new SceneObject("Controllers") { controller, new ExtraWord(), new BackButtonSceneController() });
        scene.Add(new SceneObject("Scene")
        {
            new SceneObject("Background") { new Background { isCalm = true } }.Fill(),
            BoardArea.View(board),
            WheelArea.View(board),
            SideButtons.View(),
            TopBar.View(controller),
        }.Fill());
        scene.Add(FlyingLetters.View());
        scene.Add(ScreenOverlay.View());
        scene.Add(new SceneObject("Coins") { new CurrencyStatViewInstantiator { anchorOverride = Anchor.topRight, interactableByDefault = false } });
        scene.Add(new SceneObject("Tutorial") { new TutorialManager() });
        scene.Add(GameMaskOverlay.View());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }
}
