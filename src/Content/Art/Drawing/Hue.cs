using SkiaSharp;

namespace Content.Art;

/// <summary>Colours as they are drawn with, made lighter, darker and mixed.</summary>
static class Hue
{
    public static SKColor Of(string colour) => SKColor.Parse(colour);

    public static SKColor To(this SKColor from, SKColor other, float part) =>
        new(Byte(from.Red + (other.Red - from.Red) * part), Byte(from.Green + (other.Green - from.Green) * part), Byte(from.Blue + (other.Blue - from.Blue) * part));

    /// <summary>The same colour with more or less light on it.</summary>
    public static SKColor Lit(this SKColor colour, float light) => new(Byte(colour.Red * light), Byte(colour.Green * light), Byte(colour.Blue * light));

    /// <summary>The colour at a place, 0 to 1, on the way through several.</summary>
    public static SKColor Ramp(float part, params string[] colours)
    {
        var place = Math.Clamp(part, 0, .9999f) * (colours.Length - 1);
        return Of(colours[(int)place]).To(Of(colours[(int)place + 1]), place % 1);
    }

    /// <summary>Cloudy light and dark over the whole picture: uneven glass, wool, paper with a tooth.</summary>
    public static void Grain(this SKCanvas canvas, float size, float strength)
    {
        using var grey = SKColorFilter.CreateColorMatrix([1.6f, 0, 0, 0, -.3f, 1.6f, 0, 0, 0, -.3f, 1.6f, 0, 0, 0, -.3f, 0, 0, 0, 0, strength]);
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(1 / size, 1 / size, 3, 1);
        using var paint = new SKPaint { Shader = noise, ColorFilter = grey, BlendMode = SKBlendMode.SoftLight };
        canvas.DrawPaint(paint);
    }

    static byte Byte(float value) => (byte)Math.Clamp(value, 0, 255);
}
