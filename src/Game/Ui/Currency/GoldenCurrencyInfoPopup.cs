/*
 * Stacks icon, heading, explanation and a closing button on one card; the heading asks the title
 * for the currency's name, so it follows the title.
 */
using static Game.Look;

namespace Game;

/// <summary>How the golden currency is earned.</summary>
public sealed class GoldenCurrencyInfoPopup : Popup
{
    protected override SceneObject View() => Card(820,
        Icon(GoldenCurrencyName.Icon, 250),
        Heading(App.Meta.GetGoldenCurrencyNameUpper(), 74),
        Paragraph(Localization.Localize("golden_apples_explanation",
            "Find words in a row without a mistake to earn Golden Apples.\n\nThe longer your streak, the more each word earns!")),
        Ok(Close));
}
