/*
 * Draws the preview of a drop in one graphic. Show stores the cells, the faded colour and the
 * lines, Draw paints them, and Hide stores empty lists. Places come straight from the cells'
 * objects, so the graphic has to share their origin and scale.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Shows under a dragged piece where it will lie, with a golden rim around the lines that it will finish.</summary>
public sealed class LandingMarks : Graphic
{
    const float Strength = 0.6f, Corner = 12, Beyond = 5, RimWidth = 8, GlowWidth = 24;

    static readonly SKPaint fill = new() { IsAntialias = true };
    static readonly SKPaint rim = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = RimWidth, Color = Palette.Hex("#FFC21E") };
    static readonly SKPaint glow = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = GlowWidth, Color = Palette.Hex("#FFC93C").Fade(0.75f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };

    IReadOnlyList<GridCell> cells = [];
    IReadOnlyList<Line> lines = [];
    SKColor shown;

    public LandingMarks() => Touchable = false;

    public void Show(IReadOnlyList<GridCell> cells, SKColor color, IReadOnlyList<Line> lines)
    {
        (this.cells, shown, this.lines) = (cells, color.Fade(Strength), lines);
        Redraw();
    }

    public void Hide()
    {
        // Redraws only if marks are showing, so it may be called again and again.
        if (cells.Count > 0)
            Show([], default, []);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        fill.Color = shown;
        foreach (var cell in cells)
            canvas.DrawRoundRect(PlaceOf(cell), Corner, Corner, fill);
        // All glows come before the first rim, so where lines cross no glow covers another line's
        // rim.
        foreach (var paint in new[] { glow, rim })
            foreach (var line in lines)
                canvas.DrawRoundRect(Around(line), Corner + Beyond, Corner + Beyond, paint);
    }

    static SKRect Around(Line line)
    {
        // Cells are in grid order, so the first and last span the line, gaps included. The line
        // must not be empty, which FullLines ensures.
        var place = SKRect.Union(PlaceOf(line.Cells[0]), PlaceOf(line.Cells[^1]));
        place.Inflate(Beyond, Beyond);
        return place;
    }

    internal static SKRect PlaceOf(GridCell cell)
    {
        var (at, size) = (cell.Object.Position, cell.Object.Size);
        // Positions are centres with y upwards, while the canvas counts y downwards: a cell of 80
        // at (100, 50) gets left 60 and top -90.
        return SKRect.Create(at.X - size.X / 2, -at.Y - size.Y / 2, size.X, size.Y);
    }

    protected override SKRect? Reach(SKRect bounds)
    {
        // The glow passes the cells by Beyond, half its stroke and the blur; 54 more on each side
        // make room for that.
        bounds.Inflate(GlowWidth + 30, GlowWidth + 30);
        return bounds;
    }
}
