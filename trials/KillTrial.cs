using System.Collections.Concurrent;

namespace Trials;

/// <summary>Ends any title by force at random moments, and looks whether it comes back with all that the player had.</summary>
public sealed class KillTrial(string program) : IDisposable
{
    /// <summary>Milliseconds of play, or of the start: one in so many ends there.</summary>
    const int LongestLife = 3000, Early = 5;

    /// <summary>Each player lives so often at least: only who comes back can miss something.</summary>
    const int Lives = 6;

    /// <summary>Between the players, who thus meet different features.</summary>
    const int LevelsApart = 40;

    readonly string root = Directory.CreateTempSubdirectory("kill").FullName;
    int found;

    /// <summary>How often the game came back to be compared with what was there before.</summary>
    public int Found => found;

    /// <summary>What was lost, or went wrong. Each lane has a player of its own.</summary>
    /// <param name="hasDisplay">Every fourth one plays in a window.</param>
    public IReadOnlyCollection<string> Run(int count, int lanes, string title, bool hasDisplay = true)
    {
        var faults = new ConcurrentQueue<string>();
        var good = Path.Combine(root, title);
        Folders.Play(program, good, title);
        lanes = Math.Clamp(count / Lives, 1, lanes);
        Parallel.For(0, lanes, new ParallelOptions { MaxDegreeOfParallelism = lanes }, lane =>
        {
            var data = $"{good}{lane}";
            Folders.Copy(good, data);
            var player = new Mortal(program, data, title, isShown: hasDisplay && lane % 4 == 3, new Random(lane));
            player.Prepare(lane * LevelsApart);
            for (var kill = lane; kill < count; kill += lanes)
                if (player.Live(LongestLife, Early) is { } fault)
                    faults.Enqueue($"{title} {kill}: {fault}");
            Interlocked.Add(ref found, player.Returns);
        });
        return faults;
    }

    public void Dispose() => Folders.Delete(root);
}
