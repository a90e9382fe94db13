namespace Content.Sound;

/// <summary>Strings: a row of harmonics that depends on where and how softly the string is plucked.</summary>
public sealed record Plucked : Resonant
{
    const int Harmonics = 16;
    const double Reference = 220;

    /// <summary>Seconds until the fundamental of a low note has faded.</summary>
    public double Ring { get; init; } = 3;

    /// <summary>How much faster each higher harmonic fades.</summary>
    public double Dullness { get; init; } = 0.15;

    /// <summary>Where the string is plucked, as a share of its length.</summary>
    public double Place { get; init; } = 0.23;

    /// <summary>How much each octave of harmonics is softer, in dB.</summary>
    public double Slope { get; init; } = 8;

    /// <summary>How far a stiff string pulls its harmonics up.</summary>
    public double Stiffness { get; init; } = 0.00004;

    protected override IEnumerable<Partial> Partials(double frequency)
    {
        var ring = Ring * Math.Pow(Reference / frequency, 0.4);
        for (var number = 1; number <= Harmonics; number++)
        {
            var excitation = Math.Abs(Math.Sin(Math.PI * number * Place)) / Math.Sin(Math.PI * Place);
            yield return new(
                number * Math.Sqrt(1 + Stiffness * number * number),
                Decibels.FromGain(excitation) - Slope * Math.Log2(number),
                ring / (1 + Dullness * (number - 1)));
        }
    }
}
