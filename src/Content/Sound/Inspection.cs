/*
 * Measures each channel of a clip against fixed limits and yields a message for each one it
 * breaks, so both channels may report the same fault. The clip must hold samples, since the peak
 * of an empty channel throws.
 */
namespace Content.Sound;

/// <summary>Finds what would be heard as a fault.</summary>
static class Inspection
{
    const double Loudest = 0.7, Quietest = 0.003, LargestOffset = 0.002, LargestEdge = 0.002, Nearby = 0.05;

    public static IEnumerable<string> Faults(Clip clip, bool loop)
    {
        foreach (var channel in clip.Channels)
        {
            var peak = channel.Max(Math.Abs);
            if (channel.Any(float.IsNaN))
                yield return "it holds values that are no numbers";
            if (peak > Loudest)
                yield return $"it reaches {peak:0.00} of full scale";
            if (peak < Quietest)
                yield return "it is silent";
            if (Math.Abs(channel.Average()) > LargestOffset)
                yield return $"its middle lies at {channel.Average():0.0000} instead of zero";
            if (!loop && Math.Max(Math.Abs(channel[0]), Math.Abs(channel[^1])) > LargestEdge)
                yield return "it doesn't start and end at zero";
            // The jump at the seam is judged by the steps nearby, as lively sound has large ones
            // anyway: if the largest is 0.02, up to 0.03 passes.
            if (loop && Math.Abs(channel[0] - channel[^1]) > 1.5 * LargestStepAroundSeam(channel, (int)(Nearby * clip.Rate)))
                yield return "its end doesn't join its start";
        }
    }

    /// <summary>
    /// Pairs neighbouring samples in the last and first stretch, leaving out the seam itself. The
    /// channel must be at least reach samples long.
    /// </summary>
    static float LargestStepAroundSeam(float[] channel, int reach) =>
        channel[^reach..].Zip(channel[^(reach - 1)..]).Concat(channel[..reach].Zip(channel[1..reach])).Max(pair => Math.Abs(pair.First - pair.Second));
}
