/*
 * Paints an umbrella and a cat around the origin, so the caller places them by moving the canvas
 * first. The umbrella is measured wholly in shares of its size, while the cat has fixed measures
 * and is scaled from outside. Both are built from back to front, with shading clipped to the
 * outline.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Ombrel;

/// <summary>Who stands in the street.</summary>
static class Figures
{
    /// <summary>Its hem at 0, 0.</summary>
    public static void Umbrella(SKCanvas canvas, float size)
    {
        // The stick starts above the hem, at a tenth of the size, and comes first so that the dome
        // hides its upper end.
        canvas.DrawPath(Trace($"M0 {-size * .1f} V{size * .95f} q0 {size * .2f} {size * .19f} {size * .2f} t{size * .17f} {-size * .2f}"), Brush.Line("#5A3A24", size * .055f));
        // The dome's curve peaks at .69 of the size, so the tip starts just inside it, at .66, and
        // leaves no gap.
        canvas.DrawLine(0, -size * .78f, 0, -size * .66f, Brush.Line("#5A3A24", size * .06f));
        var dome = Trace($"M{-size} 0 C{-size * .98f} {-size * .92f} {size * .98f} {-size * .92f} {size} 0 Q{size * .8f} {-size * .17f} {size * .6f} 0 Q{size * .3f} {-size * .17f} 0 0 Q{-size * .3f} {-size * .17f} {-size * .6f} 0 Q{-size * .8f} {-size * .17f} {-size} 0 Z");
        canvas.DrawPath(dome, Brush.Glow(-size * .3f, -size * .55f, size * 1.4f, "#FFE06A", "#FFC629", "#D98A0C"));
        canvas.Inside(dome, () =>
        {
            foreach (var side in new[] { -1, 1 })
                canvas.DrawPath(Trace($"M0 {-size * .7f} Q{side * size * .5f} {-size * .5f} {side * size * .6f} 0 L{side * size} 0 L{side * size} {-size * .3f} Q{side * size * .7f} {-size * .66f} 0 {-size * .7f} Z"), Brush.Fill("#26A85A00"));
        });
    }

    /// <summary>A cat from behind, sitting at 0, 0 and looking at the warm window; when all is done, she looks round.</summary>
    public static void Cat(SKCanvas canvas, bool looksRound)
    {
        // The tail comes before the body, which covers its root.
        canvas.DrawPath(Trace($"M46 -16 Q112 -6 104 -58 Q98 -92 122 -100"), Brush.Line("#1B2B36", 17));
        var cat = Trace($"M-44 4 Q-62 4 -62 -22 Q-68 -80 -36 -112 Q-50 -138 -42 -190 L-16 -168 Q0 -173 16 -168 L42 -190 Q50 -138 36 -112 Q68 -80 62 -22 Q62 4 44 4 Z");
        canvas.DrawOval(0, 4, 96, 12, Brush.Fill("#90081C26").Blurred(6));
        canvas.DrawPath(cat, Brush.Down(-190, 0, "#34505E", "#1B2B36"));
        // Clipped to the cat, the line of 7 keeps only its inner half and becomes a rim of light
        // that does not widen the outline.
        canvas.Inside(cat, () => canvas.DrawPath(cat, Brush.Line("#90FFC870", 7).Blurred(2)));
        canvas.DrawLine(0, -100, 0, -30, Brush.Line("#30000000", 5));
        if (!looksRound)
            return;
        foreach (var side in new[] { -1, 1 })
        {
            canvas.DrawOval(side * 18, -141, 10, 11, Brush.Fill("#FFE27A"));
            // The pupils move by 1 to the same side in both eyes, not mirrored, so that the two
            // look one way.
            canvas.DrawOval(side * 18 + 1, -140, 4, 9, Brush.Fill("#14222C"));
            canvas.DrawCircle(side * 18 - 2, -145, 2.6f, Brush.Fill("#FFFFFF"));
            for (var i = 0; i < 2; i++)
                canvas.DrawLine(side * 30, -126 + i * 6, side * 60, -130 + i * 12, Brush.Line("#90FFFFFF", 1.8f));
        }
        canvas.DrawPath(Trace($"M-5 -128 H5 L0 -122 Z"), Brush.Fill("#FF9E8A"));
        canvas.DrawPath(Trace($"M-9 -118 Q-4 -113 0 -119 Q4 -113 9 -118"), Brush.Line("#FFD0C0", 2.2f));
    }
}
