using System.Text.Json;

namespace Server;

/// <summary>
/// The live events. Each kind comes every week on its own days, so that something always goes on without anyone tending it; all of it follows from the
/// date, and nothing is stored.
/// </summary>
public sealed class Events : Subject
{
    /// <param name="Start">The weekday on which it begins.</param>
    /// <param name="Data">Its settings, which take turns week by week.</param>
    sealed record Kind(string Type, DayOfWeek Start, int Days, JsonElement[] Data);

    const int KindsAtMost = 100;

    /// <summary>After its end a won prize can still be collected.</summary>
    static readonly TimeSpan grace = TimeSpan.FromDays(1), hour = TimeSpan.FromHours(10), week = TimeSpan.FromDays(7);

    /// <summary>A Sunday.</summary>
    static readonly DateTimeOffset firstWeek = new(2023, 1, 1, 0, 0, 0, TimeSpan.Zero);

    readonly List<Kind> kinds = Rules.Read<List<Kind>>("Events/schedule.json");

    public override void Map(Routes routes) => routes.Get("/api/game_events", call => new()
    {
        ["srv_time"] = call.Now.ToUnixTimeSeconds(),
        ["game_events"] = kinds.Select((kind, index) => Describe(kind, index, call.Now)).OfType<object>().ToArray(),
    });

    /// <summary>Null between two runs. A run keeps its id and timestamp as long as it lasts.</summary>
    static object? Describe(Kind kind, int index, DateTimeOffset now)
    {
        var first = firstWeek.AddDays((int)kind.Start) + hour;
        var run = (int)Math.Floor((now - first) / week);
        var (start, end) = (first + run * week, first + run * week + TimeSpan.FromDays(kind.Days));
        if (run < 0 || now >= end + grace)
            return null;
        return new
        {
            id = run * KindsAtMost + index,
            timestamp = start.ToUnixTimeSeconds(),
            start = Seconds(start),
            end = Seconds(end),
            expire = Seconds(end + grace),
            type = kind.Type,
            name = kind.Type,
            enable = true,
            in_expire_interval = now >= end,
            data = JsonSerializer.Serialize(new { economy = kind.Data[run % kind.Data.Length] }),
        };

        long Seconds(DateTimeOffset time) => time.ToUnixTimeSeconds() - now.ToUnixTimeSeconds();
    }
}
