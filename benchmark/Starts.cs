using System.Diagnostics;
using System.Globalization;
using Game;

namespace Benchmark;

/// <summary>From the start of the process to what a script sees, as the player waits for it.</summary>
static class Starts
{
    const int Count = 7;

    /// <summary>As ./play builds it.</summary>
    public static readonly string Game = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../Desktop/ready/Desktop.dll"));

    public static IEnumerable<Row> Measure()
    {
        using DataFolder fresh = new(), later = new();
        Run(Game, "until Play\nset Level 300\ntime\nquit\n", "--headless", "--test-device", "--data", later.Path, "--script", "-");
        // In turn, so that whatever else the computer does weighs on all alike.
        var times = Enumerable.Range(0, Count).Select(_ => (
            Bare: BareWindow(),
            Picture: UntilOutput(Game, "wait 0.001\ntime\nquit\n", "--data", fresh.Path, "--script", "-"),
            Lobby: UntilOutput(Game, "tap Play\ntime\nquit\n", "--data", fresh.Path, "--script", "-"),
            // There, the day's popups may come before the tap.
            LaterLobby: UntilOutput(Game, "until Play\ntime\nquit\n", "--data", later.Path, "--script", "-"))).ToList();
        var memory = Row.Median(Enumerable.Range(0, Count).Select(_ => MemoryInLobby(later.Path)));
        var bare = Row.Median(times.Select(time => time.Bare));
        var picture = Row.Median(times.Select(time => time.Picture));
        var lobby = Row.Median(times.Select(time => time.Lobby));
        yield return new("A bare SDL window with a Skia picture", bare, "s");
        yield return new("Program start to the first picture", picture, "s");
        yield return new("More than the bare window", picture - bare, "s", 0.25);
        yield return new("Program start to a lobby that has answered a tap", lobby, "s");
        yield return new("More than the bare window", lobby - bare, "s", 0.4);
        yield return new("A lobby at level 300, more than the bare window", Row.Median(times.Select(time => time.LaterLobby)) - bare, "s", 0.4);
        yield return new("Resident memory in the lobby", memory, "MB", 180);
    }

    /// <summary>What each title adds to a bare window, in time and in memory.</summary>
    public static IEnumerable<Row> Measure(IEnumerable<FamilyTitle> titles)
    {
        foreach (var title in titles)
        {
            using var data = new DataFolder();
            string[] options = ["--title", title.Shown, "--data", data.Path];
            // Whatever else the machine does only adds to a start: the quickest tell most.
            var times = Enumerable.Range(0, Count).Select(_ => (Lobby: UntilOutput(Game, "until Play\ntime\nquit\n", [.. options, "--script", "-"]), Bare: BareWindow())).ToList();
            yield return new($"{title.Shown}: a lobby, more than the bare window", times.Min(time => time.Lobby) - times.Min(time => time.Bare), "s", 0.4);
            yield return new($"{title.Shown}: resident memory in the lobby", MemoryInLobby(data.Path, options[..2]), "MB", 200);
        }
    }

    static double BareWindow() => UntilOutput(Path.Combine(AppContext.BaseDirectory, "Benchmark.dll"), "", "--bare-window");

    static double MemoryInLobby(string data, params string[] options) =>
        double.Parse(Run(Game, "until Play\nwait 3\nmemory\nquit\n", [.. options, "--data", data, "--script", "-"]).Output.Split(' ')[0], CultureInfo.InvariantCulture);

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
