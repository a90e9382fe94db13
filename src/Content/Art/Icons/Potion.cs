/*
 * Paints a glass flask, its liquid in three shades, and a collar and cork on top. The glass is the
 * same for each potion; the record's colours tint just the liquid.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A round flask filled with one colour.</summary>
sealed record Potion(string Light, string Middle, string Dark)
{
    public void Paint(SKCanvas canvas)
    {
        using var flask = SKPath.ParseSvgPathData("M40 18 L40 34 C21 39 11 52 11 66 C11 85 28 97 50 97 C72 97 89 85 89 66 C89 52 79 39 60 34 L60 18 Z");
        // Drawn wider and deeper than the flask, whose clip gives it its shape. Its sides and
        // bottom fall outside, so the light stroke shows along the wavy surface alone.
        using var liquid = SKPath.ParseSvgPathData("M0 56 C18 50 32 62 50 57 C68 52 82 60 100 54 L100 100 L0 100 Z");

        canvas.DrawPath(flask, Brush.Line("#5A6FA8", 5));
        canvas.DrawPath(flask, Brush.Down(18, 97, "#F4FAFF", "#CFE2FA"));
        canvas.Save();
        canvas.ClipPath(flask, antialias: true);
        canvas.DrawPath(liquid, Brush.Glow(40, 62, 52, Light, Middle, Dark));
        canvas.DrawPath(liquid, Brush.Line(Light, 3));
        foreach (var (x, y, radius) in new[] { (64f, 74f, 5f), (52, 84, 3.4f), (72, 86, 2.8f), (58, 66, 2.4f) })
            canvas.DrawCircle(x, y, radius, Brush.Fill("#90FFFFFF"));
        // The clip cuts off the outer half of this stroke, which leaves a soft sheen inside the
        // glass.
        canvas.DrawPath(flask, Brush.Line("#50FFFFFF", 8).Blurred(1.5f));
        canvas.Restore();

        canvas.DrawOval(27, 62, 5, 12, Brush.Fill("#D8FFFFFF").Blurred(.8f));
        // The collar covers the flask's open top edge at 18, and the cork overlaps the collar by
        // one unit.
        canvas.DrawRoundRect(34, 14, 32, 9, 4.5f, 4.5f, Brush.Line("#5A6FA8", 4));
        canvas.DrawRoundRect(34, 14, 32, 9, 4.5f, 4.5f, Brush.Down(14, 23, "#FFFFFF", "#C5D8F5"));
        canvas.DrawRoundRect(40, 2, 20, 13, 4, 4, Brush.Down(2, 15, "#D79A5B", "#95602D"));
    }
}
