using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>A frame of plaster with a hollow for the cells that the level has.</summary>
public sealed class BoardGround : Graphic
{
    const float Corner = 30, Lip = 12, Around = 8, CellCorner = 12;

    static readonly SKPaint fill = new() { IsAntialias = true }, shade = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };

    static readonly SKPaint rounding = new() { PathEffect = SKPathEffect.CreateCorner(CellCorner + Around) };

    SKPath hollow = new();
    readonly List<(SKRect Place, bool IsEven)> cells = [];

    public bool IsEvening { get; init; }

    public BoardGround() => Touchable = false;

    protected override bool IsCostly => true;

    public void Show(IReadOnlyList<GridCell> seen, float size)
    {
        cells.Clear();
        using var union = new SKPath.OpBuilder();
        foreach (var cell in seen)
        {
            var (x, y) = (cell.Object.Position.X, -cell.Object.Position.Y);
            var place = SKRect.Create(x - size / 2, y - size / 2, size, size);
            cells.Add((place, cell.cellId % 2 == 0));
            place.Inflate(Around, Around);
            using var around = Rounded(place, 0);
            union.Add(around, SKPathOp.Union);
        }
        using var square = new SKPath();
        union.Resolve(square);
        hollow.Dispose();
        using var rounded = new SKPathBuilder();
        rounding.GetFillPath(square, rounded);
        hollow = rounded.Detach();
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var (top, bottom, lip, joint, even, odd) = IsEvening
            ? ("#FFF6EA", "#FBE3CB", "#DDB08A", "#E2BE9F", "#FFF4E7", "#FBEBDA") : ("#FFFFFF", "#E9EFF7", "#B7C6DC", "#C3D0E2", "#F6F8FC", "#EAEFF7");
        var below = bounds;
        below.Offset(0, Lip * 2);
        shade.Color = Palette.Hex("#304A78").Fade(0.3f);
        canvas.DrawRoundRect(below, Corner, Corner, shade);
        below.Offset(0, -Lip);
        Plain(lip);
        canvas.DrawRoundRect(below, Corner, Corner, fill);
        using (var light = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom), [Palette.Hex(top), Palette.Hex(bottom)], SKShaderTileMode.Clamp))
        {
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
        Hollow(canvas, bounds);
    }

    /// <summary>The frame's own shade in it.</summary>
    void Hollow(SKCanvas canvas, SKRect bounds)
    {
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

    protected override SKRect? Reach(SKRect bounds) => new(bounds.Left - 30, bounds.Top, bounds.Right + 30, bounds.Bottom + 54);
}
