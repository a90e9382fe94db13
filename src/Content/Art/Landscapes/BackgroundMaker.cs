using System.Text.Json;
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
        var scenes = typeof(Scene).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Scene)))
            .ToDictionary(type => WordStart().Replace(type.Name, "-").ToLowerInvariant(), type => (Scene)Activator.CreateInstance(type)!);
        CopyChapters(workspace, scenes.Keys);

        var figures = new IconPackage(workspace, "fluent-emoji");
        scenes.AsParallel().ForAll(scene => Write(workspace, scene.Key, scene.Value, figures));
    }

    static void CopyChapters(Workspace workspace, IReadOnlyCollection<string> known)
    {
        var text = File.ReadAllText(workspace.Authored(List));
        foreach (var title in JsonElement.Parse(text).EnumerateObject())
        {
            if (title.Value.EnumerateArray().Select(name => name.GetString()!).Except(known).FirstOrDefault() is { } missing)
                throw new ContentException($"{List}: {title.Name} wants \"{missing}\", which no scene is called");
        }
        workspace.Write("backgrounds/chapters.json", text);
    }

    static void Write(Workspace workspace, string name, Scene scene, IconPackage figures)
    {
        using var painting = new Painting();
        scene.Paint(painting, figures);
        using var picture = painting.Copy();
        using var file = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
        workspace.Write($"backgrounds/{name}.jpg", file.ToArray());
        workspace.Write($"backgrounds/{name}.json", JsonSerializer.Serialize(BackgroundRecord.Of(picture, scene.Accent)));
    }

    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
