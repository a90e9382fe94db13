namespace Server;

/// <summary>
/// Ranks the players of a run by the golden currency that they earn, among rivals of the game's own. These earn evenly from the start to the end, and
/// everything stands still when the time is up.
/// </summary>
public sealed class Leaderboard(Database database) : EventRules
{
    sealed record World(string[] Members);

    sealed record Entry(bool IsOwn, string Name, int Avatar, int Apples);

    const int Rivals = 99, Shown = 100, Faces = 25, Best = 1400;

    /// <summary>Of those before a player, as many are counted: further back a rank brings nothing, and games don't show it.</summary>
    const int MostCounted = 500;

    /// <summary>Each place has about this share of the one above it.</summary>
    const double NextShare = 0.955;

    static readonly World world = Rules.Read<World>("Clubs/world.json");

    public override string Type => "Leaderboard";

    public override string[] Schema =>
    [
        "create table leaderboard (user integer not null references users, run integer not null, apples integer not null, rewarded integer not null default 0, primary key (user, run))",
        "alter table leaderboard drop column rewarded",
        "create index leaderboard_run on leaderboard (run, apples, user)",
    ];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data)
    {
        var rivals = RivalsOf(run, Math.Clamp((call.Now - run.Start) / (run.End - run.Start), 0, 1)).ToList();
        var known = database.First($"select apples from leaderboard where user = {call.User} and run = {run.Number}", row => (int?)row.Int(0));
        var (apples, players) = (known ?? 0, First(run));
        if (known == null)
            players.Add(new(false, "Player", -1, 0));
        var rank = 1 + rivals.Count(rival => rival.Apples > apples) + Before(run, apples, call.User);
        data["leaderboard"] = players.Concat(rivals).OrderByDescending(entry => entry.Apples).ThenBy(entry => entry.IsOwn).Take(Shown).Select((entry, place) => new
        {
            stats = entry.Apples, rank = place + 1, membership = new { name = entry.Name, avatar = entry.Avatar, is_own = entry.IsOwn },
        }).ToArray();
        data["apples"] = apples;
        data["rank"] = data["index"] = rank;
        if (!run.IsRunning(call.Now))
            data["final_rank"] = rank;
    }

    /// <summary>A report that comes again, because its answer was lost, adds nothing: it says how much it comes on top of.</summary>
    public override void Update(Call call, EventRun run)
    {
        if (!run.IsRunning(call.Now))
            return;
        var total = Math.Min(call.Long("counted", 0, int.MaxValue) + call.Int("apples"), GoldenPace.Most(call.Now - run.Start));
        database.Run($"insert into leaderboard (user, run, apples) values ({call.User}, {run.Number}, {total}) on conflict do update set apples = max(apples, excluded.apples)");
    }

    /// <summary>Players stand before rivals with as much, and before players who came to the game later.</summary>
    int Before(EventRun run, int apples, long user) => database.First($"""
        select (select count(*) from (select 1 from leaderboard where run = {run.Number} and apples > {apples} limit {MostCounted}))
            + (select count(*) from (select 1 from leaderboard where run = {run.Number} and apples = {apples} and user < {user} limit {MostCounted}))
        """, row => row.Int(0));

    List<Entry> First(EventRun run) => database.All($"""
        select coalesce(m.name, 'Player'), coalesce(m.avatar, -1), l.apples from leaderboard l left join club_members m on m.user = l.user
        where l.run = {run.Number} order by l.apples desc, l.user limit {Shown}
        """, row => new Entry(false, row.Text(0), row.Int(1), row.Int(2)));

    /// <summary>The same ones throughout a run.</summary>
    static IEnumerable<Entry> RivalsOf(EventRun run, double share)
    {
        var random = new Random(run.Number);
        for (var place = 0; place < Rivals; place++)
        {
            var total = Best * Math.Pow(NextShare, place) * (0.9 + 0.2 * random.NextDouble());
            var name = $"{world.Members[random.Next(world.Members.Length)]} {(char)('A' + random.Next(26))}.";
            yield return new(true, name, random.Next(Faces), (int)(total * share));
        }
    }
}
