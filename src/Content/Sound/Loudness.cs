/*
 * Turns a clip into the filtered power of overlapping windows, from which one measure takes the
 * strongest and the other a gated average. Averages are taken over power, not over decibels, so
 * Level comes after them.
 */
namespace Content.Sound;

/// <summary>Perceived loudness in LUFS, measured as broadcasters do (ITU-R BS.1770).</summary>
static class Loudness
{
    const double Window = 0.4, Hop = 0.1;

    /// <summary>The loudest moment: what counts for a short effect.</summary>
    public static double Peak(Clip clip) => Level(Windows(clip).Max());

    /// <summary>The loudness of the whole, leaving out its pauses.</summary>
    public static double Whole(Clip clip)
    {
        var windows = Windows(clip).Where(power => Level(power) > -70).ToList();
        if (windows.Count == 0)
            return Level(0);
        // The second gate lies 10 dB under the average of what passed the first: if that average
        // is -20, windows at -30 or below drop out.
        var gate = Level(windows.Average()) - 10;
        return Level(windows.Where(power => Level(power) > gate).Average());
    }

    /// <summary>
    /// The floor keeps the logarithm finite: silence gives about -120.7.
    /// </summary>
    static double Level(double power) => 10 * Math.Log10(Math.Max(power, 1e-12)) - 0.691;

    static List<double> Windows(Clip clip)
    {
        var hop = (int)(Hop * clip.Rate);
        var hops = new double[(clip.Length + hop - 1) / hop];
        foreach (var channel in clip.Channels)
        {
            var shelf = Biquad.HighShelf(clip.Rate, 1681.97, 0.7072, 4);
            var highPass = Biquad.HighPass(clip.Rate, 38.135, 0.5003);
            for (var index = 0; index < hops.Length; index++)
                foreach (var sample in channel.AsSpan(index * hop, Math.Min(hop, channel.Length - index * hop)))
                {
                    var weighted = highPass.Next(shelf.Next(sample));
                    hops[index] += weighted * weighted / hop;
                }
        }

        var count = (int)Math.Round(Window / Hop);
        // A clip shorter than four hops still gives one window, and its sum is still divided by
        // four: a single hop of 0.1 s reads 6 dB lower than the same sound filling the window.
        return [.. Enumerable.Range(0, Math.Max(1, hops.Length - count + 1)).Select(start => hops.Skip(start).Take(count).Sum() / count)];
    }
}
