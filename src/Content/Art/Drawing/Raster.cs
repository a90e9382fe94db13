using SkiaSharp;

namespace Content.Art;

/// <summary>Turns drawings into pictures.</summary>
static class Raster
{
    const int Oversampling = 2;

    /// <summary>Draws at twice the size and averages it down, which smooths the edges of vector filters.</summary>
    public static SKImage Draw(int width, int height, Action<SKCanvas> paint)
    {
        using var large = SKSurface.Create(new SKImageInfo(width * Oversampling, height * Oversampling));
        large.Canvas.Scale(Oversampling);
        paint(large.Canvas);
        using var drawn = large.Snapshot();

        using var small = SKSurface.Create(new SKImageInfo(width, height));
        small.Canvas.DrawImage(drawn, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return small.Snapshot();
    }

    public static byte[] ToPng(this SKImage image)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
