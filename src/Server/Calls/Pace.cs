using System.Diagnostics;

namespace Server;

/// <summary>How fast somebody can do something: so often at once, and then so often a second. Real time counts, whatever the server's clock says.</summary>
sealed class Pace(int atOnce, double perSecond)
{
    const int MostKnown = 20_000;

    static readonly TimeSpan betweenSweeps = TimeSpan.FromSeconds(1);

    readonly Dictionary<string, (double Left, long At)> known = [];
    long swept;

    /// <summary>False for who must wait.</summary>
    public bool Allows(string who)
    {
        if (known.Count > MostKnown && Stopwatch.GetElapsedTime(swept) > betweenSweeps)
        {
            foreach (var rested in known.Where(one => Left(one.Value) >= atOnce).Select(one => one.Key).ToList())
                known.Remove(rested);
            swept = Stopwatch.GetTimestamp();
        }
        var left = known.TryGetValue(who, out var before) ? Left(before) : atOnce;
        if (left < 1)
            return false;
        known[who] = (left - 1, Stopwatch.GetTimestamp());
        return true;
    }

    double Left((double Left, long At) before) => Math.Min(atOnce, before.Left + Stopwatch.GetElapsedTime(before.At).TotalSeconds * perSecond);
}
