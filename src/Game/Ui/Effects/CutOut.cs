using SkiaSharp;

namespace Game;

/// <summary>
/// Cuts its rectangle out of what its parents have drawn, so that one looks through. The nearest <see cref="OpacityGroup"/> above it must not be fully
/// opaque: only then is it a picture of its own that can have openings.
/// </summary>
public sealed class CutOut : Graphic
{
    readonly SKPaint paint = new() { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
    float radius;

    public float Radius { get => radius; set => Set(ref radius, value); }

    public CutOut() => Touchable = false;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        paint.Color = SKColors.Black.WithAlpha(Color.Alpha);
        var corner = MathF.Min(radius, MathF.Min(bounds.Width, bounds.Height) / 2);
        canvas.DrawRoundRect(bounds, corner, corner, paint);
    }

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
