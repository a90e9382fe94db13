namespace Content.Sound;

/// <summary>Breath, brushes and whooshes: noise in a band that moves through the given frequencies.</summary>
public sealed record Air : Instrument
{
    /// <summary>The centres of the band in Hz, passed at an even pace.</summary>
    public double[] Band { get; init; } = [1000];

    /// <summary>How narrow the band is: its centre divided by its width.</summary>
    public double Focus { get; init; } = 1;
    public double Fade { get; init; } = 0.1;

    /// <summary>Where it starts and where it ends between left (-1) and right (1).</summary>
    public double[] Travel { get; init; } = [0, 0];

    public override Clip Play(Tone tone, int rate, Random random)
    {
        var clip = new Clip(rate, (int)((Attack + Fade) * rate));
        foreach (var channel in clip.Channels)
            Blow(channel, rate, random);

        for (var i = 0; i < clip.Length; i++)
        {
            var time = (double)i / rate;
            var level = Decibels.ToGain(tone.Dynamic) * Rise(time, Attack) * Math.Pow(Rise(clip.Seconds - time, Fade), 2);
            var place = Travel[0] + (Travel[1] - Travel[0]) * i / clip.Length;
            clip.Left[i] *= (float)(level * Math.Min(1, 1 - place));
            clip.Right[i] *= (float)(level * Math.Min(1, 1 + place));
        }
        return clip;
    }

    void Blow(float[] channel, int rate, Random random)
    {
        var (wide, narrow) = (new MovingBand(Focus), new MovingBand(Focus));
        for (var i = 0; i < channel.Length; i++)
        {
            var centre = Math.Min(Centre((double)i / channel.Length) / rate, 0.45);
            channel[i] = (float)narrow.Next(wide.Next(random.NextDouble() * 2 - 1, centre), centre);
        }
    }

    double Centre(double progress)
    {
        var place = progress * (Band.Length - 1);
        var index = Math.Min((int)place, Band.Length - 1);
        var next = Math.Min(index + 1, Band.Length - 1);
        return Band[index] * Math.Pow(Band[next] / Band[index], place - index);
    }
}
