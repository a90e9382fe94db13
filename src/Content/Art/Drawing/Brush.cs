using SkiaSharp;

namespace Content.Art;

/// <summary>The paints that all drawings are made with. Colours are written as in a style sheet: "#FFC62E", or "#80FFC62E" with alpha first.</summary>
static class Brush
{
    public static SKPaint Fill(SKColor colour) => new() { Color = colour, IsAntialias = true };

    public static SKPaint Fill(string colour) => Fill(SKColor.Parse(colour));

    public static SKPaint Line(SKColor colour, float width) => new()
    {
        Color = colour,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    public static SKPaint Line(string colour, float width) => Line(SKColor.Parse(colour), width);

    /// <summary>From top to bottom, the colours evenly spread.</summary>
    public static SKPaint Down(float top, float bottom, params string[] colours) =>
        Along(new(0, top), new(0, bottom), colours);

    public static SKPaint Along(SKPoint from, SKPoint to, params string[] colours) =>
        Shaded(SKShader.CreateLinearGradient(from, to, Parse(colours), SKShaderTileMode.Clamp));

    /// <summary>From the centre outwards, the colours evenly spread.</summary>
    public static SKPaint Glow(float x, float y, float radius, params string[] colours) =>
        Shaded(SKShader.CreateRadialGradient(new(x, y), radius, Parse(colours), SKShaderTileMode.Clamp));

    public static SKPaint Shaded(SKShader shader) => new() { Shader = shader, IsAntialias = true };

    public static SKPaint Blurred(this SKPaint paint, float sigma)
    {
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        return paint;
    }

    public static SKPaint Stroked(this SKPaint paint, float width)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    static SKColor[] Parse(string[] colours) => Array.ConvertAll(colours, SKColor.Parse);
}
