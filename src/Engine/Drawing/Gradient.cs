/*
 * Holds colours as a value that can be compared, tinted and turned into a vertical shader; a tint
 * gives a new gradient and leaves this one's array as it was.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Colours from top to bottom, evenly spread; a single colour is one too.</summary>
public sealed class Gradient(params SKColor[] colors) : IEquatable<Gradient>
{
    public IReadOnlyList<SKColor> Colors => colors;

    public bool IsSolid => colors.Length == 1;

    public static implicit operator Gradient(SKColor color) => new(color);

    internal Gradient Times(SKColor tint) => tint == SKColors.White ? this : new([.. colors.Select(color => color.Times(tint))]);

    internal SKShader ToShader(float top, float bottom, SKShaderTileMode beyond = SKShaderTileMode.Clamp) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, beyond);

    /// <summary>
    /// Colors hands out the array itself, so the cast back to an array holds and the entries are
    /// compared in order.
    /// </summary>
    public bool Equals(Gradient? other) => other != null && colors.AsSpan().SequenceEqual(other.Colors as SKColor[]);
    public override bool Equals(object? other) => Equals(other as Gradient);
    /// <summary>
    /// Gradients that differ only between their ends share a hash; Equals tells them apart.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(colors.Length, colors[0], colors[^1]);
}
