using System.Diagnostics;
using varnholt.Autopilot;

namespace Trials;

/// <summary>The program itself on a test device, played through its script.</summary>
public sealed class PlayedGame : IDisposable
{
    /// <summary>The end of what "time" prints: the steps before it are done.</summary>
    const string Mark = "s since start";

    /// <summary>What is always there, and leads elsewhere.</summary>
    internal static readonly string[] Besides = ["Debug", "Menu", "credits", "gems"];

    /// <summary>So many looks in a row may find no known way before another one is tried.</summary>
    internal const int MostIdle = 3;

    /// <summary>On the way to a move.</summary>
    const int MostTaps = 60;

    readonly Process process;
    readonly Task<string> errors;
    Timer? end;
    bool isOver;

    public bool WasKilled { get; private set; }

    /// <param name="options">Further ones of the program.</param>
    public PlayedGame(string program, string data, bool isShown = false, params string[] options)
    {
        string[] place = isShown ? options : ["--headless", .. options];
        process = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", data, "--size", "270x480", "--server", "none", "--test-device", "--script", "-", .. place])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        errors = process.StandardError.ReadToEndAsync();
    }

    /// <summary>What it printed.</summary>
    public string Do(params string[] steps)
    {
        process.StandardInput.Write(string.Join('\n', [.. steps, "time", ""]));
        process.StandardInput.Flush();
        var output = new List<string>();
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.EndsWith(Mark, StringComparison.Ordinal))
                return string.Join('\n', output);
            else
                output.Add(line);
        throw new InvalidOperationException($"The game ended: {errors.Result}");
    }

    /// <summary>A value in the debug panel, by "Page.Name".</summary>
    public string Option(string name) => Options(name)[name];

    /// <summary>All values, or those with this in their name.</summary>
    public Dictionary<string, string> Options(string part = "") =>
        Do($"options {part}").Split('\n').Select(line => line.Split('\t')).Where(parts => parts.Length > 2).ToDictionary(parts => parts[0], parts => parts[2]);

    /// <summary>From the lobby into the level, past notices.</summary>
    public Progress Begin()
    {
        Do("until Play", "wait 1", "dismiss", "tap Play", "until Wheel", "wait 4");
        Dismiss();
        return Look();
    }

    public Progress Look() => Progress.Read(Do(Progress.Steps));

    /// <summary>Goes on from wherever the player is until there is a move to make, and gives its steps.</summary>
    /// <param name="onWay">Told before and after each tap on the way.</param>
    public string[] FindMove(Action<bool>? onWay = null)
    {
        for (var (tap, idle) = (0, 0); tap < MostTaps; tap++)
        {
            if (Do("next") is { Length: > 0 } move)
                return move.Split('\n');
            var places = PlacesIn(Do("list").Split('\n'));
            var way = AutopilotTools.WaysOn.FirstOrDefault(places.ContainsKey);
            idle = way == null ? idle + 1 : 0;
            if (idle > MostIdle && places.Keys.Except(Besides).ToArray() is { Length: > 0 } others)
                way = others[tap % others.Length];
            onWay?.Invoke(true);
            // A touch may come too late. What is collected takes its time to fly, and what a level brings its time to open.
            Do(way != null ? $"touch {places[way]}" : "wait 1", "wait 2");
            onWay?.Invoke(false);
        }
        throw new InvalidOperationException($"There is no way on: {Do("list")}");
    }

    /// <summary>The names of all that can be tapped.</summary>
    internal HashSet<string> Tappable() => [.. Do("list").Split('\n').Select(line => line.Split('\t')[0].Split('/')[^1])];

    /// <summary>The last column of printed tables, by the names in the first one; of equal names the first.</summary>
    internal static Dictionary<string, string> PlacesIn(IEnumerable<string> lines)
    {
        var places = new Dictionary<string, string>();
        foreach (var parts in lines.Select(line => line.Split('\t')).Where(parts => parts.Length > 2))
            places.TryAdd(parts[0].Split('/')[^1], parts[2]);
        return places;
    }

    /// <summary>The end of a level that was interrupted there is no notice.</summary>
    void Dismiss()
    {
        if (!Do("list").Contains("Continue"))
            Do("dismiss");
    }

    public void FindWord()
    {
        if (OpenWord is { } word)
            Do("swipe " + word);
    }

    /// <summary>A full board may still be about to close.</summary>
    string? OpenWord => Option("LevelTools.OpenWords").Split(' ', StringSplitOptions.RemoveEmptyEntries).FirstOrDefault();

    public string Quit()
    {
        process.StandardInput.Write("quit\n");
        process.StandardInput.Close();
        process.WaitForExit();
        return process.ExitCode == 0 ? errors.Result : $"exit code {process.ExitCode}: {errors.Result}";
    }

    public void Kill()
    {
        // The timer may come when all is over.
        lock (process)
        {
            end?.Dispose();
            if (isOver)
                return;
            WasKilled = true;
            process.Kill();
            process.WaitForExit();
        }
    }

    /// <summary>Whatever it is doing then. A later call counts instead of an earlier one.</summary>
    public void KillIn(int milliseconds) => (end ??= new(_ => Kill())).Change(milliseconds, Timeout.Infinite);

    public void Dispose()
    {
        lock (process)
        {
            end?.Dispose();
            if (!process.HasExited)
                Kill();
            isOver = true;
            process.Dispose();
        }
    }
}
