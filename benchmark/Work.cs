using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Benchmark;

/// <summary>What a piece of work costs: the thread's own time on a processor, whatever else the machine does meanwhile.</summary>
static partial class Work
{
    /// <summary>The system's number for that time; 0 where it has none.</summary>
    static readonly int clock = OperatingSystem.IsLinux() ? 3 : OperatingSystem.IsMacOS() ? 16 : 0;

    /// <summary>In milliseconds.</summary>
    public static double Time(Action action)
    {
        var start = Now();
        action();
        return Now() - start;
    }

    static double Now()
    {
        if (clock == 0 || Read(clock, out var time) != 0)
            return Stopwatch.GetElapsedTime(0).TotalMilliseconds;
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Reading time);

    struct Reading
    {
        public nint Seconds, Nanoseconds;
    }
}
