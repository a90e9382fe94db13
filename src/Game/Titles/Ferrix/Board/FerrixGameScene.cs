using Game;

namespace Ferrix;

/// <summary>The scene in which pets are brought down.</summary>
static class FerrixGameScene
{
    [Scene("game/Ferrix/Game")]
    static void View(Scene scene)
    {
        var view = new FerrixBoardView();
        scene.Add(new SceneObject("Controllers") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Scene") { FerrixBackground.View(FerrixBoardView.FloorHeight + 24), view.View() }.Fill());
        scene.Add(CounterView.AtTopRight(Currency.Coins));
        scene.Add(new SceneObject("Tutorial") { new TutorialManager() });
        scene.Add(GameMaskOverlay.View());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
        // Last, as it listens to the others.
        scene.Add(new SceneObject("BoardController") { new FerrixGameUIController { View = view } });
    }
}
