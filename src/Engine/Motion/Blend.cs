/*
 * Chooses the mixing function once for each T and keeps it in a static field.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The values between two others, for each type that can be tweened.</summary>
static class Blend<T>
{
    /// <summary>
    /// An unsupported type fails on first use, wrapped in a TypeInitializationException; reference
    /// types do too, as their default is null.
    /// </summary>
    public static readonly Func<T, T, float, T> Mix = Find() as Func<T, T, float, T>
        ?? throw new NotSupportedException($"{typeof(T).Name} can't be tweened");

    /// <summary>
    /// Math.Round takes halves to the even number: int 0 to 5 at 0.5 gives 2.
    /// </summary>
    static Delegate? Find() => default(T) switch
    {
        float => (float a, float b, float t) => a * (1 - t) + b * t,
        double => (double a, double b, float t) => a * (1 - t) + b * t,
        decimal => (decimal a, decimal b, float t) => t == 1 ? b : a + (b - a) * (decimal)t,
        int => (int a, int b, float t) => (int)Math.Round(a * (1.0 - t) + b * (double)t),
        Vector2 => (Vector2 a, Vector2 b, float t) => a * (1 - t) + b * t,
        SKColor => (SKColor a, SKColor b, float t) => new SKColor(Mix8(a.Red, b.Red, t), Mix8(a.Green, b.Green, t), Mix8(a.Blue, b.Blue, t), Mix8(a.Alpha, b.Alpha, t)),
        _ => null,
    };

    /// <summary>
    /// An ease may overshoot: 200 to 250 at 1.2 makes 260, held at 255 to fit the byte.
    /// </summary>
    static byte Mix8(byte a, byte b, float t) => (byte)Math.Clamp(MathF.Round(a + (b - a) * t), 0, 255);
}
