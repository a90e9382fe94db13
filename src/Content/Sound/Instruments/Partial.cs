namespace Content.Sound;

/// <summary>One sine of a sound: its frequency relative to the note, its level in dB, and the seconds it takes to fade by 60 dB.</summary>
public sealed record Partial(double Ratio, double Level, double Ring)
{
    /// <summary>Samples between two updates of the frequency.</summary>
    const int Step = 32;
    const double HighestShare = 0.45, Inaudible = -90;

    /// <summary>Adds the partial to a channel. <paramref name="frequency"/> tells the note's frequency at a time in seconds.</summary>
    public void Render(float[] channel, int rate, Func<double, double> frequency)
    {
        if (frequency(0) * Ratio > rate * HighestShare)
            return;

        var (real, imaginary) = (Decibels.ToGain(Level), 0.0);
        var fading = Math.Pow(10, -3 / (Ring * rate));
        var end = (int)Math.Min(channel.Length, (Level - Inaudible) / 60 * Ring * rate);
        for (var start = 0; start < end; start += Step)
        {
            var (turnSin, turnCos) = Math.SinCos(2 * Math.PI * Ratio * frequency((double)start / rate) / rate);
            var (a, b) = (turnCos * fading, turnSin * fading);
            foreach (ref var sample in channel.AsSpan(start, Math.Min(Step, end - start)))
            {
                sample += (float)imaginary;
                (real, imaginary) = (real * a - imaginary * b, real * b + imaginary * a);
            }
        }
    }
}
