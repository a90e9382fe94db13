using System.Diagnostics;
using Desktop;
using Engine;

namespace Trials;

/// <summary>Walks through every button of every screen of a title, for a player at different levels.</summary>
sealed class ButtonTrial
{
    public static readonly int[] Levels = [0, 10, 50, 200];

    /// <summary>In this process, which plays nothing else.</summary>
    public static int Walk(string title, int level, string folder)
    {
        Directory.CreateDirectory(folder);
        var data = Directory.CreateTempSubdirectory("buttons").FullName;
        var walker = new Walker(level, folder);
        Launcher.Run(["--headless", "--title", title, "--data", data, "--test-device", "--server", "own"], options => new WalkedGame(new TitleGame(options), walker));
        Folders.Delete(data);
        foreach (var fault in walker.Faults)
            Console.WriteLine($"Harm: {title}, level {level}, {fault}");
        Console.WriteLine($"{title}, level {level}: {walker.Report}");
        return walker.Faults.Count == 0 ? 0 : 1;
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
