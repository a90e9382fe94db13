/*
 * Describes the cat as a PetAnatomy: joint positions plus drawing callbacks that run later, each
 * around its part's own joint. Body, chest, head and the tail's tip take their ragged outline from
 * Fur.Fluff, and each such path is disposed when its callback ends. Layers follow the order of
 * calls, so moving a line changes what covers what.
 */
using SkiaSharp;

namespace Pets;

/// <summary>A white cat with long fur and a bell on its ribbon.</summary>
static class Persia
{
    static readonly Coat fur = new("#FFFFFF", "#F3EAF7", "#B7A2CC"), shade = new("#FBF6FF", "#E2D3EE", "#A48CBE"), pink = new("#FFD3DE", "#FF9DB4", "#DE6B8C");

    public static PetAnatomy Anatomy => new()
    {
        Iris = SKColor.Parse("#35B7F0"),
        EyeSize = new(29, 31),
        Eye = new(-53, 10),
        Mouth = new(0, -30),
        EarAt = new(-80, 150),
        TailAt = new(80, 24),
        Body = canvas =>
        {
            using var fluff = Fur.Fluff(0, -66, 104, 76, 21, 0.05f);
            // Used inside the markings callback, which Fur.Round runs before it returns, so the
            // path is still alive then.
            using var chest = Fur.Fluff(0, -76, 56, 50, 13, 0.1f);
            canvas.Round(fluff, fur, () =>
            {
                // The chest has the same colours as the body; only its own gradient and ragged
                // edge set it off.
                canvas.Round(chest, fur);
                canvas.Collar(new("#D9B2FF", "#A266EE", "#6A34B4"));
                canvas.Soft(0, -138, 96, 30, SKColor.Parse("#5A3C78").WithAlpha(110));
            });
            // Outside the markings, so the bell is not clipped and lies over the ribbon.
            canvas.RoundOval(0, -90, 16, 16, new("#FFF8C4", "#FFCF45", "#CF860E"));
            canvas.Line("M-9-88L9-88M0-86L0-79", SKColor.Parse("#8E5606"), 3.5f);
        },
        Head = canvas =>
        {
            using var head = Fur.Fluff(0, -92, 130, 98, 25, 0.045f);
            // The tuft's base at y = -178 is below the head's top at about -186, so the head drawn
            // next hides it.
            canvas.Round("M-26-178C-24-208-6-214 0-202C8-216 26-206 24-178Z", fur);
            canvas.Round(head, fur);
            // Three forehead stripes, the middle one longest; low alpha lets the fur show through.
            canvas.Soft(0, -150, 10, 30, shade.Dark.WithAlpha(70));
            canvas.Soft(-27, -146, 8, 24, shade.Dark.WithAlpha(60));
            canvas.Soft(27, -146, 8, 24, shade.Dark.WithAlpha(60));
        },
        Face = canvas =>
        {
            canvas.RoundOval(-19, 34, 26, 20, fur);
            canvas.RoundOval(19, 34, 26, 20, fur);
            canvas.Nose(14, pink, 0.82f);
            canvas.Blush(84, 32);
            var whisker = SKColor.Parse("#9C86B4").WithAlpha(190);
            canvas.Line("M-58 32L-108 22M-58 42L-110 44M-56 52L-104 64M58 32L108 22M58 42L110 44M56 52L104 64", whisker, 3.4f);
        },
        Ear = canvas =>
        {
            canvas.Round(Shapes.PointedEar, shade);
            canvas.Round(Shapes.InsideEar, pink);
            canvas.Line("M-10 20C-14 4-16-8-18-18M4 18C-2 4-6-4-10-10", SKColors.White, 5);
        },
        Arm = canvas => canvas.Arm(fur, shade),
        Foot = canvas => canvas.Foot(fur),
        Tail = canvas =>
        {
            // Painted after the tail's stem, whose upper part it covers.
            using var tip = Fur.Fluff(58, -74, 44, 50, 13, 0.08f);
            canvas.Round("M-16 4C16 8 30-18 30-50C34-90 92-88 90-46C88 6 40 40-8 32Z", shade);
            canvas.Round(tip, fur);
        },
    };
}
