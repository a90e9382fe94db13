namespace Game;

/// <summary>The scene in which words are found. Each area has a file of its own here; what belongs to one is added there.</summary>
public static class GameScene
{
    [Scene("Game")]
    static void View(Scene scene)
    {
        var (board, controller, tools) = (BoardMode.Current.CreateBoard(), new GameController(), SideButtons.View());
        var play = new SceneObject("Play") { BoardArea.View(board), WheelArea.View(board), tools }.Fill();
        LevelScene.Fill(scene, controller, play, (bar, overlay) => new BoardScreen(bar, overlay, play, tools, board), isBare: TutorialManager.IsDue);
        scene.Add(FlyingLetters.View());
        scene.Add(ScreenOverlay.View());
        scene.Add(new SceneObject("Tutorial") { new TutorialManager() });
        scene.Add(GameMaskOverlay.View());
    }
}
