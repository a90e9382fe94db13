using System.Diagnostics;

namespace Benchmark;

/// <summary>From the start of the process to what a script sees, as the player waits for it.</summary>
static class Starts
{
    const int Count = 7;

    public static IEnumerable<Row> Measure()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
        {
            Console.WriteLine("(no display: the times to the first frame are left out)");
            yield break;
        }
        var folder = Directory.CreateTempSubdirectory("benchmark").FullName;
        var bare = Row.Median(Enumerable.Range(0, Count).Select(_ => UntilOutput("Benchmark.dll", "", "--bare-window")));
        var game = Row.Median(Enumerable.Range(0, Count).Select(_ => UntilOutput("Desktop.dll", "wait 0\ntime\nquit\n", "--data", folder, "--script", "-")));
        Directory.Delete(folder, recursive: true);
        yield return new("A bare SDL window with a Skia picture", bare, "s");
        yield return new("Program start to first frame", game, "s");
        yield return new("More than the bare window", game - bare, "s", 0.7);
    }

    /// <summary>Seconds until the program's first line of output.</summary>
    static double UntilOutput(string program, string input, params string[] arguments)
    {
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        process.StandardInput.Write(input);
        process.StandardInput.Close();
        if (process.StandardOutput.ReadLine() == null)
            throw new InvalidOperationException($"{program} showed nothing");
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        process.WaitForExit();
        return seconds;
    }
}
