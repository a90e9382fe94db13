using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The lobby, and the scenes of the two ways to play.</summary>
static class TessimScenes
{
    const float LobbyBorder = 360, GameBorder = 260, ZenBorder = 120, LowerShare = 0.3f;

    [Scene("game/Tessim/LaunchScene")]
    static void Lobby(Scene scene)
    {
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        var sea = new SceneObject("Sea") { new Image(Wall.Sea) { Touchable = false } };
        (sea.Size, sea.Pivot) = (new(1040, 1140), new(0.5f, 0));
        scene.Add(new SceneObject("Lobby")
        {
            new SceneObject("Background") { new Background() }.Fill(),
            Wall.View(LobbyBorder),
            sea.At(80, LobbyBorder, Anchors.Bottom),
            CounterView.AtTopRight(Currency.Coins),
            MenuButton.View().At(106, -TopLine, Anchors.TopLeft),
            LivesDisplayUI.View().At(-60, -TopLine, Anchors.Top),
            Skin.Current.Logo(App.Game).At(0, -330, Anchors.Top),
            TessimGotoSceneButton.Row().At(0, 203, Anchors.Bottom),
        }.Fill());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    [Scene("game/Tessim/Game")]
    static void Challenge(Scene scene)
    {
        var screen = new TessimGameplayUIController();
        var end = screen.EndButton;
        var table = Table(scene, screen, GoalDisplayUI.View(), screen.Helpers, isEvening: false);
        table.Add(end.At(0, 575, Anchors.Bottom));
    }

    [Scene("game/Tessim/ZenScene")]
    static void Zen(Scene scene)
    {
        var screen = new TessimGameplayUIZenController();
        Table(scene, screen, screen.Header, helpers: null, isEvening: true).Add(screen.Celebration);
    }

    static SceneObject Table(Scene scene, Component screen, SceneObject header, SceneObject? helpers, bool isEvening)
    {
        var (play, board, tray) = (new GamePlay(), new GameBoardGenerator(), new BlockShapeSpawner());
        play.floatingShapesLayer = new SceneObject("FloatingShapes") { new Canvas { Order = Depth.Spotlight + 1 } }.Fill();
        var (upper, lower) = (BoardHalf.View(header, GameBoardGenerator.View(board, play, isEvening)), TrayHalf.View(tray, helpers));
        (lower.Anchors, lower.SizeDelta) = (new(Vector2.Zero, new(1, LowerShare)), Vector2.Zero);
        (upper.Anchors, upper.SizeDelta, upper.Position) = (new(new(0, LowerShare), Vector2.One), new(0, -LevelScene.TopBarHeight), new(0, -LevelScene.TopBarHeight / 2));
        var table = new SceneObject("Play") { Wall.View(helpers == null ? ZenBorder : GameBorder), upper, lower }.Fill();
        scene.Add(new SceneObject("Rules") { play, new GameProgressManager() });
        LevelScene.Fill(scene, screen, table, (bar, overlay) => new LevelScreen(bar, overlay, table, upper));
        scene.Add(play.floatingShapesLayer);
        scene.Add(GameMaskOverlay.View());
        return table;
    }
}
