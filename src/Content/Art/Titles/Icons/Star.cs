/*
 * Draws a lit star on a stage between two curtains. The curtain is described for the right half
 * only and mirrored about x 50 for the left. The star then stands in front with its own shadow,
 * built from wide layers to narrow ones.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Star(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Brush.Glow(50, 52, 62, "#FF9CF0", "#B63CD4", "#3A0C5C"));
        canvas.Shape(Brush.Down(80, 100, "#6A2A86", "#2A0C38"), "M0 86H100V100H0Z");
        foreach (var side in new[] { 1, -1 })
            canvas.At(50, 0, () =>
            {
                string[] folds = ["#3A1070", "#6A31AC", "#4B1B86", "#7A3CC0", "#4B1B86"];
                canvas.Lifted("#A0100020", () =>
                {
                    // Each fold reaches to x 60 and the next starts 10 further out at the top, so
                    // it covers all but a strip of the one before.
                    for (var i = 0; i < folds.Length; i++)
                        canvas.Shape(folds[i], $"M{2 + i * 10} -2C{10 + i * 9} 36 {34 + i * 4} 52 {38 + i * 3} 66L{34 + i * 4} 100H60V-2Z");
                });
                canvas.Stroke("#F0B650", 4, "M37 66Q44 70 52 66");
            }, 0, side);
        canvas.Lifted("#90200030", () =>
        {
            var star = Drawing.Star(50, 52, 36, 18, 5);
            // The strokes reach 5 and then 4 beyond the outline, which leaves a dark line of 1
            // around the gold; the last fill hides their inner halves.
            canvas.Shape(Brush.Fill("#8A4E14").Stroked(10), star);
            canvas.Shape(Brush.Down(14, 86, "#F0B650", "#D08A30", "#A8601C").Stroked(8), star);
            canvas.Shape(Brush.Glow(50, 50, 36, "#FFFDF0", "#FFEDB4", "#FFD264"), star);
            // Ten lights, one every 36 degrees as in Drawing.Star: even ones on the tips, odd ones
            // near the inner corners.
            for (var i = 0; i < 10; i++)
                canvas.At(50, 52, () => canvas.DrawCircle(0, i % 2 == 0 ? -36 : -18.5f, 3.6f, Brush.Glow(0, i % 2 == 0 ? -36 : -18.5f, 3.6f, "#FFFFFF", "#FFF8D8", "#FFD878")), i * 36);
        });
    }
}
