/*
 * Makes outlines and lays shade and light on them in the canvas's present coordinates. Trace,
 * Round and Disc give a path, which Shadow, Solid and Hollow then paint with. Solid begins with
 * Shadow and ends in Inside, and Hollow works wholly within Inside, so the caller gets its canvas
 * back without their shifts or clips.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ferrix;

/// <summary>Outlines with soft light on them, as the house and its cushions have it.</summary>
static class Paths
{
    /// <summary>
    /// Invariant formatting keeps the point as decimal mark; a culture that writes 1,5 would give
    /// SVG two numbers.
    /// </summary>
    public static SKPath Trace(FormattableString outline) => SKPath.ParseSvgPathData(FormattableString.Invariant(outline));

    public static SKPath Round(float x, float y, float width, float height, float corner)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(SKRect.Create(x, y, width, height), corner, corner);
        return path.Detach();
    }

    public static SKPath Disc(float x, float y, float radius) => Round(x - radius, y - radius, 2 * radius, 2 * radius, radius);

    public static void Shadow(this SKCanvas canvas, SKPath path, float drop, float blur, string colour)
    {
        canvas.Translate(0, drop);
        canvas.DrawPath(path, Brush.Fill(colour).Blurred(blur));
        canvas.Translate(0, -drop);
    }

    /// <summary>Something thick: its shadow, its lip, its face, and light along its upper edge.</summary>
    public static void Solid(this SKCanvas canvas, SKPath path, SKPaint face, string lip, float depth, string shadow = "#50703010")
    {
        canvas.Shadow(path, depth * 1.9f, depth * 1.1f, shadow);
        canvas.Translate(0, depth);
        canvas.DrawPath(path, Brush.Fill(lip));
        canvas.Translate(0, -depth);
        canvas.DrawPath(path, face);
        canvas.Inside(path, () =>
        {
            // At the upper edge the line's outer side meets the outline: with a depth of 8 it lies
            // from 0 to 7.2 inside, before the blur. At the lower edge it falls outside and the
            // clip drops it.
            canvas.Translate(0, depth * 0.45f);
            canvas.DrawPath(path, Brush.Line("#59FFFFFF", depth * 0.9f).Blurred(depth * 0.22f));
        });
    }

    public static void Inside(this SKCanvas canvas, SKPath path, Action draw)
    {
        var saved = canvas.Save();
        canvas.ClipPath(path, antialias: true);
        draw();
        canvas.RestoreToCount(saved);
    }

    /// <summary>The shade that an edge throws into what it surrounds.</summary>
    public static void Hollow(this SKCanvas canvas, SKPath path, float drop, float blur, string colour) => canvas.Inside(path, () =>
    {
        // Even-odd filling makes the path a hole in the larger rectangle, so the paint lies around
        // the outline and only its blurred, lowered edge reaches in.
        using var around = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        var bounds = path.Bounds;
        bounds.Inflate(200, 200);
        around.AddRect(bounds);
        around.AddPath(path);
        canvas.Translate(0, drop);
        canvas.DrawPath(around.Detach(), Brush.Fill(colour).Blurred(blur));
    });
}
