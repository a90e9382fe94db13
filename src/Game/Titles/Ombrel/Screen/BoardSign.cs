/*
 * Draws a board's shape as rounded squares of one colour. The size is taken from the smallest box
 * around the tiles, and drawing divides the width by the same columns, so the rows fit the height
 * only while the object keeps those proportions.
 */
using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>A board in small, without its letters: what will it be?</summary>
public sealed class BoardSign : Graphic
{
    const float Gap = 0.14f, Round = 0.26f;

    readonly IReadOnlyList<Tile> tiles;
    readonly SKPaint paint;

    BoardSign(IReadOnlyList<Tile> tiles, SKColor color)
    {
        (this.tiles, Touchable) = (tiles, false);
        paint = new() { IsAntialias = true, Color = color };
    }

    /// <summary>As wide as it takes.</summary>
    public static SceneObject View(OmbrelLevel level, float height, SKColor color)
    {
        var sign = new BoardSign(level.Tiles, color);
        var view = new SceneObject("board") { sign };
        // The longer side gets the full height given: 6 columns by 4 rows at 124 become 124 by
        // about 83, and 4 by 6 become 83 by 124.
        view.Size = new(height * sign.Columns / MathF.Max(sign.Rows, sign.Columns), height * sign.Rows / MathF.Max(sign.Rows, sign.Columns));
        return view;
    }

    /// <summary>
    /// Empty columns and rows at the board's edges don't count. At least one tile is needed, as Min
    /// and Max throw on none.
    /// </summary>
    int Left => tiles.Min(tile => tile.x);
    int Top => tiles.Min(tile => tile.y);
    int Columns => tiles.Max(tile => tile.x) - Left + 1;
    int Rows => tiles.Max(tile => tile.y) - Top + 1;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var (left, top, cell) = (Left, Top, bounds.Width / Columns);
        var side = cell * (1 - Gap);
        foreach (var tile in tiles)
            canvas.DrawRoundRect(SKRect.Create(bounds.Left + (tile.x - left) * cell, bounds.Top + (tile.y - top) * cell, side, side), cell * Round, cell * Round, paint);
    }
}
