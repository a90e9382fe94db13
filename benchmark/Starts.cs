using System.Diagnostics;
using System.Globalization;

namespace Benchmark;

/// <summary>From the start of the process to what a script sees, as the player waits for it.</summary>
static class Starts
{
    const int Count = 7;

    /// <summary>A script goes on before the frame is drawn: this is over once there was one.</summary>
    const string FirstPicture = "wait 0.001";

    /// <summary>As ./play builds it.</summary>
    public static readonly string Game = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../Desktop/ready/Desktop.dll"));

    public static IEnumerable<Row> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("benchmark").FullName;
        var bare = Row.Median(Enumerable.Range(0, Count).Select(_ => UntilOutput(Path.Combine(AppContext.BaseDirectory, "Benchmark.dll"), "", "--bare-window")));
        var started = Row.Median(Enumerable.Range(0, Count).Select(_ => UntilOutput(Game, $"{FirstPicture}\ntime\nquit\n", "--data", folder, "--script", "-")));
        var lobby = UntilTapped(folder);
        Run(Game, "until Play\nset Level 300\ntime\nquit\n", "--headless", "--test-device", "--data", folder, "--script", "-");
        var later = UntilTapped(folder);
        var memory = Row.Median(Enumerable.Range(0, Count).Select(_ => MemoryInLobby(folder)));
        Directory.Delete(folder, recursive: true);
        yield return new("A bare SDL window with a Skia picture", bare, "s");
        yield return new("Program start to the first picture", started, "s");
        yield return new("More than the bare window", started - bare, "s", 0.25);
        yield return new("Program start to a lobby that has answered a tap", lobby, "s");
        yield return new("More than the bare window", lobby - bare, "s", 0.4);
        yield return new("The same at level 300, more than the bare window", later - bare, "s", 0.4);
        yield return new("Resident memory in the lobby", memory, "MB", 180);
    }

    static double UntilTapped(string data) =>
        Row.Median(Enumerable.Range(0, Count).Select(_ => UntilOutput(Game, "tap Play\ntime\nquit\n", "--data", data, "--script", "-")));

    static double MemoryInLobby(string data) =>
        double.Parse(Run(Game, "until Play\nwait 3\nmemory\nquit\n", "--data", data, "--script", "-").Output.Split(' ')[0], CultureInfo.InvariantCulture);

    /// <summary>Seconds until the program's first line of output.</summary>
    static double UntilOutput(string program, string input, params string[] arguments) => Run(program, input, arguments).Seconds;

    /// <summary>The program's first line of output, and when it came.</summary>
    static (double Seconds, string Output) Run(string program, string input, params string[] arguments)
    {
        var start = Stopwatch.GetTimestamp();
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        process.StandardInput.Write(input);
        process.StandardInput.Close();
        var output = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{program} showed nothing");
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        process.WaitForExit();
        return (seconds, output);
    }
}
