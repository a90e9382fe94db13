/*
 * Draws four animals, each in a square of 100 units and with a method of its own that needs
 * nothing from the others. Shapes go down from back to front, so moving a call changes what hides
 * what. Gradients are given in the same coordinates as the shapes, so a shape that is moved needs
 * its gradient moved along.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The animals that the icon package lacks.</summary>
static class Animals
{
    public static void Chinchilla(SKCanvas canvas)
    {
        // The side mirrors the ears about x = 50, to 21 and 79. They come before the head, which
        // covers their lower parts.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.DrawOval(50 + side * 29, 24, 17, 21, Brush.Down(3, 45, "#A7ABC4", "#7A7E9C"));
            canvas.DrawOval(50 + side * 29, 26, 10.5f, 14, Brush.Down(12, 40, "#F7B9C6", "#D98BA2"));
        }
        canvas.DrawOval(50, 58, 42, 37, Brush.Glow(42, 44, 58, "#D5D9EA", "#A9AEC8", "#757A9A"));
        canvas.DrawOval(50, 76, 25, 17, Brush.Glow(50, 70, 26, "#FFFFFF", "#F0F1F8", "#D3D7E6"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 20, 54, 6.6f, Brush.Fill("#2A2338"));
            // Counted from 52 and not 50, so both glints sit right of their pupils, at 32 and 72,
            // as from one light.
            canvas.DrawCircle(52 + side * 20, 51.5f, 2.2f, Brush.Fill("#FFFFFF"));
            // The whiskers spread outwards: they start at heights 70, 72 and 74 and end at 61.5,
            // 69 and 76.5.
            foreach (var whisker in new[] { -5, 0, 5 })
                canvas.DrawLine(50 + side * 16, 72 + whisker * .4f, 50 + side * 46, 69 + whisker * 1.5f, Brush.Line("#90FFFFFF", 1.3f));
        }
        canvas.Shape("#E8788F", "M44.5 66 Q50 63.5 55.5 66 Q54 71 50 72.5 Q46 71 44.5 66 Z");
        // The second M goes back to 50, 76, so both halves of the mouth start at the foot of the
        // line from the nose.
        canvas.Shape(Brush.Line("#5A5570", 2), "M50 72.5 V76 Q46 80 42 77 M50 76 Q54 80 58 77");
    }

    public static void Ostrich(SKCanvas canvas)
    {
        // The legs come first, so the body hides their upper ends. For x = 47 the path runs
        // through 49, 82 and 46, 96 to a toe at 40, 97. The invariant format keeps a decimal comma
        // out of the path.
        foreach (var x in new[] { 47f, 60 })
            canvas.Shape(Brush.Line("#E59C84", 4), FormattableString.Invariant($"M{x} 68 L{x + 2} 82 L{x - 1} 96 L{x - 7} 97"));
        // The neck is one thick line, whose ends the body and the head cover later.
        canvas.Shape(Brush.Line("#F2B39C", 8), "M36 56 C22 46 34 34 28 18");
        canvas.DrawOval(56, 56, 29, 19, Brush.Glow(50, 46, 36, "#5E5A74", "#3A3650", "#221E34"));
        foreach (var (x, y, turn) in new[] { (84f, 44f, -28f), (88, 52, -6), (85, 60, 16) })
        {
            // Each plume is drawn about its own origin, so its gradient turns with it. Without
            // save and restore the shifts and turns would add up from plume to plume.
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            canvas.DrawOval(0, 0, 12, 6, Brush.Down(-6, 6, "#FFFFFF", "#D6D3E2"));
            canvas.Restore();
        }
        canvas.DrawOval(62, 60, 19, 10, Brush.Down(50, 70, "#6E6A86", "#3A3650"));
        canvas.DrawOval(27, 15, 9.5f, 8, Brush.Down(7, 23, "#F8C4B0", "#E59C84"));
        canvas.Shape("#F5A93C", "M20 13 L6 17 L20 20 Z");
        canvas.DrawCircle(25, 13, 3.4f, Brush.Fill("#FFFFFF"));
        canvas.DrawCircle(24.5f, 13, 2.1f, Brush.Fill("#2A2338"));
    }

    public static void Hummingbird(SKCanvas canvas)
    {
        // Tail and wings come before the body, which covers the places where they join it.
        canvas.Shape(Brush.Down(58, 96, "#2FA08C", "#14606C"), "M56 62 Q70 78 66 96 Q58 88 54 92 Q52 80 46 70 Z");
        canvas.Shape(Brush.Along(new(48, 40), new(92, 6), "#3DBFA0", "#9FF0D0", "#D5FFEC"), "M50 48 C54 26 74 8 96 4 C94 22 86 44 62 58 Z");
        canvas.Shape(Brush.Along(new(48, 50), new(92, 40), "#2FA08C", "#7FE0C4"), "M52 54 C66 38 82 34 97 36 C90 52 74 64 58 64 Z");
        canvas.Shape(Brush.Along(new(30, 34), new(62, 74), "#7CF0B8", "#2FBF94", "#128070"), "M30 30 C44 26 60 42 62 62 C62 74 52 78 46 72 C34 62 24 52 22 42 Z");
        canvas.Shape(Brush.Down(36, 62, "#FF6E9A", "#D63A72"), "M22 42 C30 40 38 46 41 56 C35 56 27 53 22 42 Z");
        canvas.DrawCircle(29, 36, 11.5f, Brush.Glow(26, 31, 14, "#A8FFD4", "#3CCB9E", "#1B8E7C"));
        // Starts within the head's circle, so no gap shows between head and beak.
        canvas.Shape(Brush.Line("#4A3A4E", 3), "M20 38 L2 45");
        canvas.DrawCircle(27, 34.5f, 3.1f, Brush.Fill("#2A2338"));
        canvas.DrawCircle(28, 33.3f, 1.1f, Brush.Fill("#FFFFFF"));
    }

    public static void Woodpecker(SKCanvas canvas)
    {
        // The gradient runs from left to right, which makes the flat trunk look round.
        canvas.DrawRoundRect(2, 2, 24, 96, 9, 9, Brush.Along(new(2, 0), new(26, 0), "#C98A52", "#8A5430", "#5E3820"));
        foreach (var (x, y) in new[] { (10f, 16f), (18, 62), (9, 82) })
            canvas.DrawLine(x, y, x, y + 10, Brush.Line("#4A2A18", 2.4f));
        // The beak drawn below has its tip at 22, 33, within this dark oval, so the two must be
        // moved together.
        canvas.DrawOval(24, 34, 4.5f, 6, Brush.Fill("#3A2012"));
        canvas.Shape(Brush.Down(66, 98, "#4A465E", "#1E1A2C"), "M52 70 L66 70 L50 98 L42 94 Z");
        canvas.Shape(Brush.Along(new(36, 40), new(78, 70), "#FFFFFF", "#F2EEF4", "#C9C2D2"), "M46 40 C40 54 38 70 48 80 C64 84 74 66 70 44 Z");
        canvas.Shape(Brush.Along(new(54, 40), new(82, 76), "#5C5874", "#2A263C"), "M58 42 C80 40 84 66 60 82 C54 70 54 54 58 42 Z");
        // The bars get shorter downwards, with right ends at 72, 69.2 and 66.4.
        foreach (var y in new[] { 54f, 62, 70 })
            canvas.DrawLine(62, y, 72 - (y - 54) * .35f, y - 2, Brush.Line("#FFFFFF", 2.6f));
        canvas.Shape(Brush.Along(new(46, 4), new(84, 30), "#FF7A5C", "#E0303C", "#A81832"), "M42 24 C48 8 66 2 88 6 C80 12 82 18 76 26 Z");
        // Comes after the crest and covers its lower edge.
        canvas.DrawOval(58, 30, 17, 15, Brush.Down(15, 45, "#4A465E", "#221E34"));
        canvas.Shape("#F5F2F7", "M44 34 Q58 44 74 36 Q70 47 56 46 Q46 43 44 34 Z");
        canvas.Shape(Brush.Down(26, 36, "#FFD98A", "#D98F2C"), "M44 26 L22 33 L44 37 Z");
        canvas.DrawCircle(52, 27, 4.2f, Brush.Fill("#FFFFFF"));
        // One unit left of the white's centre, so the bird looks towards its beak.
        canvas.DrawCircle(51, 27, 2.5f, Brush.Fill("#1A1626"));
    }
}
