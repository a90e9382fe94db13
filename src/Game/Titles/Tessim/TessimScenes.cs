/*
 * Builds the lobby and the two game scenes from shared views. Challenge and Zen each create their
 * own screen controller and hand it to Table, which sets up the rules, the board and the tray in
 * the same way for both. They differ in header, wall border and evening look, and only Challenge
 * passes helpers and an end button. Table returns the upper half, so that a caller can add to it.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The lobby, and the scenes of the two ways to play.</summary>
static class TessimScenes
{
    const float LobbyBorder = 490, GameBorder = 260, ZenBorder = 120, LowerShare = 0.3f, SeaScale = 0.83f, WideSeaScale = 0.68f;

    static readonly Anchors leftFoot = Anchors.At(0.27f, 0);

    [Scene("game/Tessim/LaunchScene")]
    static void Lobby(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Ground") { new SceneObject("Background") { new Background() }.Fill(), Wall.View(LobbyBorder) }.Fill());
        var (sea, logo, ways) = (new SceneObject("Sea") { new Image(Wall.Sea) { Touchable = false } }, Skin.Current.Logo(App.Game), TessimGotoSceneButton.Row());
        (sea.Size, sea.Pivot) = (new(1040, 1140), new(0.5f, 0));
        // The pivot is at the bottom centre, so the picture keeps its foot on the wall's edge at
        // either scale. LobbyBorder is also what the wall is built with: change both together.
        sea.Arrange(isWide => sea.At(0, Wall.HeightOf(LobbyBorder), isWide ? leftFoot : Anchors.Bottom).Scale = new(isWide ? WideSeaScale : SeaScale));
        scene.Add(Stage.View("Lobby", sea, CounterView.AtTopRight(Currency.Coins), MenuButton.View().At(106, -TopLine, Anchors.TopLeft), LivesDisplayUI.View().At(-60, -TopLine, Anchors.Top),
            Plaster.Place(logo, -330, -390), Plaster.Place(ways, 340, 390), FeatureButtons.InOneBar()));
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    [Scene("game/Tessim/Game")]
    static void Challenge(Scene scene)
    {
        var screen = new TessimGameplayUIController();
        Table(scene, screen, GoalDisplayUI.View(), GameBorder, isEvening: false, screen.Helpers, screen.EndButton);
    }

    [Scene("game/Tessim/ZenScene")]
    static void Zen(Scene scene)
    {
        var screen = new TessimGameplayUIZenController();
        // The celebration goes into the half with the board, which Table hands back.
        Table(scene, screen, screen.Header, ZenBorder, isEvening: true).Add(screen.Celebration);
    }

    /// <returns>The half with the board.</returns>
    static SceneObject Table(Scene scene, Component screen, SceneObject header, float border, bool isEvening, SceneObject? helpers = null, SceneObject? end = null)
    {
        var (play, board, tray) = (new GamePlay(), new GameBoardGenerator(), new BlockShapeSpawner());
        var (upper, lower) = (BoardHalf.View(header, GameBoardGenerator.View(board, play, isEvening)), TrayHalf.View(tray, helpers, end));
        // Runs for both orientations: the header stands with the tray on a wide screen and with
        // the board on a tall one.
        header.Arrange(isWide => header.MoveTo(isWide ? lower : upper));
        scene.Add(new SceneObject("Rules") { play, new GameProgressManager(), new LineJoy() });
        LevelScene.Fill(scene, screen, new Halves(upper, lower, LowerShare));
        // Needs a root named "Background" by now, since First throws when there is none.
        Wall.View(border).MoveTo(scene.Roots.First(root => root.Name == "Background"));
        play.floatingShapesLayer = Stage.View("FloatingShapes");
        // One above the spotlight, so floating shapes stay visible over the dimmed screen.
        play.floatingShapesLayer.Add(new Canvas { Order = Depth.Spotlight + 1 });
        scene.Add(play.floatingShapesLayer);
        scene.Add(GameMaskOverlay.View());
        return upper;
    }
}
