namespace Content.Sound;

/// <summary>A band-pass filter that stays steady while its centre moves.</summary>
sealed class MovingBand(double focus)
{
    double first, second;

    /// <param name="centre">As a share of the sample rate.</param>
    public double Next(double input, double centre)
    {
        var pace = Math.Tan(Math.PI * centre);
        var band = (first + pace * (input - second)) / (1 + pace * (pace + 1 / focus));
        var low = second + pace * band;
        (first, second) = (2 * band - first, 2 * low - second);
        return band / focus;
    }
}
