/*
 * Brings the output folder up to date with the authored one. Run finds the makers by reflection
 * and passes each to Update, which compares a hash of its inputs with the stamp file of its last
 * run. If they differ, the files come from another checkout's store through MadeBefore, or else
 * from the maker itself. Files no longer made are then deleted and the new stamp is written last,
 * so a run that fails leaves the old stamp behind.
 */
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;

namespace Content;

/// <summary>Runs the makers side by side and skips those whose inputs haven't changed since their last run.</summary>
public static class Builder
{
    public static int Run(string[] args)
    {
        if (args.Length != 2)
        {
            Console.Error.WriteLine("usage: Content AUTHORED-FOLDER OUTPUT-FOLDER, or Content report OUTPUT-FOLDER to see how the level curves grow");
            return 2;
        }

        var (authored, output) = (Path.GetFullPath(args[0]), Path.GetFullPath(args[1]));
        // A new maker needs no registration, only a public constructor without parameters. Its
        // class name also names its stamp file and its place in the store, so two makers mustn't
        // share one, even in different namespaces.
        var makers = typeof(Maker).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Maker)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (Maker)Activator.CreateInstance(type)!);

        // Count goes through all makers, so one that reports failure doesn't keep the others from
        // running.
        var failures = makers.AsParallel().WithDegreeOfParallelism(Environment.ProcessorCount)
            .Select(maker => Update(maker, authored, output)).Count(succeeded => !succeeded);
        return failures == 0 ? 0 : 1;
    }

    static bool Update(Maker maker, string authored, string output)
    {
        var name = maker.GetType().Name;
        var stampFile = Path.Combine(output, ".made", name);
        var stamp = Stamp(maker, authored);
        if (IsCurrent(stampFile, stamp, output))
            return true;

        var watch = Stopwatch.StartNew();
        var workspace = new Workspace(authored, output);
        var before = new MadeBefore(authored);
        // Held until Update returns. A checkout that waits here for the same name and stamp can
        // then fetch what the first one kept.
        using var others = before.Lock(name, stamp);
        try
        {
            if (!before.Fetch(name, stamp, workspace))
            {
                maker.Make(workspace);
                // Reached only when Make has succeeded, so half-made output never gets into the
                // store.
                before.Keep(name, stamp, output, workspace.Written);
            }
        }
        catch (Exception exception)
        {
            // Parallel queries in a maker wrap their errors, so each cause is reported by itself.
            // A ContentException is about the content and needs only its message; others are
            // printed with their stack trace.
            foreach (var cause in exception is AggregateException several ? several.Flatten().InnerExceptions : [exception])
                Console.Error.WriteLine(cause is ContentException ? $"{name}: {cause.Message}" : $"{name}: {cause}");
            return false;
        }

        // The game loads whole folders: what is no longer made must not stay in them.
        if (File.Exists(stampFile))
            foreach (var file in File.ReadAllLines(stampFile).Skip(1).Except(workspace.Written).Select(path => Path.Combine(output, path)).Where(File.Exists))
                File.Delete(file);

        Directory.CreateDirectory(Path.GetDirectoryName(stampFile)!);
        // The first line is the stamp and the rest are the written paths, as IsCurrent and the
        // deletion above expect. Sorting keeps the file the same whatever order the maker wrote
        // in.
        File.WriteAllLines(stampFile, workspace.Written.Order(StringComparer.Ordinal).Prepend(stamp));
        Console.WriteLine($"{name}: {workspace.Written.Count} files in {watch.Elapsed.TotalSeconds:0.0} s");
        return true;
    }

    static bool IsCurrent(string stampFile, string stamp, string output)
    {
        if (!File.Exists(stampFile))
            return false;
        var lines = File.ReadAllLines(stampFile);
        // Only the presence of the outputs is checked, so deleting one is enough to have the maker
        // run again.
        return lines[0] == stamp && lines.Skip(1).All(path => File.Exists(Path.Combine(output, path)));
    }

    /// <summary>A hash of the maker's part of the tool, the package versions and the authored files that it reads.</summary>
    static string Stamp(Maker maker, string authored)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in SourcesOf(maker, authored).Append("package-lock.json").Concat(maker.Inputs).SelectMany(input => Files(Path.Combine(authored, input))))
        {
            // The path is hashed too, so renaming a file changes the stamp. It is relative, so
            // that checkouts in different folders get equal stamps and can share their output.
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(authored, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>The folders of the tool don't use each other, but all use what lies beside them. A title's art uses all other but the landscapes.</summary>
    static IEnumerable<string> SourcesOf(Maker maker, string authored)
    {
        const string tool = "../src/Content", titles = $"{tool}/Art/Titles", brush = "../src/Engine/Drawing/Brush.cs";
        string[] shared = [$"{tool}/{nameof(Maker)}.cs", $"{tool}/{nameof(Workspace)}.cs", $"{tool}/{nameof(JsonFile)}.cs", brush];
        // The order of the cases matters, as a title's namespace would also match the one for Art
        // below it. Content.Boards depends on its own folder and the shared files; a maker
        // directly in Content, such as CreditsMaker, depends on the whole tool.
        return maker.GetType().Namespace!.Split('.') switch
        {
            [_, "Art", "Titles", var title] => [$"{titles}/{title}", $"{titles}/TitleArt.cs", $"{titles}/Ground.cs", $"{titles}/Veil.cs", $"{tool}/Art/Drawing", $"{tool}/Art/Icons", .. shared],
            [_, "Art", ..] => [.. Directory.EnumerateFileSystemEntries(Path.Combine(authored, tool, "Art")).Where(entry => Path.GetFileName(entry) != "Titles").Order(StringComparer.Ordinal), .. shared],
            [_, var part, ..] => [$"{tool}/{part}", .. shared],
            _ => [tool],
        };
    }

    /// <summary>
    /// A folder stands for all files below it, sorted because the order of enumeration isn't
    /// guaranteed and would change the hash. A missing path adds nothing.
    /// </summary>
    static IEnumerable<string> Files(string path) =>
        Directory.Exists(path) ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        : File.Exists(path) ? [path]
        : [];
}
