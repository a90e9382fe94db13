using System.Diagnostics;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Keeps frames to 60 a second, asleep in between.</summary>
sealed class Pacer
{
    const double Period = 1 / 60.0;

    readonly Stopwatch watch = Stopwatch.StartNew();
    double due, last, unspent;

    /// <summary>Time to spare when the display itself holds each frame back until its next refresh.</summary>
    public double Slack { get; set; }

    /// <summary>Sleeps until the next frame is due and gives the seconds it stands for.</summary>
    public double Wait()
    {
        var now = watch.Elapsed.TotalSeconds;
        if (due - Slack > now)
            SDL_DelayNS((ulong)((due - Slack - now) * 1e9));
        now = watch.Elapsed.TotalSeconds;
        due = Math.Max(due, now - Period) + Period;

        // The display shows frames evenly, whatever the moment at which each was begun: small differences are carried over, not shown.
        unspent += now - last;
        last = now;
        var frames = Math.Max(1, Math.Round(unspent / Period));
        var seconds = Math.Abs(unspent - frames * Period) < Period / 3 ? frames * Period : unspent;
        unspent -= seconds;
        return seconds;
    }
}
