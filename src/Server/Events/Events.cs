using System.Text.Json;

namespace Server;

/// <summary>
/// The live events. Each kind comes every week, or in some weeks of a month, on its own days, so that something always goes on without anyone tending
/// it. Which run it is follows from the date alone.
/// </summary>
public sealed class Events(Database database, IEnumerable<EventRules> rules) : Subject
{
    /// <param name="Number">Its own among the kinds: part of the runs' ids.</param>
    /// <param name="Start">The weekday on which it begins.</param>
    /// <param name="Data">Its settings, which take turns run by run.</param>
    /// <param name="Weeks">Of the four that take turns, those in which it comes; every week when it says nothing.</param>
    /// <param name="UnlockLevel">Players meet the kinds one after another.</param>
    sealed record Kind(int Number, DayOfWeek Start, int Days, JsonElement[] Data, int[]? Weeks, int UnlockLevel)
    {
        public bool ComesIn(int week) => Weeks == null || Weeks.Contains(week % WeeksInTurn);

        public JsonElement DataOf(int week) => Data[(Weeks == null ? week : week / WeeksInTurn * Weeks.Length + Array.IndexOf(Weeks, week % WeeksInTurn)) % Data.Length];
    }

    const string Path = "/api/game_events", Folder = "Events/Schedule/", Rewarded = "rewarded";
    const int KindsAtMost = 100, WeeksInTurn = 4;

    static readonly TimeSpan hour = TimeSpan.FromHours(10), week = TimeSpan.FromDays(7);

    /// <summary>So long before its start a run is announced.</summary>
    static readonly TimeSpan notice = TimeSpan.FromDays(1);

    /// <summary>A Sunday.</summary>
    static readonly DateTimeOffset firstWeek = new(2023, 1, 1, 0, 0, 0, TimeSpan.Zero);

    readonly SortedDictionary<string, Kind> kinds = new(Rules.In(Folder).ToDictionary(name => name, name => Rules.Read<Kind>($"{Folder}{name}.json")));

    /// <summary>Whose prize is taken, so that another device doesn't pay it again.</summary>
    public override string[] Schema => ["create table event_prizes (user integer not null references users, event integer not null, primary key (user, event))"];

    public override void Map(Routes routes)
    {
        routes.Get(Path, call => new()
        {
            ["srv_time"] = call.Now.ToUnixTimeSeconds(),
            ["game_events"] = kinds.Keys.Select(type => Run(type, call.Now)).OfType<EventRun>().Select(run => Describe(call, run)).ToArray(),
        });
        routes.Put($"{Path}/{{event}}", Update);
    }

    Answer Update(Call call)
    {
        var id = call.Int("event");
        var run = kinds.Keys.Select(type => Run(type, call.Now)).OfType<EventRun>().FirstOrDefault(run => run.Id == id && run.Start <= call.Now) ?? throw new Refusal("This event doesn't go on");
        if (call.Flag(Rewarded))
            database.Run($"insert into event_prizes values ({call.User}, {id}) on conflict do nothing");
        else
            (RulesOf(run) ?? throw new Refusal("This event takes no progress")).Update(call, run);
        var answer = new Answer { ["srv_time"] = call.Now.ToUnixTimeSeconds() };
        foreach (var (key, value) in Describe(call, run))
            answer[key] = value;
        return answer;
    }

    EventRules? RulesOf(EventRun run) => rules.FirstOrDefault(one => one.Type == run.Type);

    /// <summary>The one that goes on or can still be collected, or else one that begins soon. Null between two runs.</summary>
    EventRun? Run(string type, DateTimeOffset now)
    {
        var kind = kinds[type];
        var first = firstWeek.AddDays((int)kind.Start) + hour;
        var number = (int)Math.Floor((now - first) / week);
        return Of(number) is { } run && now < run.Expiry ? run : Of(number + 1) is { } next && now >= next.Start - notice ? next : null;

        EventRun? Of(int number) => number < 0 || !kind.ComesIn(number) ? null
            : new(type, number * KindsAtMost + kind.Number, number, first + number * week, (first + number * week).AddDays(kind.Days));
    }

    Dictionary<string, object?> Describe(Call call, EventRun run)
    {
        var data = new Dictionary<string, object?> { ["economy"] = kinds[run.Type].DataOf(run.Number) };
        data[Rewarded] = database.Any($"select 1 from event_prizes where user = {call.User} and event = {run.Id}");
        if (run.Start <= call.Now)
            RulesOf(run)?.Describe(call, run, data);
        return new()
        {
            ["id"] = run.Id,
            ["timestamp"] = run.Start.ToUnixTimeSeconds(),
            ["start"] = Seconds(run.Start),
            ["end"] = Seconds(run.End),
            ["expire"] = Seconds(run.Expiry),
            ["type"] = run.Type,
            ["name"] = run.Type,
            ["enable"] = true,
            ["in_expire_interval"] = call.Now >= run.End,
            ["unlock_level"] = kinds[run.Type].UnlockLevel,
            ["data"] = JsonSerializer.Serialize(data),
        };

        long Seconds(DateTimeOffset time) => time.ToUnixTimeSeconds() - call.Now.ToUnixTimeSeconds();
    }
}
