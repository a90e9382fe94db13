/*
 * Turns a list of pet kinds into rows of portraits, and makes single portraits through Portrait,
 * which the journal's entries use too.
 */
using Animals;
using Game;
using SkiaSharp;

namespace Ferrix;

/// <summary>Portraits of pets, as many to a row as fit.</summary>
static class PetRow
{
    const float Gap = 12;

    public static SceneObject View(IEnumerable<PellixType> pets, float size, int inRow)
    {
        var rows = new SceneObject("Pets") { new Column { Spacing = Gap } };
        // The last row may be shorter: six pets at four to a row give rows of four and two. No
        // pets give no rows.
        foreach (var row in pets.Select(kind => Portrait(FerrixShelterController.GetPet(kind), size)).Chunk(inRow))
            rows.Add(Look.InRow(Gap, [.. row]));
        return rows;
    }

    public static SceneObject Portrait(Pellix pet, float size, bool isKnown = true, bool isAlive = false)
    {
        var portrait = new SceneObject(pet.Name) { new PetPortrait(pet, isKnown) { IsAlive = isAlive, Touchable = false } };
        portrait.Size = new(size);
        return portrait;
    }
}
