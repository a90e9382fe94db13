/*
 * Fills a grid of three by three with glossy tiles, each colour covering three cells. Paint lists
 * the cells as column and row from the upper left, and Block turns each into a square.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>Toy blocks that fit together.</summary>
static class Blocks
{
    public static void Paint(SKCanvas canvas)
    {
        foreach (var (column, row) in new[] { (0, 0), (0, 1), (1, 1) })
            Block(canvas, column, row, "#FFD97A", "#F79A1E", "#B85F08");
        foreach (var (column, row) in new[] { (1, 0), (2, 0), (2, 1) })
            Block(canvas, column, row, "#8FD8FF", "#2F8CF0", "#1A55A8");
        foreach (var (column, row) in new[] { (0, 2), (1, 2), (2, 2) })
            Block(canvas, column, row, "#FFA6C4", "#EC4C84", "#A01E56");
    }

    static void Block(SKCanvas canvas, int column, int row, string light, string body, string dark)
    {
        const float size = 31;
        var place = SKRect.Create(3 + column * size, 2 + row * size, size, size);
        canvas.DrawRoundRect(place, 6, 6, Brush.Fill(dark));
        // The face stops 3.6 units above the bottom of the dark square (31 - 1 - 26.4), which
        // leaves a thick lower edge.
        canvas.DrawRoundRect(SKRect.Create(place.Left + 1.2f, place.Top + 1, size - 2.4f, size - 4.6f), 5.5f, 5.5f, Brush.Down(place.Top, place.Bottom, light, body));
        canvas.DrawRoundRect(SKRect.Create(place.Left + 6.5f, place.Top + 5.5f, size - 13, size - 14), 4, 4, Brush.Down(place.Top, place.Bottom, body, light));
    }
}
