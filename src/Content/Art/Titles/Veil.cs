using SkiaSharp;

namespace Content.Art.Titles;

/// <summary>What lies over a ground so that letters and open places stand out from it.</summary>
static class Veil
{
    const float Wanted = 56, Cover = .85f;

    /// <summary>In the colour given, but as dark as it takes over this picture.</summary>
    public static SKColor Over(SKImage picture, string colour)
    {
        var veil = SKColor.Parse(colour);
        if (veil.Alpha < 255)
            return veil;
        using var mean = new SKBitmap(1, 1);
        picture.ScalePixels(mean.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var light = Math.Clamp((Wanted - (1 - Cover) * Light(mean.GetPixel(0, 0))) / Cover / Light(veil), 0, 1);
        return new((byte)(veil.Red * light), (byte)(veil.Green * light), (byte)(veil.Blue * light), (byte)(255 * Cover));
    }

    static float Light(SKColor colour) => .21f * colour.Red + .72f * colour.Green + .07f * colour.Blue;
}
