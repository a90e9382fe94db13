using System.Diagnostics;
using System.Globalization;
using varnholt.Autopilot;

namespace Desktop;

/// <summary>
/// Has the game play itself for hours: visit after visit, each in a process of its own, with hours or a night between them. Without a folder for the
/// state it plays with a new one, never with the player's.
/// </summary>
sealed class AutomaticPlay(Options options, string title)
{
    const double ShortestVisit = 180, LongestVisit = 1500;

    readonly string data = options.Data == Options.PlayersData ? Directory.CreateTempSubdirectory("autopilot").FullName : options.Data;
    readonly Random random = new(1);

    public static string FolderIn(string stateFolder) => Directory.CreateDirectory(Path.Combine(stateFolder, "autopilot")).FullName;

    public int Run(double hours)
    {
        var folder = FolderIn(Path.Combine(data, title));
        var memory = AutopilotMemory.Read(folder);
        for (var end = memory.SecondsPlayed + hours * 3600; memory.SecondsPlayed < end;)
        {
            var begins = memory.Visits == 0 ? DateTimeOffset.UtcNow : memory.LeftAt + Away();
            var seconds = Math.Clamp(end - memory.SecondsPlayed, ShortestVisit, ShortestVisit + random.NextDouble() * (LongestVisit - ShortestVisit));
            var status = Play(seconds, begins, Path.Combine(folder, "output.txt"));
            var before = memory;
            memory = AutopilotMemory.Read(folder);
            if (memory.Visits == before.Visits)
            {
                Console.Error.WriteLine($"A visit ended with {status}; its last words are in {folder}/output.txt");
                return 1;
            }
            Console.WriteLine($"{begins:yyyy-MM-dd HH:mm}: played {seconds / 60:0} minutes, {memory.Faults.Count} faults so far");
        }
        if (memory.Faults.Count == 0)
            return 0;
        Console.Write(File.ReadAllText(AutopilotReport.FileIn(folder)));
        Console.WriteLine($"{memory.Faults.Count} faults, with pictures in {folder}");
        return 1;
    }

    /// <summary>Sometimes only to start it again.</summary>
    TimeSpan Away() => random.Next(5) switch
    {
        0 => TimeSpan.FromSeconds(20),
        1 or 2 => TimeSpan.FromHours(1 + 4 * random.NextDouble()),
        _ => TimeSpan.FromHours(12 + 12 * random.NextDouble()),
    };

    int Play(double seconds, DateTimeOffset begins, string output)
    {
        List<string> arguments = [typeof(AutomaticPlay).Assembly.Location, "--title", title, "--data", data, "--visit", $"{(int)seconds}", "--date", $"{begins:O}"];
        if (options.IsHeadless)
            arguments.Add("--headless");
        if (options.Size is var (width, height))
            arguments.AddRange(["--size", $"{width}x{height}"]);
        if (options.Server != null)
            arguments.AddRange(["--server", options.Server]);
        using var visit = Process.Start(new ProcessStartInfo(OwnServer.Runtime, arguments) { RedirectStandardError = true })!;
        File.WriteAllText(output, visit.StandardError.ReadToEnd());
        visit.WaitForExit();
        return visit.ExitCode;
    }
}
