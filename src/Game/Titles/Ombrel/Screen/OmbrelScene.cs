/*
 * Builds the play scene from an upper half with the answer rows and a lower half with preview,
 * message, letter grid and hint button. View makes the parts in order of need: the controller
 * takes the rows, the grid takes the preview and the glass. LevelScene then receives both halves,
 * and the overlays are added after them.
 */
using Game;

namespace Ombrel;

static class OmbrelScene
{
    const float BoardShare = 0.62f, PreviewHeight = 126, HintInset = 124, HintRoom = 210, Side = 30;

    [Scene("game/Ombrel/Game")]
    static void View(Scene scene)
    {
        var words = OmbrelAnswerBoard.View();
        var controller = new OmbrelGameController { Rows = words };
        var (preview, glass, hint) = (OmbrelTextPreview.View(), new Glass(), OmbrelHintButton.View());
        var grid = new OmbrelUIGrid { Preview = preview, Glass = glass };

        var boardArea = new SceneObject("BoardArea") { new SceneObject("Board") { new TouchArea(), grid }.Fill() };
        // The hint button sits at the bottom left, so the grid gives way to it: a wide layout
        // leaves 210 free on the left and nothing below, a narrow one 30 on the left and 210
        // below.
        boardArea.Arrange(isWide => boardArea.Fill(isWide ? HintRoom : Side, PreviewHeight, Side, isWide ? 0 : HintRoom));
        var upper = new SceneObject("Upper") { words.Room.Fill(Side, 6, Side, 10) };
        var lower = new SceneObject("Lower")
        {
            Band(preview.Object, Anchors.StretchTop, PreviewHeight),
            Band(new SceneObject("Message") { GameplayMessage.View() }, Anchors.StretchTop, PreviewHeight),
            boardArea,
            hint.Object.At(HintInset, HintInset + 20, Anchors.BottomLeft),
        };
        LevelScene.Fill(scene, controller, new Halves(upper, lower, BoardShare));
        // Over the misted street, and under all that is played with.
        var pane = Glass.View(glass);
        scene.Add(pane);
        pane.SiblingIndex = upper.Root.SiblingIndex;
        scene.Add(FlyingLetters.View());
        scene.Add(OmbrelTutorialController.View(grid));
        scene.Add(GameMaskOverlay.View());
    }

    static SceneObject Band(SceneObject part, Anchors side, float height)
    {
        (part.Anchors, part.Pivot) = (side, new(0.5f, 1));
        part.SizeDelta = new(0, height);
        return part;
    }
}
