using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>The player's own forest, and the way into the next level.</summary>
static class ZentivoLobby
{
    [Scene("game/Zentivo/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Lobby")
        {
            ZentivoForestContent.View(new(ZentivoPlayer.Instance.currentForestID, ZentivoPlayer.Instance.forestMapData)),
            CounterView.AtTopRight(Currency.Coins),
            MenuButton.View().At(106, -TopLine, Anchors.TopLeft),
            new SceneObject("PlayPlace") { new Beckoning(), new Arrival(fromY: -220), Push<ButtonPlayGame>("Play", "", Tone.Forward, 600, 170) }.At(0, 290, Anchors.Bottom),
            FeatureButtons.View(),
        }.Fill());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }
}
