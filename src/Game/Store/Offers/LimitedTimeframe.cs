using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>A period of a sale, in the player's local time.</summary>
public sealed record LimitedTimeframe(DateTime Start, int Days)
{
    public DateTime End => Start.AddDays(Days);

    /// <summary>The name under which purchases are counted.</summary>
    public string Key => $"{Start.Month}/{Start.Day}/{Start.Year}-{Days}d";

    public bool Contains(DateTime time) => time > Start && time <= End;

    /// <summary>Null for an entry of the schedule that makes no sense.</summary>
    public static LimitedTimeframe? Read(object? entry)
    {
        const int longest = 3660;
        if (entry is IDictionary given && DateTime.TryParse(LooseValue.TextOf(given["d"]), CultureInfo.InvariantCulture, out var start)
            && LooseValue.TryRead<int>(given["du"], out var days) && days is > 0 and < longest && start.Year < DateTime.MaxValue.Year - longest)
            return new(start, days);
        Log.Warning($"The schedule of bundles has an entry that can't be read: {Json.Write(entry)}");
        return null;
    }
}
