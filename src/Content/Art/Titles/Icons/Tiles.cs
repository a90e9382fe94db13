/*
 * Draws four glazed tiles, three in a row and one below the middle, over the blurred shadows of
 * two twigs. The tiles share one Lifted call, so they throw a single shadow as one piece.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

static partial class TitleIcons
{
    static void Tiles(SKCanvas canvas)
    {
        canvas.Ground("#FAFBFD", "#E2E9F5", "#9FB4D8");
        foreach (var (x, y, turn) in new[] { (2, 4, 20), (96, 100, 196) })
            canvas.At(x, y, () =>
            {
                // Leaves stand 6 apart and lean to either side by turns.
                for (var i = 0; i < 9; i++)
                    canvas.At(i * 6, 0, () => canvas.Shape(Brush.Fill("#507C94C0").Blurred(.9f), "M0 0Q9-6 19 0Q9 6 0 0Z"), i % 2 == 0 ? 48 : -42);
            }, turn);
        canvas.Lifted("#90203050", () =>
        {
            // Places are multiplied by 1.086 because At moves before it scales; a step of 27
            // becomes about 29.3.
            foreach (var (x, y, isLemon) in new[] { (0f, 0f, false), (27, 0, true), (54, 0, false), (27, 27, false) })
                canvas.At(6 + x * 1.086f, 20 + y * 1.086f, () =>
                {
                    // Two units taller than the blue face above it, so it shows as the tile's
                    // lower edge.
                    canvas.Box(.4f, .4f, 26.2f, 26.6f, 4, "#123C96");
                    canvas.Box(.4f, .4f, 26.2f, 24.6f, 4, Brush.Along(new(0, 0), new(26, 26), "#5C9BFF", "#1F5FD6", "#1F5FD6"));
                    for (var i = 0; i < 4; i++)
                        canvas.At(13.5f, 12.7f, () => canvas.Oval(0, -5.4f, 2.9f, 4.6f, isLemon ? "#FFC93C" : "#E0FFFFFF"), i * 90);
                    canvas.Shape(Brush.Along(new(0, 0), new(14, 14), "#90FFFFFF", "#10FFFFFF"), "M4 1H19Q8 6 3 19L1 20V4Q1 1 4 1Z");
                }, 0, 1.086f);
        }, 4, 2.6f);
    }
}
