/*
 * Takes two kinds of posts from games: error texts, which go to the log, and lists of calls, which
 * are summed up in the table requests. Requests tidies each event with Text and WithoutIds before
 * it adds it to the row of its day, and Tell later turns these rows into a readable summary.
 */
using System.Text.Json;
using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>How the server does at the players' end: the errors of test devices, and for each day how often calls were made, failed and how long they took.</summary>
public sealed class Reports(Database database, ILogger<Reports> log) : Subject
{
    const int MostEvents = 100, LongestDuration = 600_000, LongestError = 100_000, MostCalls = 300;

    /// <summary>Errors of one network that are written down: nobody fills the log.</summary>
    readonly Pace errors = new(atOnce: 50, perSecond: 0.05);

    /// <summary>
    /// One row for each day, method and path. Duration is a sum of milliseconds, from which Tell
    /// works out the average; no player is named.
    /// </summary>
    public override string[] Schema =>
    [
        """
        create table requests (day text not null, method text not null, call text not null, count integer not null, failed integer not null, duration integer not null,
            primary key (day, method, call))
        """,
    ];

    public override void Map(Routes routes)
    {
        routes.Post("/api/errors", Error);
        routes.Post("/api/requests", Requests);
    }

    Answer Error(Call call)
    {
        if (!errors.Allows(call.Network))
            throw new Refusal("Too many errors were reported");
        log.LogWarning("A test device reports {Errors}", PlainText.Read(call.Text("errorLog", longest: LongestError), LongestError));
        return new();
    }

    Answer Requests(Call call)
    {
        // A list of more than 100 events is refused as a whole, before anything is counted.
        if (!call.Body.TryGetProperty("events", out var events) || events.ValueKind != JsonValueKind.Array || events.GetArrayLength() > MostEvents)
            throw new Refusal("events must be a short list");
        // The server's clock decides the day, not the game's. Written this way, days sort as text
        // in the order of time, which Tell relies on.
        var day = call.Now.ToString("yyyy-MM-dd");
        foreach (var made in events.EnumerateArray())
        {
            var (method, path) = (Text(made, "method"), WithoutIds(Text(made, "url")));
            // Games make some dozens of different calls. What is more is made up.
            if (database.First($"select count(*) from requests where day = {day}", row => row.Int(0)) >= MostCalls && !database.Any($"select 1 from requests where day = {day} and method = {method} and call = {path}"))
                continue;
            // A JSON true reads as "True" here. Anything else, a missing value included, counts as
            // failed.
            var failed = Text(made, "success") == "True" ? 0 : 1;
            // 700000 is cut to 600000, -5 becomes 0, and so does what isn't a whole number.
            var duration = int.TryParse(Text(made, "duration_ms"), out var milliseconds) ? Math.Clamp(milliseconds, 0, LongestDuration) : 0;
            // The first call of its kind in a day makes the row; later ones meet the primary key
            // and are added to it.
            database.Run($"""
                insert into requests values ({day}, {method}, {path}, 1, {failed}, {duration})
                on conflict do update set count = count + 1, failed = failed + excluded.failed, duration = duration + excluded.duration
                """);
        }
        return new();
    }

    /// <summary>The last days, with the calls that were made most.</summary>
    public string Tell()
    {
        const int Days = 7, Calls = 15;
        // Days without reports have no row, so these are the last seven that have any, newest
        // first.
        var days = database.All($"select day, sum(count), sum(failed), sum(duration) from requests group by day order by day desc limit {Days}", row => (Day: row.Text(0), Text: Line(row, 1)));
        return days.Count == 0 ? "No game has told anything yet" : string.Join('\n', days.SelectMany(day => database
            .All($"select count, failed, duration, method, call from requests where day = {day.Day} order by count desc limit {Calls}", row => $"  {Line(row, 0)}  {row.Text(3)} {row.Text(4)}")
            .Prepend($"{day.Day}: {day.Text.Trim()}")));

        // Expects count, failed and duration in this order from column first on. Three calls with
        // 1000 ms in all show 333 ms; Math.Max keeps a count of 0 from dividing by zero.
        static string Line(Row row, int first) => $"{row.Long(first),9:#,##0} calls, {row.Long(first + 1),6:#,##0} failed, {row.Long(first + 2) / Math.Max(1, row.Long(first)),5} ms";
    }

    /// <summary>
    /// Text of 500 characters or more is treated like a missing value and gives "".
    /// </summary>
    static string Text(JsonElement made, string name) =>
        made.ValueKind == JsonValueKind.Object && made.TryGetProperty(name, out var value) && value.ToString() is { Length: < 500 } text ? text : "";

    /// <summary>The call, whoever made it.</summary>
    static string WithoutIds(string url) =>
        string.Join('/', (Uri.TryCreate(url, UriKind.Absolute, out var address) ? address.AbsolutePath : "").Split('/').Select(part => part.Any(char.IsDigit) ? "*" : part));
}
