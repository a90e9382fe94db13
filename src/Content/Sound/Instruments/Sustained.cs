namespace Content.Sound;

/// <summary>Pads, organs and pipes: several slightly detuned players who hold a note as long as it is written.</summary>
public sealed record Sustained : Instrument
{
    const int CycleLength = 2048, Step = 32;
    const double Width = 0.7, VibratoOnset = 0.6;

    public double Release { get; init; } = 0.3;
    public int Players { get; init; } = 3;

    /// <summary>Between the lowest and the highest player, in cents.</summary>
    public double Detune { get; init; } = 10;
    public int Harmonics { get; init; } = 6;

    /// <summary>How much each octave of harmonics is softer, in dB.</summary>
    public double Slope { get; init; } = 10;
    public double Cutoff { get; init; } = 2000;

    /// <summary>Depth in cents and speed in Hz of a slow wavering.</summary>
    public double Vibrato { get; init; } = 3;
    public double VibratoSpeed { get; init; } = 4.5;

    public override Clip Play(Tone tone, int rate, Random random)
    {
        var clip = new Clip(rate, (int)((tone.Held + Release) * rate));
        var cycle = Cycle(tone.Frequency, rate, random);
        for (var player = 0; player < Players; player++)
        {
            var place = Players == 1 ? 0 : 2.0 * player / (Players - 1) - 1;
            AddPlayer(clip, cycle, tone.Frequency, place, random);
        }
        clip.Shape(time => Rise(time, Attack) * Rise(clip.Seconds - time, Release));
        clip.Scale(Decibels.ToGain(tone.Dynamic) / Players);
        return clip;
    }

    /// <summary>One cycle of the wave that all players share, and its first sample again.</summary>
    float[] Cycle(double frequency, int rate, Random random)
    {
        var cycle = new float[CycleLength + 1];
        for (var number = 1; number <= Harmonics && number * frequency < rate / 2.2; number++)
        {
            var level = -Slope * Math.Log2(number) - 10 * Math.Log10(1 + Math.Pow(number * frequency / Cutoff, 4));
            var (gain, phase) = (Decibels.ToGain(level), random.NextDouble());
            for (var i = 0; i < cycle.Length; i++)
                cycle[i] += (float)(gain * Math.Sin(2 * Math.PI * (phase + (double)number * i / CycleLength)));
        }
        return cycle;
    }

    /// <param name="place">The player's seat and tuning between -1 and 1.</param>
    void AddPlayer(Clip clip, float[] cycle, double frequency, double place, Random random)
    {
        var (left, right) = ((float)Math.Min(1, 1 - place * Width), (float)Math.Min(1, 1 + place * Width));
        var (position, wavering) = (random.NextDouble() * CycleLength, random.NextDouble() * 2 * Math.PI);
        var pace = 0.0;
        for (var i = 0; i < clip.Length; i++)
        {
            if (i % Step == 0)
                pace = frequency * CycleLength / clip.Rate * Math.Pow(2, Cents((double)i / clip.Rate) / 1200);
            var index = (int)position;
            var sample = cycle[index] + (cycle[index + 1] - cycle[index]) * (float)(position - index);
            clip.Left[i] += left * sample;
            clip.Right[i] += right * sample;
            position = (position + pace) % CycleLength;
        }

        double Cents(double time) =>
            place * Detune / 2 + Vibrato * Rise(time, VibratoOnset) * Math.Sin(wavering + 2 * Math.PI * VibratoSpeed * time);
    }
}
