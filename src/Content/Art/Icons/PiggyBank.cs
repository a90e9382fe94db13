/*
 * Paints a pink pig with a coin dropping into its back. Parts are layered from back to front:
 * coin, tail and legs go first so that the body covers where they join it, and the face and slot
 * come last.
 */
using SkiaSharp;

namespace Content.Art;

static class PiggyBank
{
    public static void Paint(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(34, 0);
        // Shrinks the coin to about 34 units across the box, centred near x = 51. Its lower edge,
        // near 33, dips behind the body, whose top is at 28.
        canvas.Scale(.34f);
        Coin.Paint(canvas);
        canvas.Restore();

        using var tail = SKPath.ParseSvgPathData("M13 52 C4 52 3 43 9 43 C14 43 13 50 6 50");
        using var ear = SKPath.ParseSvgPathData("M60 35 C62 24 71 20 78 21 C80 29 78 36 73 42 Z");
        canvas.DrawPath(tail, Brush.Line("#E0608A", 3.6f));
        foreach (var x in new[] { 27f, 60 })
            canvas.DrawRoundRect(x, 76, 15, 20, 6, 6, Brush.Down(76, 96, "#E86A92", "#C2436F"));
        canvas.DrawOval(49, 58, 39, 30, Brush.Glow(40, 42, 56, "#FFD3DF", "#FFA3BC", "#F2779D", "#CE4B78"));
        canvas.DrawPath(ear, Brush.Line("#F2779D", 4));
        canvas.DrawPath(ear, Brush.Down(21, 42, "#FFB7CB", "#E8668F"));
        canvas.DrawOval(87, 60, 9.5f, 12, Brush.Down(48, 72, "#FFC0D1", "#EE7398"));
        foreach (var y in new[] { 56f, 64 })
            canvas.DrawOval(89, y, 2.2f, 2.8f, Brush.Fill("#A93660"));
        canvas.DrawCircle(71, 51, 4, Brush.Fill("#3A1B33"));
        canvas.DrawCircle(72.2f, 49.6f, 1.4f, Brush.Fill("#FFFFFF"));
        // The slot lies in front of the coin's lower edge, so the coin seems to be halfway in.
        canvas.DrawLine(42, 31.5f, 59, 31.5f, Brush.Line("#8E2B52", 4));
        canvas.DrawOval(30, 42, 10, 5, Brush.Fill("#B8FFFFFF").Blurred(2));
    }
}
