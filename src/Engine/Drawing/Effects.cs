using SkiaSharp;

namespace Engine;

/// <summary>A soft shadow, this far below what throws it.</summary>
public readonly record struct Shadow(float Down, float Blur, SKColor Color)
{
    /// <summary>How far from its caster it can still be seen.</summary>
    internal float Reach => MathF.Abs(Down) + Blur * 3;
}

/// <summary>A hard lower edge, as of something thick seen from above.</summary>
public readonly record struct Lip(float Height, SKColor Color);

/// <summary>A line around something.</summary>
public readonly record struct Outline(float Width, SKColor Color);
