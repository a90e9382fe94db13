/*
 * Builds the settings of a title in layers: the built-in file, then the changes for all titles,
 * then those for this one, and last the sales calendar where none is given. For is the way in; it
 * keeps each result for the current UTC day, since the calendar moves with the date. The changes
 * are read once, when the object is created, and fall back to the last copy that could be read.
 */
using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// <summary>
/// The settings that games take from their server: those built into each title, changed by what stands under its name, or under "all", in
/// "knobs.json" beside the players' data.
/// </summary>
public sealed class Knobs(ServerOptions options, Troubles? troubles = null)
{
    /// <summary>
    /// Start tries last year, this year and the next, and takes the first season that hasn't ended.
    /// Last year matters for one that runs over New Year: 20 days from December 20 still count on
    /// January 5. Month and Day must exist in every year, or the DateTime constructor throws.
    /// </summary>
    sealed record Season(int Pack, int Month, int Day, int Days)
    {
        /// <summary>The present one or the next.</summary>
        public DateTime Start(DateTime today) =>
            Enumerable.Range(today.Year - 1, 3).Select(year => new DateTime(year, Month, Day)).First(start => start.AddDays(Days) > today);
    }

    const string Everybody = "all", Version = "version";

    static readonly Season[] seasons = Rules.Read<Season[]>("Users/seasons.json");

    /// <summary>Some settings follow the calendar.</summary>
    readonly ConcurrentDictionary<(string Title, DateTime Day), JsonElement> ready = [];

    readonly JsonObject changes = Changes(options.Data, troubles);

    DateTime Today => options.Clock.GetUtcNow().Date;

    public JsonElement For(string title)
    {
        var today = Today;
        // Results of other days are dropped, so the dictionary doesn't grow from day to day.
        foreach (var old in ready.Keys.Where(known => known.Day != today))
            ready.TryRemove(old, out _);
        // Titles without a built-in file share the empty name, so unknown names don't each take a
        // place here.
        return ready.GetOrAdd((Rules.Exists(BuiltIn(title)) ? title : "", today), key => Make(key.Title));
    }

    JsonElement Make(string title)
    {
        var knobs = title.Length > 0 ? Rules.Read<JsonObject>(BuiltIn(title)) : [];
        knobs.Remove(Version);
        // The order decides: what is merged later wins, so a title's own change beats the one for
        // all.
        Merge(knobs, changes[Everybody]);
        Merge(knobs, changes[title]);
        if (knobs["word_gameplay"] is JsonObject play)
        {
            // The calendar only fills a gap; a schedule from the files stays. Merging, rather than
            // setting, keeps the other members of the group.
            if ((play["lt_sb"] as JsonObject)?["sch"] == null)
                Merge(play, new JsonObject { ["lt_sb"] = new JsonObject { ["sch"] = Weekends() } });
            if ((play["cat"] as JsonObject)?["ltc"] == null)
                Merge(play, new JsonObject { ["cat"] = new JsonObject { ["ltc"] = Seasons() } });
        }
        return JsonSerializer.SerializeToElement(knobs);
    }

    /// <summary>Bundles are on sale from Friday to Sunday, and can be bought anew each time.</summary>
    JsonArray Weekends()
    {
        var today = Today;
        // Goes back to the latest Friday, today included: Friday is 5, and 7 % 7 gives 0 days;
        // Sunday is 0 and gives 2; Thursday gives 6. The list then runs from the week before to 52
        // weeks after.
        var friday = today.AddDays(-((int)today.DayOfWeek + 2) % 7);
        return [.. Enumerable.Range(-1, 54).Select(week => new JsonObject { ["d"] = friday.AddDays(7 * week).ToString("yyyy-MM-dd"), ["du"] = 3 })];
    }

    JsonArray Seasons() => [.. seasons.Select(season => new JsonObject
    {
        ["id"] = season.Pack, ["start_date"] = season.Start(Today).ToString("yyyy-MM-dd"), ["duration"] = season.Days,
    })];

    static string BuiltIn(string title) => $"titles/{title}/knobs.json";

    /// <summary>With a mistake in them, the last ones without count.</summary>
    static JsonObject Changes(string folder, Troubles? troubles)
    {
        var (file, last) = (Path.Combine(folder, Places.Knobs), Path.Combine(folder, Places.Copies, Places.Knobs));
        if (!File.Exists(file))
            return [];
        try
        {
            var changes = Read(file);
            // Comes after Read, so a file with a mistake never replaces the good copy.
            Keep(file, last);
            return changes;
        }
        catch (Exception mistake) when (mistake is JsonException or IOException or UnauthorizedAccessException)
        {
            // LineNumber counts from zero, hence the 1 added for people.
            troubles?.Add($"{file}{(mistake is JsonException { LineNumber: { } line } ? $", line {line + 1}" : "")}: {mistake.Message.Split(" LineNumber")[0]} The settings are as they were before.");
        }
        try
        {
            return File.Exists(last) ? Read(last) : [];
        }
        catch (Exception mistake) when (mistake is JsonException or IOException or UnauthorizedAccessException)
        {
            return [];
        }
    }

    static void Keep(string file, string last)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(last)!);
            File.Copy(file, last, overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // They count all the same.
        }
    }

    /// <summary>
    /// A name that stands twice, or a file that holds no object, ends in a JsonException too, and
    /// so takes the same way back to the last copy.
    /// </summary>
    static JsonObject Read(string file) =>
        JsonNode.Parse(File.ReadAllText(file), documentOptions: new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip, AllowDuplicateProperties = false }) as JsonObject ?? throw new JsonException("The settings must stand between { and }.");

    /// <summary>
    /// Groups are merged member by member, anything else is replaced, and a null replaces even a
    /// whole group. Values are cloned because a JsonNode can have only one parent, and the same
    /// changes are merged again for other titles and days.
    /// </summary>
    static void Merge(JsonObject target, JsonNode? changes)
    {
        foreach (var (name, value) in changes as JsonObject ?? [])
            if (target[name] is JsonObject group && value != null)
                // A single value in a group's place means nothing.
                Merge(group, value);
            else
                target[name] = value?.DeepClone();
    }
}
