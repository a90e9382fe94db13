/*
 * Explains how books are gained, with the hours and chances filled in from TheLibraryLogic so that
 * the text follows its figures.
 */
using static Game.Look;

namespace Game;

/// <summary>How books come into the library.</summary>
public sealed class TheLibraryInfoPopup : Popup
{
    protected override SceneObject View()
    {
        // The text's places {0} to {3} are filled by position, so BookEcon has to list its
        // rarities from Common to SuperRare; it now gives 56%, 27%, 12% and 5%.
        var chances = TheLibraryLogic.BookEcon.Values.Select(econ => (object)$"{econ.FreeBookChance}%").ToArray();
        return Card(880,
            Shining("books", 190),
            Heading(Localization.Localize("library_upper", "LIBRARY")),
            Paragraph(Localization.Localize("library_info_popup_1", "Finish a chapter book to earn a book. Complete a collection for a bonus!")),
            Paragraph(string.Format(Localization.Localize("library_info_popup_3", "Books available for purchase refresh every {0} hours."), TheLibraryLogic.PurchasableBookRefreshTimeHours)),
            Paragraph(string.Format(Localization.Localize("library_info_popup_6", "Book rarity in book packs: Common {0}, Uncommon {1}, Rare {2}, Super Rare {3}"), chances)),
            Ok(Close));
    }
}
