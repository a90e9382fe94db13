using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>
/// The settings that games take from their server: those built into each title, changed by what stands under its name, or under "all", in
/// "knobs.json" beside the players' data.
/// </summary>
public sealed class Knobs(ServerOptions options)
{
    const string Everybody = "all", Version = "version";

    readonly ConcurrentDictionary<string, JsonElement> ready = [];
    readonly JsonObject changes = Changes(Path.Combine(options.Data, "knobs.json"));

    public JsonElement For(string title) => ready.GetOrAdd(Rules.Exists(BuiltIn(title)) ? title : "", Make);

    JsonElement Make(string title)
    {
        var knobs = title.Length > 0 ? Rules.Read<JsonObject>(BuiltIn(title)) : [];
        knobs.Remove(Version);
        Merge(knobs, changes[Everybody]);
        Merge(knobs, changes[title]);
        return JsonSerializer.SerializeToElement(knobs);
    }

    static string BuiltIn(string title) => $"titles/{title}/knobs.json";

    static JsonObject Changes(string file) => File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file))!.AsObject() : [];

    static void Merge(JsonObject target, JsonNode? changes)
    {
        foreach (var (name, value) in changes as JsonObject ?? [])
            if (value is JsonObject && target[name] is JsonObject inner)
                Merge(inner, value);
            else
                target[name] = value?.DeepClone();
    }
}
