/*
 * Prove syncs the sources into a copy under artifacts, applies the trial's fault to it, builds it
 * and runs the trial there in a process of its own. Success leaves an empty stamp file, whose
 * write time is what IsDue measures against. Renew has to come before Break, since it also undoes
 * the changes that an earlier fault left in the copy. Inside the copy, which is known by its
 * folder name, IsDue is false, so a proof doesn't call for another.
 */
using System.Diagnostics;

namespace Trials;

/// <summary>Breaks a copy of the game on purpose, and looks whether the trial for it notices. One that finds nothing there would find nothing anywhere.</summary>
/// <param name="root">Of the sources.</param>
sealed class Proof(string root)
{
    static readonly TimeSpan holds = TimeSpan.FromDays(7);

    /// <summary>Beside this program's own, and kept: the next one builds only what differs.</summary>
    readonly string copy = Path.Combine(root, "artifacts/broken");

    /// <summary>
    /// Without a stamp the write time reads as the year 1601, so a trial that was never proven is
    /// due.
    /// </summary>
    string Stamp(string trial) => Path.Combine(root, "artifacts/stamps", $"proven-{trial}");

    /// <summary>It is long ago that the trial has noticed something.</summary>
    public bool IsDue(string trial) => !IsBroken && Fault.All.Any(fault => fault.Trial == trial) && DateTime.UtcNow - File.GetLastWriteTimeUtc(Stamp(trial)) > holds;

    /// <summary>This is the copy.</summary>
    bool IsBroken => Path.GetFileName(root) == "broken";

    /// <summary>False when the trial overlooks its fault.</summary>
    public bool Prove(string trial)
    {
        var fault = Fault.All.FirstOrDefault(fault => fault.Trial == trial) ?? throw new ArgumentException($"There is no broken game for {trial}");
        Console.WriteLine($"Breaking a copy of the game, to see whether this trial notices: {fault.What}");
        foreach (var part in new[] { "src", "trials", "tests", "content/titles", "Directory.Build.props", "Directory.Packages.props", ".editorconfig" })
            Renew(part);
        foreach (var (file, text, instead) in fault.Changes)
            Break(Path.Combine(copy, file), text, instead);
        Directory.CreateDirectory(Path.Combine(copy, "artifacts"));
        if (!Path.Exists(Path.Combine(copy, "artifacts/content")))
            Directory.CreateSymbolicLink(Path.Combine(copy, "artifacts/content"), Path.Combine(root, "artifacts/content"));
        if (Run(Path.Combine(copy, "trials"), "build", "-c", "Release", "-v", "quiet", "-clp:ErrorsOnly") is (not 0, var errors))
            throw new InvalidOperationException($"The broken game can't be built: {errors}");
        var (exitCode, output) = Run(copy, Path.Combine(copy, "artifacts/bin/Trials/release/Trials.dll"), trial, $"{fault.Count}");
        // A failing exit code isn't enough: a run that crashes without reporting any "Harm "
        // counts as not noticed.
        var hasNoticed = exitCode != 0 && output.Contains("Harm ");
        Console.WriteLine(hasNoticed ? $"It does: {output.Split('\n').First(line => line.StartsWith("Harm "))}" : $"It doesn't: {output}");
        if (hasNoticed)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Stamp(trial))!);
            // The content is empty, but writing it again still renews the time.
            File.WriteAllText(Stamp(trial), "");
        }
        return hasNoticed;
    }

    /// <summary>What is the same keeps its time, so that it isn't built again.</summary>
    void Renew(string part)
    {
        var (from, to) = (Path.Combine(root, part), Path.Combine(copy, part));
        // A part may be a single file: then the suffix cut off below is empty, and the place is
        // the target path itself.
        var files = Directory.Exists(from) ? Directory.GetFiles(from, "*", SearchOption.AllDirectories) : [from];
        // What is gone from the sources must go from the copy too, or it would still be built.
        foreach (var old in Directory.Exists(to) ? Directory.GetFiles(to, "*", SearchOption.AllDirectories) : [])
            if (!File.Exists(from + old[to.Length..]))
                File.Delete(old);
        foreach (var file in files)
        {
            // With src as the part, root/src/A/B.cs leaves /A/B.cs, which is put behind the copy's
            // src.
            var place = to + file[from.Length..];
            if (File.Exists(place) && File.ReadAllBytes(place).AsSpan().SequenceEqual(File.ReadAllBytes(file)))
                continue;
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            File.WriteAllBytes(place, File.ReadAllBytes(file));
        }
    }

    static void Break(string file, string text, string instead)
    {
        var source = File.ReadAllText(file);
        // Two pieces mean that the text occurs exactly once; none gives one piece, two occurrences
        // give three.
        if (source.Split(text).Length != 2)
            throw new InvalidOperationException($"{file} has changed: choose another way to break it, in trials/Fault.cs");
        File.WriteAllText(file, source.Replace(text, instead));
    }

    static (int ExitCode, string Output) Run(string folder, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { WorkingDirectory = folder, RedirectStandardOutput = true })!;
        // Reading to the end comes before waiting: a child that fills the pipe would otherwise
        // block, and neither would finish.
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output);
    }
}
