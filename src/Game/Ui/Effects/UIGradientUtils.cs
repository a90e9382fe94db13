using SkiaSharp;

namespace Game;

/// <summary>Places and colours within a rectangle, for gradients at any angle.</summary>
public static class UIGradientUtils
{
    /// <summary>The corners of a quad in the order of its vertices.</summary>
    public static readonly Vector2[] VerticePositions = [new(0, 1), new(1, 1), new(1, 0), new(0, 0)];

    public static Vector2 RotationDir(float angle) => new(MathF.Cos(angle * MathF.PI / 180), MathF.Sin(angle * MathF.PI / 180));

    public static Vector2 CompensateAspectRatio(Box rect, Vector2 dir) => Vector2.Normalize(dir with { X = dir.X * rect.Height / rect.Width });

    /// <summary>Turns places of the rectangle about its middle. The second coordinate then runs from 0 to 1 across the direction.</summary>
    public static Matrix3x2 LocalPositionMatrix(Box rect, Vector2 dir)
    {
        var size = new Vector2(rect.Width, rect.Height);
        var middle = rect.Min / size + new Vector2(0.5f);
        return new(dir.X / size.X, dir.Y / size.X, -dir.Y / size.Y, dir.X / size.Y,
            0.5f - (middle.X * dir.X - middle.Y * dir.Y), 0.5f - (middle.X * dir.Y + middle.Y * dir.X));
    }

    /// <summary>Between a row of two colours below and one above.</summary>
    public static SKColor Bilerp(SKColor a1, SKColor a2, SKColor b1, SKColor b2, Vector2 t) => a1.Toward(a2, t.X).Toward(b1.Toward(b2, t.X), t.Y);

    public static float InverseLerp(float a, float b, float v) => a == b ? 0 : (v - a) / (b - a);
}
