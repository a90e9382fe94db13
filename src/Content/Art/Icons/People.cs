/*
 * Paints three busts, the outer two first and smaller, so that the middle one stands in front.
 * Person draws around the centre of the head, which x and y place on the canvas.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Three players side by side, for clubs and friends.</summary>
static class People
{
    public static void Paint(SKCanvas canvas)
    {
        Person(canvas, 23, 34, .72f, "#8FE0A8", "#37A862");
        Person(canvas, 77, 34, .72f, "#FFC37A", "#F0801C");
        Person(canvas, 50, 30, 1, "#86C4FF", "#2F78E0");
    }

    static void Person(SKCanvas canvas, float x, float y, float scale, string light, string dark)
    {
        using var shoulders = SKPath.ParseSvgPathData("M-27 58 C-28 34 -17 24 0 24 C17 24 28 34 27 58 C27 62 25 64 20 64 L-20 64 C-25 64 -27 62 -27 58 Z");
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        // Both white rims come before the fills, which cover their inner halves; 3.5 units remain
        // outside and set each figure off from those behind.
        canvas.DrawPath(shoulders, Brush.Line("#FFFFFF", 7));
        canvas.DrawCircle(0, 0, 19, Brush.Line("#FFFFFF", 7));
        canvas.DrawPath(shoulders, Brush.Down(24, 64, light, dark));
        canvas.DrawCircle(0, 0, 19, Brush.Glow(-6, -8, 28, "#FFE9CF", "#FFD0A0", "#EBA468"));
        canvas.Restore();
    }
}
