using System.Text.Json;

namespace Server;

/// <summary>
/// Clubs against each other in pairs: the golden currency that their members earn fills one pool, and the members of the better club each get its prize.
/// Who finds no other club meets one of the game's own, whose members earn evenly.
/// </summary>
public sealed class ClubClash(Database database, ClubBook book) : EventRules
{
    /// <param name="Opponent">0 as long as there is none.</param>
    sealed record Entry(long Club, string Name, int Avatar, int Room, bool IsOwn, long Opponent, int Crowns);

    const int FirstLevel = 100;

    /// <summary>A day's crowns of a player, as a guess, so that a rival of the game's own is one that can win or lose.</summary>
    const int PlayersPace = 120;

    /// <summary>Members of the game's own earn so much more in it than they do for the season.</summary>
    const int Zeal = 4;

    /// <summary>Of the game's own clubs, to find the one that is most like a club; and of the others whose end a call settles beside the caller's.</summary>
    const int MostCompared = 40, MostSettled = 4;

    /// <summary>Then the game's own step in.</summary>
    static readonly TimeSpan longestWait = TimeSpan.FromMinutes(1);

    /// <summary>What was earned by the end may still be on its way.</summary>
    static readonly TimeSpan counting = TimeSpan.FromMinutes(2);

    public override string Type => "CrownClashCvC";

    public override string[] Schema =>
    [
        // As the clubs were when they came: they may change, or end.
        """
        create table clash_clubs (
            run integer not null,
            club integer not null,
            name text not null,
            avatar integer not null,
            room integer not null,
            is_own integer not null,
            pace real not null,
            since integer not null,
            opponent integer not null default 0,
            is_settled integer not null default 0,
            primary key (run, club))
        """,
        "create table clash_crowns (run integer not null, club integer not null, user integer not null references users, crowns integer not null, primary key (run, club, user))",
        "create index clash_crowns_user on clash_crowns (user, run)",
        "create table clash_rewards (run integer not null, user integer not null references users, coins integer not null, golden integer not null, collected integer not null default 0, primary key (run, user))",
        "alter table clash_rewards drop column collected",
        "create index clash_clubs_waiting on clash_clubs (run, since) where opponent = 0; create index clash_clubs_open on clash_clubs (run) where not is_settled",
    ];

    public override string[] Times => ["clash_clubs.since"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data)
    {
        var club = book.MemberOf(call.User)?.Club ?? 0;
        if (run.IsRunning(call.Now))
            Pair(run, club, call.Now);
        else if (call.Now >= run.End + counting)
            Settle(run, club, (JsonElement)data["economy"]!);
        data["crowns"] = CrownsOf(run, call.User);
        data["membership_crowns"] = database.First($"select crowns from clash_crowns where run = {run.Number} and club = {club} and user = {call.User}", row => row.Int(0));
        if (Find(run, club, call.Now) is { } entry)
        {
            var match = Tell(entry);
            match["status"] = call.Now < run.End ? "created" : call.Now < run.End + counting ? "rewarding" : "rewarded";
            match["opponent"] = Find(run, entry.Opponent, call.Now) is { } other ? Tell(other) : null;
            data["match"] = match;
        }
        if (database.First($"select coins, golden from clash_rewards where run = {run.Number} and user = {call.User}", row => new { coins = row.Int(0), golden = row.Int(1) }) is { } reward)
            data["reward"] = new { id = run.Id, reward };
    }

    static Dictionary<string, object?> Tell(Entry club) =>
        new() { ["name"] = club.Name, ["avatar"] = club.Avatar, ["crowns"] = club.Crowns, ["capacity"] = club.Room, ["own"] = club.IsOwn };

    /// <summary>A report that comes again, because its answer was lost, adds nothing: it says how much it comes on top of.</summary>
    public override void Update(Call call, EventRun run)
    {
        var earned = Math.Min(call.Long("counted", 0, int.MaxValue) + call.Int("crowns"), GoldenPace.Most(call.Now - run.Start));
        if (call.Now < run.End + counting && earned - CrownsOf(run, call.User) is > 0 and var added)
            database.Run($"""
                insert into clash_crowns (run, club, user, crowns) values ({run.Number}, {book.MemberOf(call.User)?.Club ?? 0}, {call.User}, {added})
                on conflict do update set crowns = crowns + excluded.crowns
                """);
    }

    int CrownsOf(EventRun run, long user) => database.First($"select sum(crowns) from clash_crowns where run = {run.Number} and user = {user}", row => row.Int(0));

    Entry? Find(EventRun run, long club, DateTimeOffset now) => database.First($"""
        select club, name, avatar, room, is_own, opponent, cast(pace * max(0, {(now < run.End ? now : run.End)} - since) / 86400 as integer)
            + (select coalesce(sum(crowns), 0) from clash_crowns where run = clash_clubs.run and club = clash_clubs.club)
        from clash_clubs where run = {run.Number} and club = {club}
        """, row => new Entry(row.Long(0), row.Text(1), row.Int(2), row.Int(3), row.Flag(4), row.Long(5), row.Int(6)));

