using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>What the game knows of a background besides its picture, as colours like "#1F2A52".</summary>
/// <param name="SkyTop">The sky at the upper edge.</param>
/// <param name="SkyBottom">The sky above the horizon.</param>
/// <param name="Accent">Stands out over the picture.</param>
/// <param name="Shade">Dark enough for white letters, for panels over the picture.</param>
/// <param name="Dark">Whether the picture calls for light letters.</param>
/// <param name="Drift">What moves in front of it.</param>
sealed record BackgroundRecord(string SkyTop, string SkyBottom, string Accent, string Shade, bool Dark, string Drift)
{
    const float ShadeBrightness = .17f;

    public static BackgroundRecord Of(SKImage picture, Scene scene)
    {
        using var small = Shrink(picture);
        var (top, bottom) = (Average(small, 0, .06f), Average(small, .34f, .42f));
        var whole = Average(small, 0, 1);
        var grey = new Vector3(Brightness(top));
        var shade = Vector3.Max(grey + (Vector3.Lerp(top, whole, .3f) - grey) * 1.5f, new(.02f));
        return new(Hex(top), Hex(bottom), scene.Accent, Hex(shade * (ShadeBrightness / Brightness(shade))), Brightness(whole) < .45f, scene.Drift);
    }

    static SKBitmap Shrink(SKImage picture)
    {
        var bitmap = new SKBitmap(new SKImageInfo(40, 100, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawImage(picture, SKRect.Create(40, 100), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return bitmap;
    }

    static Vector3 Average(SKBitmap picture, float from, float to)
    {
        var (first, last) = ((int)(from * picture.Height), (int)(to * picture.Height));
        var sum = Vector3.Zero;
        for (var y = first; y < last; y++)
        {
            for (var x = 0; x < picture.Width; x++)
            {
                var pixel = picture.GetPixel(x, y);
                sum += new Vector3(pixel.Red, pixel.Green, pixel.Blue) / 255;
            }
        }
        return sum / ((last - first) * picture.Width);
    }

    static float Brightness(Vector3 tone) => Vector3.Dot(tone, new(.299f, .587f, .114f));

    static string Hex(Vector3 tone)
    {
        var colour = tone.Ink();
        return $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
    }
}
