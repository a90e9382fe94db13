/*
 * Builds the panel for the end of a level and fills the fields that its other code uses. The stars
 * and labels are assigned while they are passed to ClearCard.View, and chapter progress, offers
 * and the continue button follow on the card.
 */
using static Game.Look;

namespace Game;

public partial class LevelClearPopup
{
    internal static LevelClearPopup View(LevelCompletePopup popup)
    {
        var panel = new LevelClearPopup { levelCompletePopup = popup, tapToContinueCanvasGroup = new OpacityGroup() };
        var card = ClearCard.View(panel, panel.stars = new ClearStars(),
            panel.praise = Heading(size: 120),
            panel.text_progress = Paragraph(size: 48));
        card.Add(ChapterProgress.View());
        card.Add(panel.offers = new SceneObject("offers") { Active = false, Content = { new Column() } });
        panel.buttonContinue = Push("Continue", Localization.Localize("next_level_upper", "NEXT LEVEL"), Tone.Forward);
        card.Add(new SceneObject("click_to_continue") { panel.tapToContinueCanvasGroup, new Column(), panel.buttonContinue });
        return panel;
    }
}
