using Content.Sound;

namespace Content.Tests.Sound;

static class Wave
{
    public const int Rate = 24000;

    /// <summary>A second of the same wave in both channels. The function gets the time in seconds.</summary>
    public static Clip Second(Func<double, double> value)
    {
        var clip = new Clip(Rate, Rate);
        foreach (var channel in clip.Channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] = (float)value((double)i / Rate);
        return clip;
    }

    public static double Sine(double time, double frequency = 1000) => Math.Sin(2 * Math.PI * frequency * time);
}
