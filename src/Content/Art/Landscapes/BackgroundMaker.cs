/*
 * Finds the scenes by reflection, checks the authored chapter list against their names and then
 * paints them in parallel. Make runs the check first, so a wrong name stops the work before any
 * picture is painted. Write gives each scene a painting of its own, but the workspace and the
 * figures are shared between threads.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Content.Art;

/// <summary>
/// Every landscape as backgrounds/NAME.jpg with its record NAME.json, and backgrounds/chapters.json: the order in which
/// each title goes through them, its lobby's first.
/// </summary>
public sealed partial class BackgroundMaker : Maker
{
    const string List = "backgrounds.json";
    const int Quality = 91;

    public override IEnumerable<string> Inputs => [List];

    public override void Make(Workspace workspace)
    {
        // A new subclass of Scene joins in by itself, but it must be concrete and have a public
        // constructor without parameters. Its class name becomes the file name, so SnowPeak would
        // give "snow-peak"; two classes with the same resulting name make ToDictionary throw.
        var scenes = typeof(Scene).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Scene)))
            .ToDictionary(type => WordStart().Replace(type.Name, "-").ToLowerInvariant(), type => (Scene)Activator.CreateInstance(type)!);
        CopyChapters(workspace, scenes.Keys);

        var figures = new IconPackage(workspace, "fluent-emoji");
        scenes.AsParallel().ForAll(scene => Write(workspace, scene.Key, scene.Value, figures));
    }

    static void CopyChapters(Workspace workspace, IReadOnlyCollection<string> known)
    {
        var chapters = JsonFile.Read<Dictionary<string, string[]>>(workspace.Authored(List));
        foreach (var (title, names) in chapters)
        {
            // The comparison is case-sensitive, and the first unknown name ends the run before
            // chapters.json is written.
            if (names.Except(known).FirstOrDefault() is { } missing)
                throw new ContentException($"{List}: {title} wants \"{missing}\", which no scene is called");
        }
        workspace.Write("backgrounds/chapters.json", JsonFile.Bytes(chapters));
    }

    static void Write(Workspace workspace, string name, Scene scene, IconPackage figures)
    {
        using var painting = new Painting();
        scene.Paint(painting, figures);
        using var picture = painting.Copy();
        using var file = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
        workspace.Write($"backgrounds/{name}.jpg", file.ToArray());
        workspace.Write($"backgrounds/{name}.json", JsonFile.Bytes(BackgroundRecord.Of(picture, scene)));
    }

    /// <summary>
    /// Matches the empty place between a small and a capital letter, so Replace inserts a hyphen
    /// without losing a letter.
    /// </summary>
    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
