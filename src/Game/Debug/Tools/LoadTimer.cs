using System.Diagnostics;

namespace Game;

/// <summary>How long it took to make what takes long, for the debug panel.</summary>
public static class LoadTimer
{
    static readonly Dictionary<string, long> timers = [];
    static readonly List<string> loadTimes = [];

    /// <summary>One that runs already goes on.</summary>
    public static void StartTimer(string title) => timers.TryAdd(title, Stopwatch.GetTimestamp());

    public static void StopTimer(string title)
    {
        if (timers.Remove(title, out var started))
            loadTimes.Add($"{title}, {Stopwatch.GetElapsedTime(started).TotalMilliseconds:0.0000}ms");
    }

    public static string GetLoadTimeInfo() => string.Concat(loadTimes.Select(time => time + "\n"));
}
