/*
 * Builds the card for an ordinary level, with stars, praise, chapter progress and the button to go
 * on.
 */
using static Game.Look;

namespace Game;

public partial class WGLevelClearPopup
{
    internal static WGLevelClearPopup View(LevelCompletePopup popup)
    {
        var panel = new WGLevelClearPopup { levelCompletePopup = popup, tapToContinueCanvasGroup = new OpacityGroup() };
        var card = ClearCard.View(panel, panel.stars = new ClearStars(),
            panel.praise = Heading(size: 120),
            panel.text_progress = Paragraph(size: 48));
        card.Add(new SceneObject("chapter") { new Row { Padding = new(0, 14, 0, 34) }, ChapterProgress.View() });
        panel.buttonContinue = Push("Continue", Localization.Localize("next_level_upper", "NEXT LEVEL"), Tone.Forward);
        // The fade group sits on the button's own object, so the rest of the card is visible from
        // the start.
        panel.buttonContinue.Object.Add(panel.tapToContinueCanvasGroup);
        card.Add(panel.buttonContinue);
        return panel;
    }
}
