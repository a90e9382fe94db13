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

/// <summary>The outline of a figure that fills a rectangle.</summary>
public delegate SKPath Form(SKRect bounds);

/// <summary>What is drawn on a face: a seam, a grain, bulbs. It is recorded once for each size.</summary>
/// <param name="Paint">Told where the face is.</param>
/// <param name="Reach">How far beyond the face it goes.</param>
public readonly record struct Finish(Action<SKCanvas, SKRect> Paint, float Reach = 0);
