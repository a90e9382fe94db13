using System.Collections;
using Desktop;
using Engine;
using Game;

namespace Trials;

/// <summary>Damages the folder of a player who has come some way, and plays on. The whole program runs again and again in this process.</summary>
public sealed class DamageTrial : IDisposable
{
    static readonly string steps = $"""
        until Play
        wait 1
        dismiss
        tap Play
        until Wheel
        wait 2
        dismiss
        {Progress.Steps}
        solve
        until Continue
        tap Continue
        wait 2
        until Wheel
        quit
        """;

    /// <summary>Seconds after which a game counts as hanging.</summary>
    const int Longest = 120;

    readonly string root = Directory.CreateTempSubdirectory("damage").FullName;
    readonly (TextWriter Out, TextWriter Error) console = (Console.Out, Console.Error);
    readonly string good;
    readonly Progress before;

    /// <param name="program">Plays some levels on one day, and finds words of the next level on three later ones, of which the last has no copy.</param>
    public DamageTrial(string program)
    {
        good = Path.Combine(root, "good");
        Folders.Play(program, good);
        before = new(0, 0, "");
        for (var day = 1; day <= 3; day++)
        {
            using var game = new PlayedGame(program, good);
            game.Begin();
            game.FindWord();
            game.Do("wait 2");
            before = game.Look();
            game.Quit();
            if (day < 3)
                File.Move(TodaysCopy, Path.Combine(Path.GetDirectoryName(TodaysCopy)!, $"2020-01-0{day}"));
        }
        KeepKnobs();
        File.Delete(TodaysCopy);
    }

    string TodaysCopy => Directory.GetFiles(Path.Combine(good, "Tandrel/earlier")).Single(copy => !Path.GetFileName(copy).StartsWith("2020", StringComparison.Ordinal));

    /// <summary>A server sends them, and they are kept like everything else.</summary>
    void KeepKnobs()
    {
        Preferences.Open(Path.Combine(good, "Tandrel"));
        foreach (DictionaryEntry knob in (IDictionary)Json.Read(Resources.Text("data/titles/Tandrel/knobs")!)!)
            Preferences.SetText((string)knob.Key, Json.Write(knob.Value));
        Preferences.Close();
    }

    /// <summary>What more was lost than the damaged entry held, or what went wrong. The same number always does the same damage.</summary>
    public string? Harm(int number)
    {
        var data = Path.Combine(root, $"{number}");
        Folders.Copy(good, data);
        var damage = Damage.Do(Path.Combine(data, "Tandrel"), new Random(number));
        using var patience = new System.Threading.Timer(_ => Environment.FailFast($"{number}: {damage.Description}: the game hangs"), null, Longest * 1000, Timeout.Infinite);
        var (exitCode, output, errors) = Play(data);
        Folders.Delete(data);
        return exitCode != 0 || errors.Contains("xception") ? $"{number}: {damage.Description}: ended with {exitCode}: {errors}"
            : Progress.Read(output) is var after && !damage.MayCost(before, after) ? $"{number}: {damage.Description}: {before} became {after}"
            : null;
    }

    (int ExitCode, string Output, string Errors) Play(string data)
    {
        var (output, errors, script) = (new StringWriter(), new StringWriter(), Path.Combine(root, "steps"));
        File.WriteAllText(script, steps);
        Console.SetOut(output);
        Console.SetError(errors);
        try
        {
            Loop.Reset();
            App.Forget();
            var exitCode = Launcher.Run(["--headless", "--size", "270x480", "--data", data, "--script", script], options => new TitleGame(options));
            return (exitCode, output.ToString(), errors.ToString());
        }
        finally
        {
            Console.SetOut(console.Out);
            Console.SetError(console.Error);
        }
    }

    public void Dispose() => Folders.Delete(root);
}
