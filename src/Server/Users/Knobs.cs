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
        if (knobs["word_gameplay"] is JsonObject play && play["lt_sb"]?["sch"] == null)
            Merge(play, new JsonObject { ["lt_sb"] = new JsonObject { ["sch"] = Weeks() } });
        return JsonSerializer.SerializeToElement(knobs);
    }

    /// <summary>Bundles are on sale from Monday to Monday, and can be bought anew each week.</summary>
    JsonArray Weeks()
    {
        var today = options.Clock.GetUtcNow().Date;
        var monday = today.AddDays(-((int)today.DayOfWeek + 6) % 7);
        return [.. Enumerable.Range(-1, 54).Select(week => new JsonObject { ["d"] = monday.AddDays(7 * week).ToString("yyyy-MM-dd"), ["du"] = 7 })];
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
