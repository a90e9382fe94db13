namespace Content.Sound;

/// <summary>A body that is set sounding once and then rings until it has faded.</summary>
public abstract record Resonant : Instrument
{
    const double Faded = -72, LastFade = 0.02;

    /// <summary>Partials above this frequency are softened.</summary>
    public double Cutoff { get; init; } = 4000;

    /// <summary>Seconds in which a note dies once it is let go; without it notes ring on.</summary>
    public double? Damper { get; init; }

    /// <summary>How far apart the two channels are tuned, in cents.</summary>
    public double Spread { get; init; } = 2;

    /// <summary>Semitones by which the note starts away from its pitch, and the seconds in which it comes near.</summary>
    public double Bend { get; init; }
    public double BendTime { get; init; } = 0.02;

    /// <summary>The finger, mallet or pick that meets the body.</summary>
    public Air? Touch { get; init; }
    public double TouchLevel { get; init; } = -24;

    protected abstract IEnumerable<Partial> Partials(double frequency);

    public override Clip Play(Tone tone, int rate, Random random)
    {
        var partials = Partials(tone.Frequency).Select(partial => partial with { Level = partial.Level + Softening(partial, tone) })
            .Where(partial => partial.Level > Faded).ToList();
        var seconds = partials.Max(partial => partial.Ring * (partial.Level - Faded) / 60);
        if (Damper is { } damper)
            seconds = Math.Min(seconds, tone.Held + damper);

        var clip = new Clip(rate, (int)((seconds + LastFade) * rate));
        foreach (var (channel, cents) in new[] { (clip.Left, -Spread / 2), (clip.Right, Spread / 2) })
            foreach (var partial in partials)
                partial.Render(channel, rate, time => tone.Frequency * Math.Pow(2, (cents / 100 + Bend * Math.Exp(-time / BendTime)) / 12));

        if (Touch is not null)
            clip.Add(Touch.Play(tone with { Dynamic = 0 }, rate, random), gain: Decibels.ToGain(TouchLevel));
        clip.Shape(time => Rise(time, Attack) * Rise(clip.Seconds - time, LastFade) * Release(time - tone.Held));
        clip.Scale(Decibels.ToGain(tone.Dynamic));
        return clip;
    }

    double Release(double time) => Damper is { } damper && time > 0 ? Math.Pow(10, -3 * time / damper) : 1;

    /// <summary>High partials are softer, less so in loud notes.</summary>
    double Softening(Partial partial, Tone tone) =>
        tone.Dynamic * 0.3 * Math.Log2(Math.Max(1, partial.Ratio)) - 10 * Math.Log10(1 + Math.Pow(tone.Frequency * partial.Ratio / Cutoff, 4));
}
