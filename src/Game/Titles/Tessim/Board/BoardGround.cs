/*
 * Paints the board's frame, the cells' beds and the closed paths in two stages. Show works out the
 * geometry from the cells that are on, and must run again whenever cells or their size change, as
 * GameBoardGenerator does after each layout. Draw then only paints what Show stored, from the
 * shadow at the bottom up to the shade inside the hollow. The paints are static and shared by all
 * boards, so each drawing step sets the colour it needs first.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>A frame of plaster with a hollow for the cells that the level has, and the closed paths that are painted over them.</summary>
public sealed class BoardGround : Graphic
{
    const float Corner = 30, Lip = 12, Around = 8, CellCorner = 12, LoopWidth = 8, PetalReach = 0.12f;

    static readonly SKPaint fill = new() { IsAntialias = true }, shade = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };

    /// <summary>
    /// Its radius is a cell's corner plus the margin around the cell, 12 + 8 = 20, so the hollow's
    /// edge runs parallel to the cell's rounding.
    /// </summary>
    static readonly SKPaint rounding = new() { PathEffect = SKPathEffect.CreateCorner(CellCorner + Around) };

    static readonly SKPaint loop = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = LoopWidth, Color = Plaster.Cobalt.Fade(0.4f), PathEffect = SKPathEffect.CreateCorner(30) };

    SKPath hollow = new();
    readonly List<(SKRect Place, bool IsEven)> cells = [];
    readonly List<SKPoint[]> loops = [];
    readonly List<SKRect> holes = [];

    public bool IsEvening { get; init; }

    public BoardGround() => Touchable = false;

    protected override bool IsCostly => true;

    /// <summary>
    /// Builds the shapes in canvas coordinates, where y grows downwards; hence the minus before
    /// each y of the scene.
    /// </summary>
    public void Show(IReadOnlyList<GridCell> seen, float size, GridLayout layout)
    {
        cells.Clear();
        loops.Clear();
        holes.Clear();
        using var union = new SKPath.OpBuilder();
        foreach (var cell in seen)
        {
            var (x, y) = (cell.Object.Position.X, -cell.Object.Position.Y);
            var place = SKRect.Create(x - size / 2, y - size / 2, size, size);
            cells.Add((place, cell.cellId % 2 == 0));
            // The list already holds its own copy, so the cell keeps its size and only the square
            // for the hollow grows. Cells stand 5 apart and each square grows by 8 on every side,
            // so neighbours overlap by 11 and merge without a seam.
            place.Inflate(Around, Around);
            using var around = Rounded(place, 0);
            union.Add(around, SKPathOp.Union);
        }
        // The squares are joined with sharp corners and rounded afterwards. Rounding each one
        // first would leave notches where neighbours meet.
        using var square = new SKPath();
        union.Resolve(square);
        hollow.Dispose();
        using var rounded = new SKPathBuilder();
        rounding.GetFillPath(square, rounded);
        hollow = rounded.Detach();
        holes.AddRange(HolesIn(seen, size));
        // Whichever way round a hole's edge runs.
        hollow.FillType = SKPathFillType.EvenOdd;
        // A path is kept only if all its cells are on the board; with one missing, its middle
        // couldn't be looked up.
        var middles = seen.ToDictionary(cell => cell.cellId, cell => new SKPoint(cell.Object.Position.X, -cell.Object.Position.Y));
        loops.AddRange(Loops.ClosedPaths(layout).Where(path => path.TrueForAll(cell => middles.ContainsKey(cell.cellId))).Select(path => path.ConvertAll(cell => middles[cell.cellId]).ToArray()));
        Redraw();
    }

    /// <summary>Places without a cell between cells on all four sides.</summary>
    static IEnumerable<SKRect> HolesIn(IReadOnlyList<GridCell> seen, float size)
    {
        // Looks from each cell two rows down. With cells at (0,1), (2,1), (1,0) and (1,2) but none
        // at (1,1), the hole is at row 1, column 1, halfway between the upper and lower cell. A
        // gap two cells wide gives no hole.
        var cells = seen.ToDictionary(cell => (cell.rowId, cell.columnId));
        foreach (var above in seen)
            if (cells.TryGetValue((above.rowId + 2, above.columnId), out var below) && !cells.ContainsKey((above.rowId + 1, above.columnId))
                && cells.ContainsKey((above.rowId + 1, above.columnId - 1)) && cells.ContainsKey((above.rowId + 1, above.columnId + 1)))
                yield return SKRect.Create(above.Object.Position.X - size / 2, -(above.Object.Position.Y + below.Object.Position.Y) / 2 - size / 2, size, size);
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var (top, bottom, lip, joint, even, odd) = IsEvening
            ? ("#FFF6EA", "#FBE3CB", "#DDB08A", "#E2BE9F", "#FFF4E7", "#FBEBDA") : ("#FFFFFF", "#E9EFF7", "#B7C6DC", "#C3D0E2", "#F6F8FC", "#EAEFF7");
        // The shadow lies two lips (24) below the frame; moved back by one, the same rectangle
        // becomes the frame's lower edge, 12 of which stay visible under the face.
        var below = bounds;
        below.Offset(0, Lip * 2);
        shade.Color = Palette.Hex("#304A78").Fade(0.3f);
        canvas.DrawRoundRect(below, Corner, Corner, shade);
        below.Offset(0, -Lip);
        Plain(lip);
        canvas.DrawRoundRect(below, Corner, Corner, fill);
        using (var light = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom), [Palette.Hex(top), Palette.Hex(bottom)], SKShaderTileMode.Clamp))
        {
            // The paint's opacity also applies to a shader, so the colour is made opaque first.
            // The shader is taken off before it is disposed, because later fills use the same
            // paint.
            Plain("#FFFFFF");
            fill.Shader = light;
            canvas.DrawRoundRect(bounds, Corner, Corner, fill);
            fill.Shader = null;
        }
        Plain(joint);
        canvas.DrawPath(hollow, fill);
        foreach (var (place, isEven) in cells)
        {
            Plain(isEven ? even : odd);
            canvas.DrawRoundRect(place, CellCorner, CellCorner, fill);
        }
        // A painted flower says that nothing can be laid there.
        foreach (var hole in holes)
        {
            Plain(IsEvening ? "#D98F5C" : "#7F9BD1");
            for (var petal = 0; petal < 4; petal++)
            {
                // Petals 0 to 3 go to (-1,-1), (1,-1), (-1,1) and (1,1). In a hole 100 wide their
                // centres are 12 from the middle each way and their radius is 12, so neighbours
                // just touch.
                var (x, y) = (petal % 2 * 2 - 1, petal / 2 * 2 - 1);
                canvas.DrawCircle(hole.MidX + x * hole.Width * PetalReach, hole.MidY + y * hole.Width * PetalReach, hole.Width * PetalReach, fill);
            }
        }
        foreach (var points in loops)
        {
            using var path = new SKPathBuilder();
            path.AddPoly(points, close: true);
            using var line = path.Detach();
            canvas.DrawPath(line, loop);
        }
        Hollow(canvas, bounds);
    }

    /// <summary>The frame's own shade in it.</summary>
    void Hollow(SKCanvas canvas, SKRect bounds)
    {
        // Drawing is clipped to the hollow, and what gets painted is the frame without the hollow
        // moved down by 8. What remains is a blurred strip along the upper edges, as if the frame
        // cast it. The clip is undone at the end so that it doesn't cut later drawing.
        var saved = canvas.Save();
        canvas.ClipPath(hollow, antialias: true);
        using var lower = new SKPath();
        hollow.Transform(SKMatrix.CreateTranslation(0, 8), lower);
        using var around = Rounded(bounds, 0).Op(lower, SKPathOp.Difference);
        shade.Color = Palette.Hex(IsEvening ? "#8C5030" : "#405C8C").Fade(0.5f);
        canvas.DrawPath(around, shade);
        canvas.RestoreToCount(saved);
    }

    static SKPath Rounded(SKRect place, float corner)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(place, corner, corner);
        return path.Detach();
    }

    static void Plain(string color) => fill.Color = Palette.Hex(color);

    /// <summary>
    /// Room for the shadow, whose blur of 8 fades out within about 24. It lies 24 lower, so the
    /// bottom needs 24 + 30 = 54, and the top needs nothing.
    /// </summary>
    protected override SKRect? Reach(SKRect bounds) => new(bounds.Left - 30, bounds.Top, bounds.Right + 30, bounds.Bottom + 54);
}
