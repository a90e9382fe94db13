/*
 * Explains parts of the game in small popups: the abstract base builds the card, and the sealed
 * classes only hand it an icon, a title and a text. The strings are localized when a popup is
 * constructed, so it keeps the language of that moment.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>Explains one thing with a picture and a line or two.</summary>
public abstract class ZentivoInfoPopup(string icon, string title, string text) : Popup
{
    /// <summary>
    /// Built from the constructor's values alone; the OK button does nothing but close the popup.
    /// </summary>
    protected override SceneObject View() => Card(820, Icon(icon, 230), Heading(title, 74), Paragraph(text), Ok(Close));
}

public sealed class ZentivoAcornInfoPopup() : ZentivoInfoPopup("acorn", Localization.Localize("acorns_upper", "ACORNS"),
    Localization.Localize("znv_acorns_info", "Every letter is an acorn!"));

public sealed class ZentivoWordStreakInfoPopup() : ZentivoInfoPopup("fire", Localization.Localize("znv_streak_upper", "WORD STREAK"),
    Localization.Localize("znv_streak_info", "No mistakes, more acorns!"));

public sealed class ZentivoForestInfoPopup() : ZentivoInfoPopup("tree", Localization.Localize("znv_forest_upper", "YOUR FOREST"),
    Localization.Localize("znv_forest_info", "Grow every tree, and the next forest opens."));

public sealed class ZentivoRaidAttackInfoPopup() : ZentivoInfoPopup("shield", Localization.Localize("znv_shields_upper", "SHIELDS"),
    Localization.Localize("znv_shields_info", "Each shield stops one axe!"));
