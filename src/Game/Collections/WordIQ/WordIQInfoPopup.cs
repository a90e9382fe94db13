/*
 * Builds a fixed card of localized texts and holds no state; its button only closes it, and what
 * comes next is up to the opener, as when WordIQManager.Open sets Closed to bring the found words.
 */
using static Game.Look;

namespace Game;

/// <summary>What raises the word IQ.</summary>
public sealed class WordIQInfoPopup : Popup
{
    protected override SceneObject View() => Card(860,
        Shining("graduation", 190),
        Heading(Localization.Localize("word_iq_upper", "Word IQ").ToUpperInvariant()),
        Paragraph(Localization.Localize("word_iq_info_popup_text_1", "Every new word you find raises your Word IQ")),
        Paragraph(Localization.Localize("word_iq_info_popup_text_2", "Learn New Words, complete your collection and advance your intellectual prowess")),
        Paragraph(Localization.Localize("word_iq_info_popup_text_3", "Gain more Word IQ by clearing levels accurately")),
        Ok(Close));
}
