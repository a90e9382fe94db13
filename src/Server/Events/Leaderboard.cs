namespace Server;

/// <summary>
/// Ranks the players of a run by the golden currency that they earn, among rivals of the game's own. These earn evenly from the start to the end, and
/// everything stands still when the time is up.
/// </summary>
public sealed class Leaderboard(Database database) : EventRules
{
    sealed record World(string[] Members);

    /// <param name="User">0 for one of the game's own.</param>
    sealed record Entry(long User, string Name, int Avatar, int Apples);

    const int Rivals = 99, Shown = 100, Faces = 25, Best = 1400;

    /// <summary>Each place has about this share of the one above it.</summary>
    const double NextShare = 0.955;

    static readonly World world = Rules.Read<World>("Clubs/world.json");

    public override string Type => "Leaderboard";

    public override string[] Schema =>
    [
        "create table leaderboard (user integer not null references users, run integer not null, apples integer not null, rewarded integer not null default 0, primary key (user, run))",
        "alter table leaderboard drop column rewarded",
    ];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data)
    {
        var isOver = !run.IsRunning(call.Now);
        var ranking = Ranking(call, run);
        var index = ranking.FindIndex(entry => entry.User == call.User);
        data["leaderboard"] = ranking.Take(Shown).Select((entry, place) => new
        {
            stats = entry.Apples, rank = place + 1, membership = new { name = entry.Name, avatar = entry.Avatar, is_own = entry.User == 0 },
        }).ToArray();
        data["apples"] = ranking[index].Apples;
        data["rank"] = data["index"] = index + 1;
        if (isOver)
            data["final_rank"] = index + 1;
    }

    /// <summary>A report that comes again, because its answer was lost, adds nothing: it says how much it comes on top of.</summary>
    public override void Update(Call call, EventRun run)
    {
        if (!run.IsRunning(call.Now))
            return;
        var total = Math.Min(call.Long("counted", 0, int.MaxValue) + call.Int("apples"), GoldenPace.Most(call.Now - run.Start));
        database.Run($"insert into leaderboard (user, run, apples) values ({call.User}, {run.Number}, {total}) on conflict do update set apples = max(apples, excluded.apples)");
    }

    /// <summary>The best first. Players stand before rivals with as much.</summary>
    List<Entry> Ranking(Call call, EventRun run)
    {
        var players = database.All($"""
            select l.user, coalesce(m.name, 'Player'), coalesce(m.avatar, -1), l.apples from leaderboard l left join club_members m on m.user = l.user where l.run = {run.Number}
            """, row => new Entry(row.Long(0), row.Text(1), row.Int(2), row.Int(3)));
        if (!players.Exists(entry => entry.User == call.User))
            players.Add(new(call.User, "Player", -1, 0));
        var share = Math.Clamp((call.Now - run.Start) / (run.End - run.Start), 0, 1);
        return [.. players.Concat(RivalsOf(run, share)).OrderByDescending(entry => entry.Apples).ThenBy(entry => entry.User == 0)];
    }

    /// <summary>The same ones throughout a run.</summary>
    static IEnumerable<Entry> RivalsOf(EventRun run, double share)
    {
        var random = new Random(run.Number);
        for (var place = 0; place < Rivals; place++)
        {
            var total = Best * Math.Pow(NextShare, place) * (0.9 + 0.2 * random.NextDouble());
            var name = $"{world.Members[random.Next(world.Members.Length)]} {(char)('A' + random.Next(26))}.";
            yield return new(0, name, random.Next(Faces), (int)(total * share));
        }
    }
}
