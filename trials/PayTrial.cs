using System.Collections.Concurrent;
using System.Diagnostics;

namespace Trials;

/// <summary>
/// Ends the game by force in the middle of hints and payouts. What the player owns must then be what an undisturbed game has after one of the steps:
/// nothing lost, doubled, or paid for nothing.
/// </summary>
/// <param name="title">The one to play; null for all.</param>
public sealed class PayTrial(string program, string? title) : IDisposable
{
    static readonly string[] owned = ["Player.Level", "Player.Coins", "Player.Golden", "LevelTools.LettersShown", "LevelTools.WordsInJar", "LevelTools.HintMeter", "GoldenMultiplier.Multiplier",
        "Zentivo.ForestLevel", "Zentivo.ForestGrowth", "Player.Shields", "Zentivo.LevelAcorns", "Zentivo.ChestWordsLeft"];

    /// <summary>Some payouts come a moment after the tap.</summary>
    const string TimeToHappen = "\nwait 1";

    /// <summary>A deed that was done undisturbed.</summary>
    sealed record Example(Deed Deed, string Good, string[] Steps, string[] States, double Milliseconds);

    readonly string root = Directory.CreateTempSubdirectory("pay").FullName;
    readonly ConcurrentDictionary<string, int> ends = [];

    /// <summary>After how many steps the deeds were found.</summary>
    public string Report => "found after " + string.Join(", ", ends.OrderBy(end => end.Key).Select(end => $"{end.Key}: {end.Value}"));

    public IReadOnlyCollection<string> Run(int count, int lanes)
    {
        var examples = Deed.All.Where(deed => title == null || deed.Title == title).AsParallel().AsOrdered().Select(Do).ToArray();
        var faults = new ConcurrentQueue<string>();
        Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = lanes }, number =>
        {
            if (Disturb(examples[number % examples.Length], number) is { } fault)
                faults.Enqueue($"{number}: {fault}");
        });
        return faults;
    }

    /// <summary>Brings a player to the deed, and does it once to see what comes of it.</summary>
    Example Do(Deed deed)
    {
        var (good, done) = (Path.Combine(root, deed.Name), Path.Combine(root, deed.Name + " done"));
        using (var game = Start(deed, good))
        {
            game.Do("until Play", "wait 1", "set KnowsTools on", "set Bucket A", $"set Level {deed.Level}");
            game.Do([.. deed.Before]);
            game.Begin();
            game.Quit();
        }
        Folders.Copy(good, done);
        using var example = Start(deed, done);
        example.Begin();
        var steps = (deed.Steps.Length > 0 ? deed.Steps : [.. Words(example).Select(word => "swipe " + word), "until Continue"]).Select(step => step + TimeToHappen).ToArray();
        List<string> states = [Look(example, deed)];
        var milliseconds = 0.0;
        foreach (var step in steps)
        {
            var start = Stopwatch.GetTimestamp();
            example.Do(step);
            milliseconds += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            states.Add(Look(example, deed));
        }
        return new(deed, good, steps, [.. states], milliseconds);
    }

    string? Disturb(Example example, int number)
    {
        var data = Path.Combine(root, $"{number}");
        Folders.Copy(example.Good, data);
        using (var game = Start(example.Deed, data))
        {
            game.Begin();
            var first = Random.Shared.Next(example.Steps.Length);
            game.Do(example.Steps[..first]);
            game.KillIn(Random.Shared.Next((int)(2 * example.Milliseconds / example.Steps.Length) + 30));
            try
            {
                game.Do(example.Steps[first..]);
                game.Kill();
            }
            catch (Exception exception) when (exception is InvalidOperationException or IOException)
            {
                // It was killed.
            }
        }
        using var again = Start(example.Deed, data);
        again.Begin();
        again.Do("wait 3");
        var found = Look(again, example.Deed);
        again.Quit();
        Folders.Delete(data);
        var after = Array.LastIndexOf(example.States, found);
        ends.AddOrUpdate($"{Math.Max(after, 0)}/{example.Steps.Length} of {example.Deed.Name}", 1, (_, times) => times + 1);
        return after >= 0 ? null : $"{example.Deed.Name}: {found} is none of {string.Join(" | ", example.States)}";
    }

    PlayedGame Start(Deed deed, string data) => new(program, data, options: ["--title", deed.Title]);

    static IEnumerable<string> Words(PlayedGame game) =>
        game.Do("list").Split('\n').Where(line => line.Contains("AnswerBoard/")).Select(line => line.Split("AnswerBoard/")[1].Split('/')[0]).Distinct();

    /// <summary>The next level begins with an empty board, which may not have come yet.</summary>
    static string Look(PlayedGame game, Deed deed)
    {
        var options = game.Options();
        if (options["Player.Level"] != $"{deed.Level}")
            options["LevelTools.LettersShown"] = "0";
        return string.Join(", ", owned.Where(name => options.ContainsKey(name) && name != deed.Luck).Select(name => $"{name.Split('.')[1]} {options[name]}"));
    }

    public void Dispose() => Folders.Delete(root);
}
