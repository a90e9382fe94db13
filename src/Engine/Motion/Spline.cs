using System.Numerics;

namespace Engine;

/// <summary>A smooth (Catmull-Rom) curve through points; both ends are extended by mirroring their neighbours.</summary>
public static class Spline
{
    const int SamplesPerPoint = 8;

    /// <summary>The point at a share of the curve, 0 to 1, where each stretch between two points counts the same.</summary>
    public static Vector2 At(ReadOnlySpan<Vector2> points, float share)
    {
        if (points.Length < 2)
            return points[0];
        var at = Math.Clamp(share, 0, 1) * (points.Length - 1);
        var from = Math.Min((int)at, points.Length - 2);
        var t = at - from;
        var (a, b) = (points[from], points[from + 1]);
        var before = from > 0 ? points[from - 1] : 2 * a - b;
        var after = from + 2 < points.Length ? points[from + 2] : 2 * b - a;
        return .5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * t * t + (3 * a - before - 3 * b + after) * t * t * t);
    }

    /// <summary>Fills a list with the curve, in (points + 2) × 8 samples; a single point stays as it is.</summary>
    public static void Smooth(ReadOnlySpan<Vector2> points, List<Vector2> curve)
    {
        curve.Clear();
        var count = points.Length < 2 ? points.Length : (points.Length + 2) * SamplesPerPoint;
        for (var i = 0; i < count; i++)
            curve.Add(At(points, count == 1 ? 0 : i / (count - 1f)));
    }
}
