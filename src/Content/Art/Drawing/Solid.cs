/*
 * Makes paths and draws them with depth. Trace, Box and Star build outlines, and Moved shifts a
 * copy of one, from which the shadows, lips and lights are drawn. Inside and At run a drawing
 * within a clip or a shifted and turned frame and then put the canvas back.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Gives flat outlines a body: light from above, a lip, a shadow.</summary>
static class Solid
{
    /// <summary>
    /// The invariant culture matters: with a decimal comma, 1.5 would be read as the two numbers 1
    /// and 5.
    /// </summary>
    public static SKPath Trace(FormattableString outline) => SKPath.ParseSvgPathData(FormattableString.Invariant(outline));

    public static SKPath Box(SKRect bounds, float radius)
    {
        using var box = new SKPathBuilder();
        box.AddRoundRect(bounds, radius, radius);
        return box.Detach();
    }

    /// <summary>In and out by turns.</summary>
    public static SKPath Star(float x, float y, float outer, float inner, int points, float turn = 0)
    {
        using var star = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            // Five points take ten corners, 36 degrees apart. The first lies to the right at turn
            // 0 and on top at -90, as y grows downwards.
            var (sin, cos) = MathF.SinCos((turn + i * 180f / points) * MathF.PI / 180);
            var at = new SKPoint(x + (i % 2 == 0 ? outer : inner) * cos, y + (i % 2 == 0 ? outer : inner) * sin);
            if (i == 0)
                star.MoveTo(at);
            else
                star.LineTo(at);
        }
        star.Close();
        return star.Detach();
    }

    public static SKPath Moved(this SKPath path, float dx, float dy)
    {
        var moved = new SKPath();
        path.Transform(SKMatrix.CreateTranslation(dx, dy), moved);
        return moved;
    }

    public static void Inside(this SKCanvas canvas, SKPath path, Action paint)
    {
        var saved = canvas.Save();
        canvas.ClipPath(path, antialias: true);
        paint();
        // Going back to the count also undoes saves that paint has left open.
        canvas.RestoreToCount(saved);
    }

    public static void At(this SKCanvas canvas, float x, float y, float turn, Action paint)
    {
        var saved = canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        paint();
        canvas.RestoreToCount(saved);
    }

    public static void DropShadow(this SKCanvas canvas, SKPath path, float drop, float blur, string colour) => canvas.DrawPath(path.Moved(0, drop), Brush.Fill(colour).Blurred(blur));

    /// <summary>A thing to touch: shadow, lip, face, and a soft light along its upper edge.</summary>
    public static void DrawSolid(this SKCanvas canvas, SKPath path, SKPaint face, string lip, float depth, string shadow = "#60000000")
    {
        canvas.DropShadow(path, depth * 1.9f, depth * 1.1f, shadow);
        canvas.DrawPath(path.Moved(0, depth), Brush.Fill(lip));
        canvas.DrawPath(path, face);
        // At depth 10 the line is 9 wide and lies 4.5 lower, so it covers the upper 9 units of the
        // face. Along the bottom it falls outside the clip, all but its blur.
        canvas.Inside(path, () => canvas.DrawPath(path.Moved(0, depth * .45f), Brush.Line("#59FFFFFF", depth * .9f).Blurred(depth * .22f)));
    }

    /// <summary>The shade that a hollow throws into itself.</summary>
    public static void DrawHollow(this SKCanvas canvas, SKPath path, float drop, float blur, string colour) => canvas.Inside(path, () =>
    {
        var bounds = path.Bounds;
        bounds.Inflate(200, 200);
        using var all = Box(bounds, 0);
        // What remains is a frame round the lowered path. The clip shows only the part that
        // reaches into the hollow, at the top for a positive drop; the margin of 200 keeps the
        // frame's own blurred outer edge out of sight.
        using var around = all.Op(path.Moved(0, drop), SKPathOp.Difference);
        canvas.DrawPath(around, Brush.Fill(colour).Blurred(blur));
    });
}
