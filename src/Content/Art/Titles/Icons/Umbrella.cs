/*
 * Paints one scene from back to front: the ground, blurred lamps, streaks of rain, a glow, then
 * the umbrella, and last a dark cat that sits before it. Nothing is kept between calls, so the
 * order of the calls alone decides what covers what.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Umbrella(SKCanvas canvas)
    {
        canvas.Ground("#2C4A58", "#3F6A76", "#16313D");
        foreach (var (x, y, r) in new[] { (14, 62, 9), (34, 70, 7), (88, 60, 10), (70, 72, 6) })
            canvas.DrawCircle(x, y, r, Brush.Fill("#90FFC45E").Blurred(2.6f));
        foreach (var (x, y) in new[] { (12, 8), (30, 4), (52, 6), (74, 3), (90, 14), (8, 34), (94, 42), (20, 20) })
            canvas.Stroke("#90D3E4E7", 1.3f, $"M{x} {y}L{x - 2} {y + 9}");
        canvas.DrawCircle(62, 74, 25, Brush.Glow(62, 74, 25, "#FFD27A", "#B0FFC45E", "#00FFC45E"));
        canvas.Oval(54, 92, 34, 4, "#80081C26");
        canvas.Lifted("#A0081C26", () => canvas.At(50, 50, () =>
        {
            canvas.Stroke("#5A3418", 3.4f, "M0-34V38");
            canvas.Stroke("#5A3418", 3, "M0-34V-40");
            // The six scallops of the hem meet at x -29, -14, 0, 14 and 29. The outer four are
            // also where the ribs of the next line end, so hem and ribs have to change together.
            canvas.Shape(Brush.Down(-36, 6, "#FFE27A", "#FFC629", "#EE9E14"), "M0-35C28-35 44-16 45 6Q37-2 29 5Q22-4 14 4Q7-5 0 4Q-7-5-14 4Q-22-4-29 5Q-37-2-45 6C-44-16-28-35 0-35Z");
            canvas.Stroke("#70A86208", 1.4f, "M0-34Q-14-18-14 3M0-34Q14-18 14 3M0-34Q-28-20-29 4M0-34Q28-20 29 4");
        }, 12, .96f));
        canvas.Stroke("#10202A", 4, "M66 88Q80 88 78 76Q76 68 82 66");
        canvas.Shape(Brush.Down(50, 92, "#2A4452", "#10202A"), "M48 92Q44 78 51 70Q47 64 49 52L55 57Q59 56 63 57L69 52Q71 64 67 70Q74 78 70 92Z");
        foreach (var side in new[] { -1, 1 })
            canvas.Oval(59 + side * 4, 64, 2.2f, 2.5f, "#FFE27A");
    }
}
