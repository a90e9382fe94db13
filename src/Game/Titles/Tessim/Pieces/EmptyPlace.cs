/*
 * Draws a faint rounded plate with a dashed border in an empty place of the tray, and lets touches
 * pass through to the place.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Shows where a piece of the tray lay, until new ones are dealt.</summary>
sealed class EmptyPlace : Graphic
{
    const float Corner = 40, Inset = 58;

    static readonly SKPaint dashes = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, PathEffect = SKPathEffect.CreateDash([24, 14], 0), Color = Palette.Hex("#8CA5CC").Fade(0.7f) };
    static readonly SKPaint ground = new() { IsAntialias = true, Color = Palette.Hex("#C9D6EA").Fade(0.3f) };

    public EmptyPlace() => Touchable = false;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        // Takes 58 off each side: a place of 300 leaves a plate of 184.
        bounds.Inflate(-Inset, -Inset);
        canvas.DrawRoundRect(bounds, Corner, Corner, ground);
        canvas.DrawRoundRect(bounds, Corner, Corner, dashes);
    }

    /// <summary>
    /// The inset keeps even the 5 wide border inside the bounds, so nothing is drawn beyond them.
    /// </summary>
    protected override SKRect? Reach(SKRect bounds) => bounds;
}
