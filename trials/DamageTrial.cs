using System.Collections.Concurrent;

namespace Trials;

/// <summary>Damages the folder of a player who has come some way, and plays on.</summary>
public sealed class DamageTrial(string program) : IDisposable
{
    const int Levels = 12;

    readonly string root = Directory.CreateTempSubdirectory("damage").FullName;
    Progress before = null!;

    /// <summary>What was lost, or what went wrong, for each damage that did harm.</summary>
    public IReadOnlyCollection<string> Run(int first, int count, int lanes)
    {
        var good = Path.Combine(root, "good");
        Play(good);
        var faults = new ConcurrentQueue<string>();
        Parallel.For(first, first + count, new ParallelOptions { MaxDegreeOfParallelism = lanes }, number =>
        {
            if (Harm(good, number) is { } fault)
                faults.Enqueue(fault);
        });
        return faults;
    }

    /// <summary>Some levels on one day, and a word of the next level on another.</summary>
    void Play(string data)
    {
        using (var game = new PlayedGame(program, data))
        {
            game.Begin();
            for (var level = 0; level < Levels; level++)
                game.FinishLevel();
            game.Quit();
        }
        for (var day = 1; day <= 2; day++)
        {
            using var game = new PlayedGame(program, data);
            game.Begin();
            game.FindWord();
            game.Do("wait 2");
            before = game.Look();
            game.Quit();
            foreach (var copy in Directory.GetFiles(Path.Combine(data, "Tandrel/earlier")))
                File.Move(copy, Path.Combine(Path.GetDirectoryName(copy)!, $"2020-01-0{day}"), overwrite: true);
        }
    }

    string? Harm(string good, int number)
    {
        var data = Path.Combine(root, $"{number}");
        Copy(good, data);
        var damage = new Damage("?");
        try
        {
            damage = Damage.Do(Path.Combine(data, "Tandrel"), new Random(number));
            using var game = new PlayedGame(program, data);
            var after = game.Begin();
            game.FinishLevel();
            var said = game.Quit();
            return said.Contains("xception") || said.Contains("exit code") ? $"{number}: {damage.Description}: {said}"
                : !damage.MayCost(before, after) ? $"{number}: {damage.Description}: {before} became {after}"
                : null;
        }
        catch (Exception exception)
        {
            return $"{number}: {damage.Description}: {exception.Message}";
        }
        finally
        {
            Delete(data);
        }
    }

    static void Copy(string from, string to)
    {
        foreach (var folder in Directory.GetDirectories(from, "*", SearchOption.AllDirectories).Prepend(from))
            Directory.CreateDirectory(to + folder[from.Length..]);
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
            File.Copy(file, to + file[from.Length..]);
    }

    static void Delete(string folder)
    {
        if (!OperatingSystem.IsWindows())
            foreach (var inner in Directory.GetDirectories(folder).Prepend(folder))
                File.SetUnixFileMode(inner, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        Directory.Delete(folder, recursive: true);
    }

    public void Dispose() => Delete(root);
}
