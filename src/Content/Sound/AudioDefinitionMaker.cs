/*
 * Builds an audio definition for each title folder and one for the minigames, all from one
 * authored JSON file. Make lists the known clips, Merge lays a title's changes over the defaults,
 * and Write turns the result into text in which Resolve replaces each clip path. A path that
 * matches no clip stops the run.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Content.Sound;

/// <summary>Writes for each title, and for the minigames, which clip plays for what.</summary>
public sealed partial class AudioDefinitionMaker : Maker
{
    const string Source = "sounds.json", Titles = "titles", TitleSounds = "gameSpecificClips";
    static readonly string[] folders = ["sounds", "music"];
    static readonly JsonSerializerOptions readable = new() { WriteIndented = true };

    public override IEnumerable<string> Inputs => [Source, Titles, ScoreFolder.Instruments, .. folders];

    public override void Make(Workspace workspace)
    {
        // The names come from the scores, so this doesn't read any rendered sound.
        var clips = folders.SelectMany(folder => ScoreFolder.Read(workspace, folder).Select(score => $"{folder}/{score.Name}")).ToList();
        var source = JsonNode.Parse(File.ReadAllText(workspace.Authored(Source)), documentOptions: new() { CommentHandling = JsonCommentHandling.Skip })!;
        foreach (var title in Directory.EnumerateDirectories(workspace.Authored(Titles)).Select(Path.GetFileName))
            Write($"game/{title}/{title}_AudioDefinition", Merge(source["default"]!.AsObject(), source["titles"]![title!]?.AsObject() ?? []));
        Write("minigames/MinigameAudioDefinition", source["minigames"]!);

        // Works on the finished text, so that one string can become several: ["sounds/Coin*"]
        // turns into ["sounds/Coin1", "sounds/Coin2"]. A series therefore belongs inside an array.
        void Write(string path, JsonNode definition) =>
            workspace.Write($"{path}.json", ClipPath().Replace(definition.ToJsonString(readable), path => Resolve(path.Groups[1].Value, clips)));
    }

    /// <summary>
    /// A field in changes replaces the general one whole, except the list of sounds, which is
    /// merged by id. Values are cloned because a JSON node can have only one parent and the
    /// defaults serve every title.
    /// </summary>
    static JsonObject Merge(JsonObject general, JsonObject changes)
    {
        var merged = general.DeepClone().AsObject();
        foreach (var (field, value) in changes)
            merged[field] = field == TitleSounds ? MergeSounds(merged[field]!.AsArray(), value!.AsArray()) : value!.DeepClone();
        return merged;
    }

    /// <summary>
    /// General a and b with changes b and c give a, the changed b, then c.
    /// </summary>
    static JsonArray MergeSounds(JsonArray general, JsonArray changes)
    {
        var changed = changes.Select(Id).ToHashSet();
        return [.. general.Where(sound => !changed.Contains(Id(sound))).Concat(changes).Select(sound => sound!.DeepClone())];

        static string Id(JsonNode? sound) => (string)sound!["id"]!;
    }

    /// <summary>Checks that a clip exists, and writes out series: "sounds/Coin*" stands for "sounds/Coin1", "sounds/Coin2" and so on.</summary>
    static string Resolve(string path, IEnumerable<string> clips)
    {
        // Escape turns "*" into "\*", which then becomes "[0-9]+". "sounds/Coin*" thus finds Coin1
        // and Coin12 but neither Coin nor CoinBag, and the anchors keep a plain path from matching
        // longer names.
        var pattern = new Regex($"^{Regex.Escape(path).Replace("\\*", "[0-9]+")}$");
        var found = clips.Where(clip => pattern.IsMatch(clip)).Select(clip => $"\"{clip}\"").ToList();
        return found.Count > 0 ? string.Join(", ", found) : throw new ContentException($"{Source}: there is no clip \"{path}\"");
    }

    [GeneratedRegex("\"((?:sounds|music)/[^\"]+)\"")]
    private static partial Regex ClipPath();
}
