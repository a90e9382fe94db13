/*
 * Maps each pet name to the figure built by that pet's own Anatomy. The Lazy builds it on the
 * first call of Of and hands out the same object afterwards.
 */
using Engine;

namespace Pets;

/// <summary>The six figures, drawn when they are first seen.</summary>
public static class PetFigures
{
    static readonly Dictionary<PetName, Lazy<FigureData>> figures = new()
    {
        [PetName.GOLDIE] = new(() => Goldie.Anatomy.Build()),
        [PetName.PERSIA] = new(() => Persia.Anatomy.Build()),
        [PetName.COCO] = new(() => Coco.Anatomy.Build()),
        [PetName.HUSKY] = new(() => Husky.Anatomy.Build()),
        [PetName.HAMMER] = new(() => Hammer.Anatomy.Build()),
        [PetName.SIMON] = new(() => Simon.Anatomy.Build()),
    };

    /// <summary>
    /// Throws KeyNotFoundException for a name without an entry, so a new PetName needs a row in the
    /// table.
    /// </summary>
    public static FigureData Of(PetName name) => figures[name].Value;
}
