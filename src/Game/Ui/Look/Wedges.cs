using SkiaSharp;

namespace Game;

/// <summary>The slices of a disc, the first one around the top.</summary>
public sealed class Wedges : Graphic
{
    public SKColor[] Colors = [SKColors.White];
    public int Count = 8;

    /// <summary>Degrees of each.</summary>
    public float? Sweep;

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var sweep = Sweep ?? 360f / Count;
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < Count; i++)
        {
            var color = Colors[i % Colors.Length];
            paint.Color = color.WithAlpha((byte)(color.Alpha * Color.Alpha / 255));
            canvas.DrawArc(bounds, -90 - sweep / 2 + i * sweep, sweep, true, paint);
        }
    }
}
