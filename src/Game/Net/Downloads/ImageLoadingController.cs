using SkiaSharp;

namespace Game;

public static class ImageLoadingController
{
    /// <summary>A local file as a picture; null when it is missing or isn't one.</summary>
    public static Sprite? GetSprite(string path) =>
        File.Exists(path) && SKImage.FromEncodedData(path)?.ToRasterImage(true) is { } picture ? new(picture) { Name = Path.GetFileNameWithoutExtension(path) } : null;
}
