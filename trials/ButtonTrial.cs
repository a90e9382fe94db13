using System.Diagnostics;
using Desktop;
using Engine;
using Game;

namespace Trials;

/// <summary>Walks through every button of every screen of each title, as a new player and as one who has come some way.</summary>
sealed class ButtonTrial(string output)
{
    static readonly int[] levels = [0, 10, 50, 200];

    /// <summary>False when something is wrong.</summary>
    /// <param name="level">Of the player; null for several.</param>
    /// <param name="title">Null for all.</param>
    public bool Run(int? level, string? title)
    {
        var walks = from one in level is { } only ? [only] : levels
                    from name in Enum.GetValues<WordGames.GameNames>()
                    where title == null ? Title.Of(name).IsPlayable : title == $"{name}"
                    select (Level: one, Title: name);
        // One process plays one game at a time.
        return walks.ToArray().AsParallel().WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2)).Select(walk =>
        {
            using var process = Process.Start("dotnet", [typeof(ButtonTrial).Assembly.Location, "buttons", $"{walk.Level}", $"{walk.Title}", Path.Combine(output, $"{walk.Title}-{walk.Level}")]);
            process.WaitForExit();
            return process.ExitCode == 0;
        }).ToArray().All(isFine => isFine);
    }

    /// <summary>In this process.</summary>
    public static int Walk(int level, string title, string folder)
    {
        Folders.Renew(folder);
        var data = Directory.CreateTempSubdirectory("buttons").FullName;
        var walker = new Walker(level, folder, playsGames: title == $"{WordGames.GameNames.Tandrel}");
        Browser.Open = _ => walker.HasLeft = true;
        var exitCode = Launcher.Run(["--headless", "--title", title, "--data", data, "--test-device", "--server", "own"], options => new WalkedGame(new TitleGame(options), walker));
        Folders.Delete(data);
        foreach (var fault in walker.Faults)
            Console.WriteLine($"Harm to {title}, level {level}, {fault}");
        Console.WriteLine($"{title}, level {level}: {walker.Report}");
        return exitCode == 0 && walker.Faults.Count == 0 ? 0 : 1;
    }

    sealed class WalkedGame(IGame game, Walker walker) : IGame
    {
        public string Title => game.Title;
        public IReadOnlyDictionary<string, ScriptStep> Steps => game.Steps;
        public bool AwaitsAnswer => game.AwaitsAnswer;
        public ScriptSource Player => walker;
        public void Start(string dataFolder, TimeProvider clock) => game.Start(dataFolder, clock);
    }
}
