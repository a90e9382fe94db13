/*
 * Paints the tower, cap, door and windows, then the four sails over them around a hub at -.84. The
 * sails are .68 long, so an upright one reaches -1.52, well above the cap. The turn is in degrees,
 * and values 90 apart give the same picture.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A tower mill, one unit tall to its cap, standing on the origin.</summary>
static class Windmill
{
    public static void Paint(SKCanvas canvas, float turn, string wall, string shade, string cap, string sail)
    {
        using (var tower = Brush.Along(new(-.2f, 0), new(.2f, 0), wall, wall, shade))
            canvas.Shape(tower, "M-.2 .01 L-.12 -.82 L.12 -.82 L.2 .01 Z");
        canvas.Shape(cap, "M-.15 -.8 Q-.14 -1 0 -1.01 Q.14 -1 .15 -.8 Z");
        canvas.Shape(cap, "M-.21 -.3 H.21 L.2 -.265 H-.2 Z");
        canvas.Shape(shade, "M-.05 .01 V-.15 Q0 -.2 .05 -.15 V.01 Z");
        foreach (var height in new[] { -.42f, -.62f })
            canvas.Shape(shade, FormattableString.Invariant($"M-.028 {height} v-.07 h.056 v.07 Z"));

        canvas.Save();
        canvas.Translate(0, -.84f);
        canvas.RotateDegrees(turn);
        using var wood = Brush.Line(cap, .014f);
        using var lattice = Brush.Line(cap, .006f);
        for (var arm = 0; arm < 4; arm++)
        {
            canvas.Shape(sail, "M.014 -.14 H.12 V-.66 H.014 Z");
            // Nine bars from .14 to .66. The bound of .67 leaves room for rounding in the repeated
            // sum, so the last bar is not lost.
            for (var bar = .14f; bar < .67f; bar += .065f)
                canvas.DrawLine(.01f, -bar, .12f, -bar, lattice);
            canvas.DrawLine(.12f, -.14f, .12f, -.66f, lattice);
            canvas.DrawLine(0, 0, 0, -.68f, wood);
            // Turns the canvas on for the next arm, which is why every arm can be drawn as if it
            // pointed up.
            canvas.RotateDegrees(90);
        }
        canvas.Restore();
    }
}
