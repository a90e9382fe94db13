namespace Engine;

/// <summary>
/// Turns loud moments down so that no sample passes the ceiling. It hands out each block after it has seen the next one,
/// which lets it turn down ahead of a peak and without a kink.
/// </summary>
sealed class Limiter(int blockSize)
{
    const float Ceiling = .97f;

    /// <summary>Full volume is back after this many blocks.</summary>
    const float Recovery = 1 / 40f;

    float[] waiting = new float[blockSize];
    float allowed = 1, gain = 1;

    /// <summary>Takes the next block and gives the one before it, which is valid until the next call.</summary>
    public ReadOnlySpan<float> Next(ref float[] block)
    {
        (waiting, block) = (block, waiting);
        var nextAllowed = MathF.Min(1, Ceiling / MathF.Max(1e-6f, Peak(waiting)));
        var end = MathF.Min(MathF.Min(allowed, nextAllowed), gain + Recovery);
        var ramp = (end - gain) / (blockSize / 2);
        for (var i = 0; i < blockSize; i += 2)
        {
            block[i] *= gain;
            block[i + 1] *= gain;
            gain += ramp;
        }
        (gain, allowed) = (end, nextAllowed);
        return block;
    }

    public void Reset()
    {
        Array.Clear(waiting);
        (allowed, gain) = (1, 1);
    }

    static float Peak(ReadOnlySpan<float> block)
    {
        var peak = 0f;
        foreach (var sample in block)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }
}
