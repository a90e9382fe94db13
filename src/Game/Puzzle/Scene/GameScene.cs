namespace Game;

/// <summary>
/// The scene in which levels are played, from back to front. Each area has a file of its own here; what belongs to one is added there.
/// </summary>
public static class GameScene
{
    [Scene("Game")]
    static void View(Scene scene)
    {
        var (board, controller) = (PlayMode.Current.CreateBoard(), PlayMode.Current.CreateController());
        scene.Add(new SceneObject("Controllers") { controller, new BackButtonSceneController() });
        var (tools, bar, overlay) = (SideButtons.View(), TopBar.View(controller), new SceneObject("Features").Fill());
        var play = new SceneObject("Play") { BoardArea.View(board), WheelArea.View(board), tools, bar }.Fill();
        scene.Add(new SceneObject("Scene")
        {
            new SceneObject("Background") { new Background { isCalm = true } }.Fill(),
            play,
            overlay,
        }.Fill());
        var screen = new LevelScreen(tools, bar.Find("Buttons")!, overlay, play, board);
        // Who learns to swipe needs nothing else on the screen.
        if (!TutorialManager.IsDue)
        {
            Features.Tell(feature => feature.AddTo(screen));
            TopBar.MakeRoom(screen.TopRow, controller);
        }
        scene.Add(FlyingLetters.View());
        scene.Add(ScreenOverlay.View());
        scene.Add(CounterView.AtTopRight(Currency.Coins));
        scene.Add(new SceneObject("Tutorial") { new TutorialManager() });
        scene.Add(GameMaskOverlay.View());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }
}
