namespace Content.Sound;

/// <summary>Stereo samples at one rate, with 1 as full scale.</summary>
public sealed class Clip(int rate, int length)
{
    public int Rate => rate;
    public int Length => length;
    public double Seconds => (double)length / rate;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];

    public IEnumerable<float[]> Channels => [Left, Right];

    /// <summary>Mixes another clip in. What reaches beyond the end is lost, or with <paramref name="wrap"/> goes on at the start.</summary>
    public void Add(Clip other, int at = 0, double gain = 1, double pan = 0, bool wrap = false)
    {
        Add(other.Left, Left, at, gain * Math.Min(1, 1 - pan), wrap);
        Add(other.Right, Right, at, gain * Math.Min(1, 1 + pan), wrap);
    }

    static void Add(float[] source, float[] target, int at, double gain, bool wrap)
    {
        var factor = (float)gain;
        for (int from = 0, to = at; from < source.Length; from++, to++)
        {
            if (to >= target.Length)
            {
                if (!wrap)
                    return;
                to -= target.Length;
            }
            target[to] += source[from] * factor;
        }
    }

    public void Scale(double gain)
    {
        foreach (var channel in Channels)
            for (var i = 0; i < length; i++)
                channel[i] *= (float)gain;
    }

    /// <summary>Multiplies both channels by a value that depends on the time in seconds.</summary>
    public void Shape(Func<double, double> level)
    {
        for (var i = 0; i < length; i++)
        {
            var factor = (float)level((double)i / rate);
            Left[i] *= factor;
            Right[i] *= factor;
        }
    }

    public Clip Slice(int start, int count)
    {
        var slice = new Clip(rate, count);
        Left.AsSpan(start, count).CopyTo(slice.Left);
        Right.AsSpan(start, count).CopyTo(slice.Right);
        return slice;
    }
}
