/*
 * Draws a big wheel in two ways: as separate legs, rim and cabin for the pictures of the title,
 * and whole in Far for a landscape. The methods keep no state and draw around 0, 0, so the caller
 * places the origin at the hub, or at a cabin's hanging point. Rim and Far both take their spacing
 * from Cabins.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Cadrelles;

/// <summary>The big wheel around 0, 0, in parts that the game turns and lights up.</summary>
static class FerrisWheel
{
    /// <summary>
    /// Rim draws twice as many spokes and Far just as many.
    /// </summary>
    public const int Cabins = 10;

    public static void Legs(SKCanvas canvas, float radius)
    {
        // With a radius of 400 the feet stand at 248 to each side and 600 below the hub.
        foreach (var side in new[] { -1, 1 })
            canvas.DrawLine(0, 0, side * radius * .62f, radius * 1.5f, Brush.Line("#A878DC", 26));
    }

    public static void Rim(SKCanvas canvas, float radius)
    {
        canvas.DrawCircle(0, 0, radius, Brush.Line("#9A66E2", 24));
        canvas.DrawCircle(0, 0, radius * .86f, Brush.Line("#C9A2F4", 10));
        for (var i = 0; i < Cabins * 2; i++)
        {
            // Half a turn divided by 10 is 18 degrees, and 20 such steps close the circle.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / Cabins);
            canvas.DrawLine(radius * .3f * cos, radius * .3f * sin, radius * cos, radius * sin, Brush.Line("#90C9A2F4", 7));
            canvas.DrawCircle(radius * cos, radius * sin, 9, Brush.Fill("#FFF3A8"));
        }
    }

    /// <summary>Hangs from 0, 0.</summary>
    /// <param name="colour">Null for one that nobody sits in yet.</param>
    public static void Cabin(SKCanvas canvas, Rubber? colour)
    {
        // The glow is painted first to lie behind the cabin, and only for a cabin with a colour.
        if (colour != null)
            canvas.DrawCircle(0, 34, 110, Brush.Glow(0, 34, 110, "#D0FFF0A0", "#00FFE080"));
        using var box = Box(SKRect.Create(-60, 20, 120, 78), 32);
        canvas.DrawSolid(box, colour != null ? Brush.Down(20, 98, colour.Light, colour.Body) : Brush.Down(20, 98, "#FFFFFF", "#F6DCE8"), colour?.Shade ?? "#D5A8C4", 7, "#50702050");
        // The curve's control point is at -72, but its peak is halfway there from 26, at -23, so
        // the roof rises above the hanging point.
        canvas.DrawPath(Trace($"M-74 26 Q0 -72 74 26 Z"), Brush.Fill(colour != null ? "#FFF6E0" : "#EBD3EC"));
        canvas.DrawRoundRect(SKRect.Create(-38, 34, 76, 30), 12, 12, Brush.Fill(colour != null ? "#FFF3A8" : "#C9A8D8"));
    }

    /// <summary>Small and whole, far off in a landscape.</summary>
    public static void Far(SKCanvas canvas, float radius)
    {
        foreach (var side in new[] { -1, 1 })
            canvas.DrawLine(0, 0, side * radius * .5f, radius * 1.35f, Brush.Line("#B98AE0", 16));
        canvas.DrawCircle(0, 0, radius, Brush.Line("#A873EC", 15));
        canvas.DrawCircle(0, 0, radius * .82f, Brush.Line("#C9A2F4", 7));
        for (var i = 0; i < Cabins; i++)
        {
            // Turned by .2 radians, about 11 degrees, so no spoke lies level.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Cabins + .2f);
            canvas.DrawLine(0, 0, radius * cos, radius * sin, Brush.Line("#C9A2F4", 6));
            // The remainder of 3 uses Cherry, Sun and Mint but not Violet. Cabin sizes are fixed
            // and do not follow the radius.
            canvas.DrawRoundRect(SKRect.Create(radius * cos - 26, radius * sin + 8, 52, 36), 14, 14, Brush.Fill(Rubber.Party[i % 3].Body));
            canvas.DrawPath(Trace($"M{radius * cos - 32} {radius * sin + 8} Q{radius * cos} {radius * sin - 34} {radius * cos + 32} {radius * sin + 8} Z"), Brush.Fill("#FFFFFF"));
        }
        canvas.DrawCircle(0, 0, 24, Brush.Fill("#FFB81C"));
    }
}