    /// <summary>A club comes with the first of its members who asks, and takes a neighbour of its league along. Who finds none waits for a while.</summary>
    void Pair(EventRun run, long club, DateTimeOffset now)
    {
        var isFirst = !database.Any($"select 1 from clash_clubs where run = {run.Number}");
        var (isIn, opponent, since) = database.First($"select opponent, since from clash_clubs where run = {run.Number} and club = {club}", row => (true, row.Long(0), row.Time(1)));
        if (!isIn)
        {
            if (!database.Any($"select 1 from club_members where club = {club} and user is not null and is_active and level >= {FirstLevel}"))
                return;
            opponent = Enter(run, club, now);
            if (opponent == 0 && NeighbourOf(run, club) is > 0 and var neighbour)
                opponent = Enter(run, neighbour, now) == club ? neighbour : 0;
            since = now;
        }
        if (opponent == 0 && (isFirst || since <= now - longestWait) && OwnRivalFor(run, club) is > 0 and var rival)
            Enter(run, rival, now);
    }

    /// <summary>Of the same tier, or of the next one below in which there is any, or above.</summary>
    long NeighbourOf(EventRun run, long club)
    {
        var tier = database.First($"select tier from clubs where id = {club}", row => row.Int(0));
        return Enumerable.Range(tier, ClubEconomy.LowestTier - tier + 1).Concat(Enumerable.Range(1, tier - 1).Reverse()).Select(near => database.First($"""
            select id from clubs where tier = {near} and players > 0 and id <> {club} and not exists (select 1 from clash_clubs where run = {run.Number} and club = clubs.id)
            and exists (select 1 from club_members where club = clubs.id and user is not null and is_active and level >= {FirstLevel}) limit 1
            """, row => row.Long(0))).FirstOrDefault(found => found > 0);
    }

    /// <summary>Against whichever club waits.</summary>
    /// <returns>That one; 0 when there is none.</returns>
    long Enter(EventRun run, long club, DateTimeOffset now)
    {
        var opponent = database.First($"select club from clash_clubs where run = {run.Number} and opponent = 0 order by since limit 1", row => row.Long(0));
        database.Run($"""
            insert into clash_clubs (run, club, name, avatar, room, is_own, pace, since, opponent)
            select {run.Number}, id, name, avatar, room, is_own, {Zeal} * (select coalesce(sum(pace), 0) from club_members where club = clubs.id and user is null), {now}, {opponent} from clubs where id = {club}
            """);
        database.Run($"update clash_clubs set opponent = {club} where run = {run.Number} and club = {opponent}");
        return opponent;
    }

    /// <summary>The one without players that is most like it. 0 when none is free.</summary>
    long OwnRivalFor(EventRun run, long club) => database.First($"""
        select id from (select * from clubs where is_own and players = 0 and band > 0 and id not in (select club from clash_clubs where run = {run.Number}) limit {MostCompared}) clubs
        order by abs({Zeal} * (select sum(pace) from club_members where club = clubs.id)
            - (select pace + {PlayersPace} * (select count(*) from club_members where club = {club} and user is not null and is_active) from clash_clubs where run = {run.Number} and club = {club})) limit 1
        """, row => row.Long(0));

    /// <summary>Each club once; some others with the caller's. Whoever is in a club then has its result, whatever becomes of the club.</summary>
    void Settle(EventRun run, long own, JsonElement economy)
    {
        foreach (var club in database.All($"select club from clash_clubs where run = {run.Number} and not is_settled limit {MostSettled}", row => row.Long(0)).Prepend(own))
        {
            if (database.Run($"update clash_clubs set is_settled = 1 where run = {run.Number} and club = {club} and not is_settled") == 0 || Find(run, club, run.End) is not { Opponent: > 0 } entry)
                continue;
            var other = Find(run, entry.Opponent, run.End)!;
            var hasWon = entry.Crowns > 0 && entry.Crowns >= other.Crowns;
            int Prize(string kind) => hasWon ? PrizeOf(economy.GetProperty(kind), entry.Crowns + other.Crowns, entry.Room + other.Room) : 0;
            database.Run($"insert or ignore into clash_rewards (run, user, coins, golden) select {run.Number}, user, {Prize("coins")}, {Prize("golden")} from club_members where club = {club} and user is not null");
        }
    }

    static int PrizeOf(JsonElement prizes, int crowns, int places) => prizes.GetProperty("crown_threshold_rewards").EnumerateObject()
        .Where(prize => (long)int.Parse(prize.Name) * places <= crowns).Select(prize => prize.Value.GetInt32()).Append(prizes.GetProperty("base_reward").GetInt32()).Max();
}
