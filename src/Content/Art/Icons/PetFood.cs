/*
 * Paints a heap of round bits, then the bowl over its lower edge, then the bone. The order
 * matters, because bowl and rim hide where the heap ends.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A full feeding bowl with a bone on its front.</summary>
static class PetFood
{
    public static void Paint(SKCanvas canvas)
    {
        // The fixed seed gives the same heap on every run.
        var random = new Random(5);
        for (var row = 0; row < 4; row++)
        {
            // Rows shrink from 9 bits to 6 as they rise, each centred on 50 before the random
            // shift.
            for (var bit = 0; bit < 9 - row; bit++)
            {
                var x = 50 + (bit - (8 - row) / 2f) * 8.6f + random.NextSingle() * 3;
                // Bits further from the middle sink lower, about 4.8 units at 34 from the centre,
                // which rounds the heap.
                var y = 46 - row * 6 + random.NextSingle() * 3 + MathF.Abs(x - 50) * .14f;
                canvas.DrawCircle(x, y, 6.4f, Brush.Glow(x - 2, y - 2.5f, 8, "#EDB070", "#B26A2E", "#7C4216"));
            }
        }

        using var bowl = SKPath.ParseSvgPathData("M12 49 L88 49 L97 83 C98 89 95 92 90 92 L10 92 C5 92 2 89 3 83 Z");
        canvas.DrawPath(bowl, Brush.Down(49, 92, "#5CB8FF", "#2E8AE8", "#1B5FBE"));
        canvas.DrawRoundRect(8, 45, 84, 9, 4.5f, 4.5f, Brush.Down(45, 54, "#A5DBFF", "#4BA6F5"));
        canvas.DrawOval(18, 68, 3.5f, 10, Brush.Fill("#80FFFFFF").Blurred(1.2f));

        canvas.DrawLine(40, 73, 60, 73, Brush.Line("#FFFFFF", 8));
        foreach (var (x, y) in new[] { (37f, 69f), (37, 77), (63, 69), (63, 77) })
            canvas.DrawCircle(x, y, 5.6f, Brush.Fill("#FFFFFF"));
    }
}
