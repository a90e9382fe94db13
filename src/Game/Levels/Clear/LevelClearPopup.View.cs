/*
 * Builds the panel for an ordinary level's end and fills the fields that Init and the click
 * handler use later.
 */
using static Game.Look;

namespace Game;

public partial class LevelClearPopup
{
    const float PraiseWidth = 660, PraiseSize = 112;

    internal static LevelClearPopup View(LevelCompletePopup popup)
    {
        var panel = new LevelClearPopup { levelCompletePopup = popup };
        panel.praise = Heading();
        panel.praise.Font = Skin.Current.NameFont;
        (panel.praise.Size, panel.praise.MaxSize, panel.praise.Wraps) = (0, PraiseSize, false);
        panel.praise.Object.Size = new(PraiseWidth, PraiseSize * 1.2f);
        // ClearCard.View already joins panel and card, and returns the place below the title: what
        // is added next stands there in this order.
        var card = ClearCard.View(panel, panel.crest = new Crest(), panel.praise);
        card.Add(panel.text_progress = Paragraph(size: 48));
        // With the chapter's bar alone nothing alternates.
        card.Add(panel.progress = TakingTurns.View(ChapterProgress.View()));
        card.Add(panel.offers = new SceneObject("offers") { Active = false, Content = { new Column { Spacing = 14 } } });
        card.Add(panel.buttonContinue = Push("Continue", Localization.Localize("next_level_upper", "NEXT LEVEL"), Tone.Forward));
        return panel;
    }
}
