/*
 * Explains extra words in a card that ExtraWordsFoundPopup opens and returns from through its
 * Closed callback.
 */
using static Game.Look;

namespace Game;

/// <summary>What extra words are, and what they earn.</summary>
public sealed class ExtraWordsInfoPopup : Popup
{
    /// <summary>
    /// The text follows the same switch as ExtraWord's payout, golden currency at the level's end
    /// or coins for a full jar, so text and payout must change together.
    /// </summary>
    protected override SceneObject View() => Card(860,
        Icon("honey-pot", 220),
        Heading(Localization.Localize("extra_words_upper", "EXTRA WORDS"), 74),
        Paragraph(App.Meta.supportsExtraWordsList
            ? Localization.Localize("extra_words_list_explanation",
                "Some words have no place on the board. Swipe them all the same!\n\nAt the end of the level each one earns you a Golden Apple.")
            : Localization.Localize("extra_words_jar_explanation",
                "Some words have no place on the board. Swipe them all the same!\n\nThey fill your jar, and a full jar is worth coins.")),
        Ok(Close));
}
