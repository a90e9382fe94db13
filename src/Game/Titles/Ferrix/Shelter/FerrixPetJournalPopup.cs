/*
 * Lists the whole catalogue in a scrolling grid, under a count of the pets at home. The list makes
 * its cells through FerrixPetJournalEntry, which looks up its pet by index.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>All kinds of pets there are. Those that nobody has met yet are shadows.</summary>
public sealed class FerrixPetJournalPopup : Popup
{
    const int Columns = 3;
    const float Width = 960, ListHeight = 1180, Cell = 320;

    protected override SceneObject View()
    {
        var pets = FerrixShelterController.petCatalogue;
        // Count is the catalogue's size, so pets not met yet get a cell as well.
        var list = new RecyclingList { NewCell = () => new FerrixPetJournalEntry().View(), Columns = Columns, CellSize = new(0, Cell), Spacing = new(10, 10), Count = pets.Count };
        var view = new SceneObject("List") { new ScrollView(), new SceneObject("Pets") { list } };
        // The card's padding is taken off on both sides, so the list fits inside it.
        view.Size = new(Width - 2 * CardPadding, ListHeight);
        return Card(Width,
            Heading(Localization.Localize("pet_journal_upper", "PET JOURNAL"), 88),
            Paragraph($"{FerrixShelterController.Instance?.PetDataList.Count ?? 0}/{pets.Count}", 54, name: "Subtitle"),
            view,
            Closer(Close));
    }
}
