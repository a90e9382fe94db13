using System.Numerics;

namespace Engine;

/// <summary>A way through points, travelled at an even speed.</summary>
public sealed class Route
{
    const int SamplesPerStretch = 10;

    readonly List<Vector2> samples = [];
    readonly List<float> distances = [];

    public Route(ReadOnlySpan<Vector2> points, bool smooth = true)
    {
        if (!smooth || points.Length < 3)
            foreach (var point in points)
                Add(point);
        else
            for (var i = 0; i <= (points.Length - 1) * SamplesPerStretch; i++)
                Add(Spline.At(points, i / (float)((points.Length - 1) * SamplesPerStretch)));
        if (samples.Count == 0)
            throw new ArgumentException("A route needs a point");
    }

    public float Length => distances[^1];

    /// <summary>The point after this share of the way. Beyond both ends the way goes straight on, so that an ease may overshoot.</summary>
    public Vector2 At(float share)
    {
        if (samples.Count == 1)
            return samples[0];
        var wanted = share * Length;
        var found = distances.BinarySearch(wanted);
        var next = Math.Clamp(found < 0 ? ~found : found, 1, samples.Count - 1);
        var part = (wanted - distances[next - 1]) / (distances[next] - distances[next - 1]);
        return samples[next - 1] * (1 - part) + samples[next] * part;
    }

    void Add(Vector2 sample)
    {
        var step = samples.Count == 0 ? 0 : Vector2.Distance(samples[^1], sample);
        if (samples.Count > 0 && step == 0)
            return;
        samples.Add(sample);
        distances.Add(distances.Count == 0 ? 0 : distances[^1] + step);
    }
}
