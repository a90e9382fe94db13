/*
 * Fills one cell of the pet journal. View lays the cell out once, and ScrollCellIndex then gives
 * it the pet for an index, as often as the list asks.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>One kind of pet in the journal.</summary>
sealed class FerrixPetJournalEntry : Component, IListCell
{
    const float Portrait = 210;

    readonly SceneObject place = new("portrait") { Width = Portrait, Height = Portrait };
    readonly Label petName = Heading("", 42, Palette.Ink, "name"), petAmount = Paragraph("", 36, name: "amount");

    public SceneObject View()
    {
        petName.Wraps = false;
        return new SceneObject("Entry") { this, Field(36), new Column { Spacing = 2, Padding = new(8, 10), Align = Align.Center }, place, petName, petAmount };
    }

    public void ScrollCellIndex(int index)
    {
        // An index past the catalogue, or no shelter, leaves the cell as it was.
        if (FerrixShelterController.Instance is not { } shelter || index >= FerrixShelterController.petCatalogue.Count)
            return;
        var pet = FerrixShelterController.petCatalogue[index];
        var amount = shelter.AmountOf(pet.Type);
        // The cell is used again for other pets, so the former portrait has to go before a new one
        // is added.
        place.DestroyChildren();
        place.Add(PetRow.Portrait(pet, Portrait, isKnown: amount > 0));
        (petName.Text, petAmount.Text) = amount > 0 ? (pet.Name, $"{amount}") : ("????", "0");
    }
}
