/*
 * Draws the blurred shadow of a lifted piece. Show builds one path from the middles of the blocks
 * whenever they are laid out, and Draw paints it with the current opacity.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>What a lifted piece throws on the board.</summary>
sealed class PieceShadow : Graphic
{
    const float Down = 40, Blur = 15;

    /// <summary>
    /// Shared by all shadows, so Draw sets its colour each time.
    /// </summary>
    static readonly SKPaint paint = new() { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur) };

    SKPath path = new();

    /// <summary>
    /// Unseen until the piece is lifted and fades it in.
    /// </summary>
    public PieceShadow() => (Touchable, Alpha) = (false, 0);

    protected override bool IsCostly => true;

    public void Show(IEnumerable<Vector2> blocks, float size)
    {
        using var builder = new SKPathBuilder();
        // Positions count upwards but the canvas downwards, so Y is negated, and Down shifts the
        // shadow 40 lower. A block of 100 at (0, 0) covers −50 to 50 across and −10 to 90 down.
        foreach (var block in blocks)
            builder.AddRect(SKRect.Create(block.X - size / 2, -block.Y - size / 2 + Down, size, size));
        // Frees the old path's native memory before the reference is lost.
        path.Dispose();
        path = builder.Detach();
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (Color.Alpha == 0)
            return;
        paint.Color = Palette.Hex("#203860").Fade(0.55f * Alpha);
        canvas.DrawPath(path, paint);
    }

    protected override SKRect? Reach(SKRect bounds)
    {
        var reach = path.Bounds;
        // The blur spreads past the path; 3 × 15 = 45 on each side keeps its edge from being cut
        // off.
        reach.Inflate(3 * Blur, 3 * Blur);
        return reach;
    }
}
