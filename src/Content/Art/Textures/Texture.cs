using SkiaSharp;

namespace Content.Art;

/// <summary>A picture for effects and live motion, painted in its own pixels.</summary>
readonly record struct Texture(string Path, int Width, int Height, Action<SKCanvas> Paint)
{
    public Texture(string path, int size, Action<SKCanvas> paint) : this(path, size, size, paint) { }
}
