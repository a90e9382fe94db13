using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A loaded picture, shared by all that show it.</summary>
public sealed class Sprite(SKImage image)
{
    const float Nearer = 1.1f;

    /// <summary>Smaller copies, made when first needed.</summary>
    readonly List<SKImage?> levels = [image];

    public SKImage Image => levels[0]!;

    /// <summary>That of its file.</summary>
    public string Name { get; init; } = "";

    /// <summary>How finely the picture is drawn; its size in points is its pixels divided by this.</summary>
    public float PixelsPerPoint { get; init; } = 1;

    /// <summary>In points: the edges that keep their width when the picture is stretched.</summary>
    public Margins Border { get; init; }

    public Vector2 Size => new Vector2(Image.Width, Image.Height) / PixelsPerPoint;

    public bool IsSliced => Border != default;

    /// <summary>Whatever its file says, which often has room for a transparency that isn't there.</summary>
    internal bool IsOpaque => isOpaque ??= Image.AlphaType == SKAlphaType.Opaque || AreOpaque(levels.Find(level => level?.IsLazyGenerated == false));

    bool? isOpaque;

    /// <summary>
    /// The smallest copy that still has a pixel for each one shown. Each has √½ times the width of the one before: finer steps than a
    /// mipmap's keep small pictures sharp, and shrinking less than that needs no slow filter.
    /// </summary>
    internal SKImage At(float pixelsWide) => Copy(LevelFor(Image, pixelsWide));

    /// <summary>
    /// Holds no more pixels than are shown now, or with the picture a little nearer. For a larger copy, its file is read again. Null when that can't be decoded.
    /// </summary>
    internal static Sprite? Sparing(SKImage file, SKData encoded, float pixelsWide, string name)
    {
        var (largest, smallest) = (LevelFor(file, pixelsWide * Nearer), LevelFor(file, pixelsWide));
        var halvings = largest / 2;
        if ((halvings > 0 ? DecodeSmall(encoded, halvings) : null) is not { } decoded)
            (decoded, halvings) = (file.ToRasterImage(true), 0);
        if (decoded == null)
            return null;
        if (largest == 0)
        {
            file.Dispose();
            return new(decoded) { Name = name };
        }
        var (sprite, first, source) = (new Sprite(file) { Name = name }, 2 * halvings, new Sprite(decoded));
        for (var level = 1; level <= smallest; level++)
            sprite.levels.Add(level < largest ? null : source.Copy(level - first));
        if (first < largest)
            decoded.Dispose();
        return sprite;
    }

    /// <summary>Halved as often as that, which some formats do in a fraction of the time; null where the format can't.</summary>
    static SKImage? DecodeSmall(SKData encoded, int halvings)
    {
        using var codec = SKCodec.Create(encoded);
        if (codec is not { EncodedOrigin: SKEncodedOrigin.TopLeft, Info: var whole })
            return null;
        var size = codec.GetScaledDimensions(1f / (1 << halvings));
        if (size.Width > (whole.Width >> halvings) + 1)
            return null;
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, whole.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul, whole.ColorSpace));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) != SKCodecResult.Success)
            return null;
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    static bool AreOpaque(SKImage? copy)
    {
        using var pixels = copy?.PeekPixels();
        if (pixels is not { ColorType: SKColorType.Bgra8888 or SKColorType.Rgba8888 })
            return false;
        var alpha = byte.MaxValue;
        foreach (var pixel in pixels.GetPixelSpan<SKPMColor>())
            alpha &= pixel.Alpha;
        return alpha == byte.MaxValue;
    }

    static int LevelFor(SKImage image, float pixelsWide)
    {
        var level = 0;
        while (image.Width * Factor(level + 1) >= MathF.Max(pixelsWide, 2))
            level++;
        return level;
    }

    static float Factor(int level) => MathF.Pow(.5f, level / 2f);

    SKImage Copy(int level)
    {
        while (levels.Count <= level)
            levels.Add(null);
        return levels[level] ??= Shrink(level);
    }

    /// <summary>Halves the level two above, where a linear filter sees every pixel; the first step needs a wider one.</summary>
    SKImage Shrink(int level)
    {
        var source = Copy(Math.Max(0, level - 2));
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Round(Image.Width * Factor(level))), Math.Max(1, (int)MathF.Round(Image.Height * Factor(level))));
        using var surface = SKSurface.Create(info);
        surface.Canvas.DrawImage(source, info.Rect, level == 1 ? new SKSamplingOptions(SKCubicResampler.Mitchell) : new(SKFilterMode.Linear));
        return surface.Snapshot();
    }
}
