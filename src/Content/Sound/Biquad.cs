/*
 * Filters a signal sample by sample. HighPass and HighShelf work out the coefficients and Next
 * applies them, carrying two values from one call to the next, so each channel needs its own
 * instance and its samples in order.
 */
namespace Content.Sound;

/// <summary>A second-order filter.</summary>
sealed class Biquad(double b0, double b1, double b2, double a0, double a1, double a2)
{
    double first, second;

    public double Next(double input)
    {
        // Dividing by a0 here spares the factories from scaling their coefficients.
        var output = (b0 * input + first) / a0;
        // Must come before the next line, as it needs the old value of second.
        first = b1 * input - a1 * output + second;
        second = b2 * input - a2 * output;
        return output;
    }

    /// <summary>
    /// The three input coefficients add up to zero, so a constant offset dies away.
    /// </summary>
    public static Biquad HighPass(double rate, double frequency, double q)
    {
        var (cos, alpha) = Angle(rate, frequency, q);
        return new((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad HighShelf(double rate, double frequency, double q, double gain)
    {
        var (cos, alpha) = Angle(rate, frequency, q);
        // Half the gain, because the shelf's top comes out at a * a while the lowest frequencies
        // stay at 1.
        var a = Decibels.ToGain(gain / 2);
        var slope = 2 * Math.Sqrt(a) * alpha;
        return new(
            a * (a + 1 + (a - 1) * cos + slope), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - slope),
            a + 1 - (a - 1) * cos + slope, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - slope);
    }

    static (double Cos, double Alpha) Angle(double rate, double frequency, double q)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * frequency / rate);
        return (cos, sin / (2 * q));
    }
}
