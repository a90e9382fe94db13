using SkiaSharp;

namespace Engine;

/// <summary>The paint that all graphics share while they draw, and the filters that are costly to make anew.</summary>
static class Ink
{
    static readonly SKPaint paint = new() { IsAntialias = true };
    static readonly Dictionary<float, SKMaskFilter> blurs = [];

    public static SKPaint Fill(SKColor color)
    {
        paint.Style = SKPaintStyle.Fill;
        paint.Color = color;
        return paint;
    }

    /// <summary>Round at corners and ends.</summary>
    public static SKPaint Line(SKColor color, float width)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeWidth = width;
        paint.Color = color;
        return paint;
    }

    /// <summary>How many pixels a length of 1 covers as things are drawn now.</summary>
    public static float PixelsPerUnit(this SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        return MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
    }

    public static SKMaskFilter Blur(float sigma)
    {
        if (!blurs.TryGetValue(sigma, out var blur))
            blurs[sigma] = blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        return blur;
    }
}
