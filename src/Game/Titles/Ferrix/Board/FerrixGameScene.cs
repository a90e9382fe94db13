/*
 * Puts the level scene together: the view is handed to a new controller, and LevelScene.Fill calls
 * back with the bar, which gets the retry button and moves into the view's Top. The level editor
 * joins the board when it is enabled, and the mask overlay is added last.
 */
using Game;

namespace Ferrix;

/// <summary>The scene in which pets are brought down.</summary>
static class FerrixGameScene
{
    /// <summary>The way home stands beside the buttons.</summary>
    const float SmallButtons = 0.82f;

    [Scene("game/Ferrix/Game")]
    static void View(Scene scene)
    {
        var view = new FerrixBoardView();
        var play = view.View();
        var buttons = LevelScene.Fill(scene, new FerrixGameUIController { View = view }, play, (bar, overlay) =>
        {
            bar.Buttons.Add(view.Retry);
            view.Top.Add(bar.Object);
            return new LevelScreen(bar, overlay, play, view.Words, view.Stacks);
        }, isBare: TutorialManager.IsDue, ground: FerrixBackground.View(FerrixBoardView.FloorHeight + 24)).TopRow;
        // Only three or more buttons in a tall window shrink to 0.82.
        buttons.Arrange(isWide => buttons.Scale = new(isWide || buttons.Children.Count < 3 ? 1 : SmallButtons));
        if (PellixLevelEditor.levelEditEnabled)
            play.Add(FerrixLevelEditorUI.View());
        scene.Add(GameMaskOverlay.View());
    }
}
