/*
 * Describes one scratch cell in card points and turns it into a Skia path, which Poster draws,
 * covers with foil and uses as a clip.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>A place under the foil: a rectangle whose upper and lower corners are rounded so far.</summary>
sealed record CardCell(float X, float Y, float Width, float Height, float Top, float Bottom)
{
    public static CardCell Disc(float x, float y, float radius) => new(x - radius, y - radius, 2 * radius, 2 * radius, radius, radius);

    /// <summary>
    /// Cells run row by row from the left: in three columns, index 4 is the middle of the second
    /// row.
    /// </summary>
    public static CardCell[] Grid(float x, float y, int columns, int rows, float width, float height, float gap, float round) =>
        [.. Enumerable.Range(0, columns * rows).Select(i => new CardCell(x + i % columns * (width + gap), y + i / columns * (height + gap), width, height, round, round))];

    public SKPath ToPath()
    {
        var (top, bottom) = (new SKPoint(Top, Top), new SKPoint(Bottom, Bottom));
        using var outline = new SKRoundRect();
        // The radii go clockwise from the upper left corner, so the first two are the upper ones.
        outline.SetRectRadii(SKRect.Create(X, Y, Width, Height), [top, top, bottom, bottom]);
        using var path = new SKPathBuilder();
        path.AddRoundRect(outline);
        return path.Detach();
    }
}
