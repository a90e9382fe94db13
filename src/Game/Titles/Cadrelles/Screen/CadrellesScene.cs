using Game;

namespace Cadrelles;

static class CadrellesScene
{
    [Scene("game/Cadrelles/Game")]
    static void View(Scene scene)
    {
        // The parts of the screen ask for it as they come to life.
        var manager = new CadrellesManager();
        var desk = CadrellesDesk.View();
        LevelScene.Fill(scene, manager, desk.Object, (bar, overlay) => new LevelScreen(bar, overlay, desk.Object, desk.GridArea), isBare: CadrellesManager.IsTutorial);
        desk.Object.GetBelow<CadrellesJoy>(includeInactive: true)!.RaiseWheelOn(desk.Object.Parent!);
        scene.Add(CadrellesTutorialController.View(desk.Grid));
        scene.Add(GameMaskOverlay.View());
    }
}
