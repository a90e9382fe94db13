using System.Collections.Concurrent;

namespace Trials;

/// <summary>Ends the game by force at random moments, and looks whether it comes back with all that the player had seen.</summary>
public sealed class KillTrial(string program) : IDisposable
{
    /// <summary>Milliseconds of play, or of the start: one in so many ends there.</summary>
    const int LongestLife = 3000, Early = 5;

    /// <summary>Between the players, who thus meet different features.</summary>
    const int LevelsApart = 40;

    readonly string root = Directory.CreateTempSubdirectory("kill").FullName;
    int found;

    /// <summary>How often the game came back to be compared with what was seen before.</summary>
    public int Found => found;

    /// <summary>What was lost, or went wrong. Each lane has a player of its own.</summary>
    public IReadOnlyCollection<string> Run(int count, int lanes, string title, bool isShown)
    {
        var faults = new ConcurrentQueue<string>();
        var good = Path.Combine(root, $"{title}{isShown}");
        Folders.Play(program, good, title);
        Parallel.For(0, lanes, new ParallelOptions { MaxDegreeOfParallelism = lanes }, lane =>
        {
            var data = $"{good}{lane}";
            Folders.Copy(good, data);
            if (lane > 0)
                Advance(data, title, lane * LevelsApart);
            var random = new Random(lane);
            var seen = new Progress(1, 0, "");
            for (var kill = lane; kill < count; kill += lanes)
                if (Live(data, title, isShown, random, ref seen) is { } fault)
                    faults.Enqueue($"{title} {kill}: {fault}");
        });
        return faults;
    }

    void Advance(string data, string title, int level)
    {
        using var game = new PlayedGame(program, data, options: ["--title", title]);
        game.Do("until Play", $"set Level {level}");
        game.Quit();
    }

    string? Live(string data, string title, bool isShown, Random random, ref Progress seen)
    {
        using var game = new PlayedGame(program, data, isShown, "--title", title);
        try
        {
            if (random.Next(Early) == 0)
                game.KillIn(random.Next(LongestLife));
            var now = game.Begin();
            Interlocked.Increment(ref found);
            if (!now.Holds(seen))
                return $"{seen} became {now}";
            game.KillIn(random.Next(LongestLife));
            for (seen = now; ; seen = game.Look())
            {
                game.FindWord();
                seen = game.Look();
                game.FinishLevel();
            }
        }
        catch (Exception exception)
        {
            return game.WasKilled ? null : exception.Message;
        }
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
