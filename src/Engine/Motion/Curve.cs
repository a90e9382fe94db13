namespace Engine;

public readonly record struct KeyPoint(float Time, float Value);

/// <summary>A number that changes over time, through key points in order of time. Before the first and after the last it stands still.</summary>
public sealed class Curve
{
    readonly KeyPoint[] keys;
    readonly float[] slopes;

    /// <param name="smooth">Rounds the corners without ever swinging beyond the key points.</param>
    public Curve(IEnumerable<KeyPoint> keys, bool smooth = true)
    {
        this.keys = keys.ToArray();
        if (this.keys.Length == 0)
            throw new ArgumentException("A curve needs a key point");
        (IsSmooth, Highest) = (smooth, this.keys.Max(key => key.Value));
        slopes = smooth ? [.. this.keys.Select((_, i) => SlopeAt(i))] : [];
    }

    public static readonly Curve One = new([new(0, 1)]);

    public IReadOnlyList<KeyPoint> Keys => keys;
    public bool IsSmooth { get; }
    public float Highest { get; }

    public static Curve Smooth(params (float Time, float Value)[] keys) => new(keys.Select(key => new KeyPoint(key.Time, key.Value)));
    public static Curve Straight(params (float Time, float Value)[] keys) => new(keys.Select(key => new KeyPoint(key.Time, key.Value)), smooth: false);

    public float At(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Length)
            return keys[^1].Value;

        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        if (!IsSmooth)
            return from.Value + (to.Value - from.Value) * t;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from.Value + (3 * t2 - 2 * t3) * to.Value
            + ((t3 - 2 * t2 + t) * slopes[next - 1] + (t3 - t2) * slopes[next]) * length;
    }

    /// <summary>Flat at peaks, valleys and ends; in between the harmonic mean of both sides, which keeps the curve from overshooting.</summary>
    float SlopeAt(int i)
    {
        if (i == 0 || i == keys.Length - 1)
            return 0;
        var (before, after) = (Rise(i - 1), Rise(i));
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    float Rise(int i) => (keys[i + 1].Value - keys[i].Value) / MathF.Max(keys[i + 1].Time - keys[i].Time, 1e-6f);
}
