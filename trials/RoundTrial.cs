using Server;

namespace Trials;

/// <summary>
/// Wins round after round of each small game of words and pictures by real touches, up all its ranks: every board that is dealt must have an answer, and every answer must be taken. The clocks stand: between two steps of a trial time flies.
/// </summary>
public sealed class RoundTrial(string program, string? only = null) : IDisposable
{
    public const int Rounds = 1000;

    const int PlayerLevel = 200, MostTaps = 20;

    static readonly string[] games = ["WordQuiz", "WordChain", "WordMemory", "WordJumble", "WordLadder", "WordFill", "Cadrelles", "ImageQuiz", "EmojiMatch", "EmojiPair"];

    /// <summary>What leads on from a flag or a new rank.</summary>
    static readonly string[] ways = ["Continue", "Collect", "Ok"];

    readonly string root = Directory.CreateTempSubdirectory("rounds").FullName;
    readonly SortedDictionary<string, int> won = [];

    /// <summary>A line for each game.</summary>
    public string Report => string.Join('\n', won.Select(game => $"{game.Key}: {game.Value} rounds won"));

    public IReadOnlyCollection<string> Run(int rounds)
    {
        var server = GameServer.Start(new() { Data = Path.Combine(root, "server"), Port = 0, IsLocal = true }).Result;
        try
        {
            return [.. games.Where(game => only == null || game == only).AsParallel().WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2)).SelectMany(game => Play(game, rounds, server.Url))];
        }
        finally
        {
            server.DisposeAsync().AsTask().Wait();
        }
    }

    List<string> Play(string name, int rounds, string server)
    {
        var faults = new List<string>();
        using var game = new PlayedGame(program, Path.Combine(root, name), options: ["--server", server]);
        var round = 0;
        try
        {
            game.Do("until Play", $"set Level {PlayerLevel}", "wait 1", "dismiss", "popup MinigamesPopup", "wait 1", $"tap {name}", "until MinigameBar", "press StopTimerHack", "wait 2");
            for (; round < rounds; round++)
            {
                game.Do("solve", "wait 1.5");
                GoOn(game);
            }
            if (game.Quit() is { Length: > 0 } trouble)
                faults.Add($"{name}: {trouble}");
        }
        catch (InvalidOperationException exception)
        {
            faults.Add($"{name}, round {round + 1}: {exception.Message}");
        }
        lock (won)
            won[name] = round;
        return faults;
    }

    static void GoOn(PlayedGame game)
    {
        for (var tap = 0; tap < MostTaps; tap++)
        {
            var there = game.Tappable();
            if (there.Contains("NoThanks"))
                throw new InvalidOperationException("it was lost");
            if (ways.FirstOrDefault(there.Contains) is not { } way)
                return;
            game.Do($"tap {way}", "wait 1");
        }
    }

    public void Dispose() => Folders.Delete(root);
}
