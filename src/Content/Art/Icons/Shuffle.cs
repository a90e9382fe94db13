/*
 * Draws two mirrored arrows through one helper, the orange one second so that it passes over the
 * blue one.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Two arrows that change places.</summary>
static class Shuffle
{
    public static void Paint(SKCanvas canvas)
    {
        Arrow(canvas, "M8 70 L24 70 C44 70 52 30 72 30 L86 30", "M74 14 L90 30 L74 46", "#2E6FE0", "#5CB0FF");
        Arrow(canvas, "M8 30 L24 30 C44 30 52 70 72 70 L86 70", "M74 54 L90 70 L74 86", "#E8620C", "#FFB04A");
    }

    static void Arrow(SKCanvas canvas, string shaft, string head, string dark, string light)
    {
        using var path = SKPath.ParseSvgPathData($"{shaft} {head}");
        // The white line is 4 units wider on either side, which cuts a gap into the arrow beneath
        // at the crossing.
        canvas.DrawPath(path, Brush.Line("#FFFFFF", 22));
        canvas.DrawPath(path, Brush.Down(10, 90, light, dark).Stroked(14));
    }
}
