/*
 * Paints an acorn in a square of 100 units. Stem, nut and cap follow from back to front, so the
 * cap hides the stem's foot and the nut's upper edge, and clips keep shading and pattern within
 * their shapes. The canvas stays turned afterwards, so a caller that draws on must save and
 * restore it.
 */
using SkiaSharp;

namespace Content.Art;

static class Acorn
{
    public static void Paint(SKCanvas canvas)
    {
        // Together these three turn the drawing by 20 degrees about its middle, 50, 50.
        canvas.Translate(50, 50);
        canvas.RotateDegrees(20);
        canvas.Translate(-50, -50);

        using var nut = SKPath.ParseSvgPathData("M18 40 C16 66 32 82 46 90 C48 92 49 97 50 97 C51 97 52 92 54 90 C68 82 84 66 82 40 Z");
        using var cap = SKPath.ParseSvgPathData("M50 12 C74 12 91 25 91 38 C91 46 84 48 50 48 C16 48 9 46 9 38 C9 25 26 12 50 12 Z");
        using var stem = SKPath.ParseSvgPathData("M50 15 C49 9 52 5 57 3");

        canvas.DrawPath(stem, Brush.Line("#5B3515", 7.5f));
        canvas.DrawPath(nut, Brush.Along(new(20, 44), new(80, 76), "#FFD27A", "#F0A038", "#C96F16", "#93460B"));
        canvas.Save();
        canvas.ClipPath(nut, antialias: true);
        // Reaches down to 55, below the cap's edge at 48, and so looks like the cap's shadow on
        // the nut.
        canvas.DrawOval(50, 46, 38, 9, Brush.Fill("#90702F05").Blurred(3));
        canvas.DrawOval(32, 62, 5, 13, Brush.Fill("#D0FFF3CF").Blurred(1.6f));
        canvas.Restore();

        canvas.DrawPath(cap, Brush.Along(new(24, 12), new(80, 48), "#B57A40", "#8A5427", "#5B3515"));
        canvas.Save();
        canvas.ClipPath(cap, antialias: true);
        // Crossing slanted lines from -48 to 148 overshoot the cap on both sides; the clip trims
        // them.
        for (var line = -4; line <= 9; line++)
        {
            canvas.DrawLine(line * 12, 8, line * 12 + 40, 52, Brush.Line("#704B2509", 2.4f));
            canvas.DrawLine(line * 12 + 40, 8, line * 12, 52, Brush.Line("#704B2509", 2.4f));
        }
        canvas.DrawOval(36, 20, 17, 6, Brush.Fill("#70FFE2B8").Blurred(3));
        canvas.Restore();
    }
}
