using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Benchmark;

/// <summary>How long the thread has worked. What others do on a busy computer meanwhile doesn't count, where the system tells it apart.</summary>
static partial class ThreadTime
{
    const int OfThread = 3;

    [StructLayout(LayoutKind.Sequential)]
    struct Time
    {
        public nint Seconds, Nanoseconds;
    }

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            _ = Read(OfThread, out var time);
            return time.Seconds * 1000.0 + time.Nanoseconds / 1e6;
        }
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int Read(int clock, out Time time);
}
