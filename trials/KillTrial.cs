using System.Collections.Concurrent;

namespace Trials;

/// <summary>Ends the game by force at random moments, and looks whether it comes back with all that the player had seen.</summary>
public sealed class KillTrial(string program) : IDisposable
{
    /// <summary>Milliseconds, from the start of the program on.</summary>
    const int LongestLife = 3000;

    readonly string root = Directory.CreateTempSubdirectory("kill").FullName;

    /// <summary>What was lost, or went wrong. Each lane has a player of its own.</summary>
    public IReadOnlyCollection<string> Run(int count, int lanes, bool isShown)
    {
        var faults = new ConcurrentQueue<string>();
        Parallel.For(0, lanes, new ParallelOptions { MaxDegreeOfParallelism = lanes }, lane =>
        {
            var random = new Random(lane);
            var seen = new Progress(1, 0, "");
            for (var kill = lane; kill < count; kill += lanes)
                if (Live(Path.Combine(root, $"{lane}"), isShown, random.Next(LongestLife), ref seen) is { } fault)
                    faults.Enqueue($"{kill}: {fault}");
        });
        return faults;
    }

    string? Live(string data, bool isShown, int milliseconds, ref Progress seen)
    {
        using var game = new PlayedGame(program, data, isShown);
        var isOver = false;
        using var end = new Timer(_ =>
        {
            isOver = true;
            game.Kill();
        }, null, milliseconds, Timeout.Infinite);
        try
        {
            if (game.Begin() is var found && !found.Holds(seen))
                return $"{seen} became {found}";
            for (seen = found; ; seen = game.Look())
            {
                game.FindWord();
                seen = game.Look();
                game.FinishLevel();
            }
        }
        catch (Exception exception)
        {
            return isOver ? null : exception.Message;
        }
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
