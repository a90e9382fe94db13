using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A loaded picture, shared by all that show it.</summary>
public sealed class Sprite(SKImage image)
{
    public SKImage Image { get; } = image;

    /// <summary>How finely the picture is drawn; its size in points is its pixels divided by this.</summary>
    public float PixelsPerPoint { get; init; } = 1;

    /// <summary>In points: the edges that keep their width when the picture is stretched.</summary>
    public Margins Border { get; init; }

    public Vector2 Size => new Vector2(Image.Width, Image.Height) / PixelsPerPoint;

    public bool IsSliced => Border != default;

    /// <summary>The same picture with other stretching edges.</summary>
    public Sprite WithBorder(Margins border) => new(Image) { PixelsPerPoint = PixelsPerPoint, Border = border };
}
