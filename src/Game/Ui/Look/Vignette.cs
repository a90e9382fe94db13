/*
 * Covers its bounds with a radial gradient of the skin's deep colour.
 */
using SkiaSharp;

namespace Game;

/// <summary>Darkens towards the edges and leaves the middle clearer.</summary>
public sealed class Vignette(float middle, float edge) : Graphic
{
    SKPaint? paint;
    SKRect paintedFor;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        // The shader is tied to fixed points, so new bounds need a new one; otherwise it is
        // reused.
        if (paint == null || paintedFor != bounds)
        {
            paint?.Dispose();
            // Half the diagonal, so the gradient ends at the corners: 300 by 400 gives 250.
            var reach = MathF.Sqrt(bounds.Width * bounds.Width + bounds.Height * bounds.Height) / 2;
            paint = new() { Shader = SKShader.CreateRadialGradient(new(bounds.MidX, bounds.MidY), reach, [Palette.Deep.Fade(middle), Palette.Deep.Fade(edge)], [0.15f, 1], SKShaderTileMode.Clamp) };
            paintedFor = bounds;
        }
        canvas.DrawRect(bounds, paint);
    }

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
