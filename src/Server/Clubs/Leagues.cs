using System.Text.Json;

namespace Server;

/// <summary>
/// The seasons: a week each, in which clubs of one tier play against each other in groups. At its end the first of a group rise, the last fall, and every
/// member is paid. Nobody waits for all of that: a group ends when one of its members calls, and each call takes some of the others along.
/// </summary>
public sealed class Leagues(Database database, OwnClubs own) : Subject
{
    const int GroupSize = 15, LastToRise = 2, FirstToFall = 12, BestMembers = 3;

    /// <summary>From this tier on there are always clubs, so that a newcomer finds some.</summary>
    const int FirstOpenTier = 13;

    /// <summary>Own clubs that one call adds or removes; the end of a group takes as long as some of these.</summary>
    const int StepsOfCall = 30, StepsOfEnd = 10;

    const int NoClubReward = -1;

    static readonly TimeSpan length = TimeSpan.FromDays(7), betweenLooks = TimeSpan.FromMinutes(1), awayAfter = TimeSpan.FromDays(7);

    /// <summary>A Monday.</summary>
    static readonly DateTimeOffset first = new(2023, 1, 2, 0, 0, 0, TimeSpan.Zero);

    /// <summary>When the game's own members of each group last got their points.</summary>
    readonly Dictionary<int, DateTimeOffset> scored = [];

    public override string[] Schema =>
    [
        "create table league_state (season integer not null, looked integer not null)",
        "create table season_results (member integer not null references club_members on delete cascade, season integer not null, result text not null, primary key (member, season))",
        // Whether there may still be something to do for the present season.
        "alter table league_state add column is_forming integer not null default 1",
        // All members of a club have the same.
        """
        create table season_reports (id integer primary key autoincrement, text text not null);
        alter table season_results add column report integer;
        create index season_results_report on season_results (report);
        """,
    ];

    public override string[] Times => ["league_state.looked"];

    public override void Map(Routes routes) { }

    public static TimeSpan Played(DateTimeOffset now) => now - StartOf(SeasonAt(now));

    public static TimeSpan Remaining(DateTimeOffset now) => StartOf(SeasonAt(now) + 1) - now;

    /// <summary>Brings the clubs nearer to this moment. True when a minute has passed since the last time.</summary>
    public bool CatchUp(DateTimeOffset now)
    {
        var season = SeasonAt(now);
        var (last, looked, isForming) = database.First($"select season, looked, is_forming from league_state", row => (row.Int(0), row.Time(1), row.Flag(2)));
        if (looked == default)
        {
            database.Run($"insert into league_state (season, looked) values ({season}, {now})");
            while (Step(season)) { }
            return true;
        }
        // Also one that a clock has begun which was ahead.
        if (last != season)
            database.Run($"update league_state set season = {season}, is_forming = {isForming = true}");
        for (var steps = 0; isForming && steps < StepsOfCall; steps++)
            if (EndOne(season))
                steps += StepsOfEnd;
            else if (!Step(season))
                database.Run($"update league_state set is_forming = {isForming = false}");
        if (now - looked < betweenLooks)
            return false;
        database.Run($"update league_state set looked = {now}");
        database.Run($"update club_members set is_active = 0 where is_active and user is not null and seen <= {now - awayAfter}");
        own.Chat(now);
        return true;
    }

    /// <summary>The club as it is in the present season, and its group too.</summary>
    public void Settle(long club, DateTimeOffset now)
    {
        var season = SeasonAt(now);
        var (id, before, band, tier) = database.First($"select id, season, band, tier from clubs where id = {club}", row => (row.Long(0), row.Int(1), row.Int(2), row.Int(3)));
        if (id == 0)
            return;
        if (before != season)
            End(band, before, season);
        else if (band == 0)
            Place(club, tier, season);
        else if (now - scored.GetValueOrDefault(band) is var since && (since >= betweenLooks || since < TimeSpan.Zero))
        {
            scored[band] = now;
            own.Score(band, Played(now));
        }
    }

    /// <summary>Who was in no club at the end of a season hears what it would have brought.</summary>
    public void Settle(ClubMember member, DateTimeOffset now)
    {
        var season = SeasonAt(now);
        var before = database.First($"select season from club_members where id = {member.Id}", row => row.Int(0));
        if (before == season)
            return;
        if (member.Club == 0 && before > 0 && before < season && member.IsActive)
            Keep(member.Id, before, Report(new { season_rewards = new { reward = NoClubReward } }));
        database.Run($"update club_members set season = {season}, earned = 0 where id = {member.Id}");
    }

    /// <summary>The group and the season for a new club: it takes the place of one of the game's own.</summary>
    public (int Band, int Season) Enter(DateTimeOffset now)
    {
        var season = SeasonAt(now);
        var (free, band) = database.First($"select id, band from clubs where is_own and players = 0 and tier = {ClubEconomy.LowestTier} and season = {season} and band > 0 limit 1", row => (row.Long(0), row.Int(1)));
        if (free == 0)
        {
            database.Run($"update league_state set is_forming = 1");
            return (NewBand(), season);
        }
        own.Remove(free);
        return (band, season);
    }

    /// <summary>The oldest result that the game hasn't confirmed yet.</summary>
    public void AddResult(Answer answer, ClubMember member)
    {
        var (season, result) = database.First($"""
            select season, coalesce(text, result) from season_results left join season_reports on season_reports.id = report where member = {member.Id} order by season limit 1
            """, row => (row.Int(0), row.Text(1)));
        if (string.IsNullOrEmpty(result))
            return;
        foreach (var part in JsonElement.Parse(result).EnumerateObject())
            answer[part.Name] = part.Value;
        answer["season_rewards"] = new Dictionary<string, object?>(((JsonElement)answer["season_rewards"]!).EnumerateObject().Select(part => KeyValuePair.Create(part.Name, (object?)part.Value))) { ["season"] = season };
    }

    /// <summary>The game has stored it and will pay it. It takes only results with a higher number from now on.</summary>
    public void Confirm(ClubMember member, int season)
    {
        var report = database.First($"select report from season_results where member = {member.Id} and season = {season}", row => row.Long(0));
        database.Run($"delete from season_results where member = {member.Id} and season = {season}");
        database.Run($"delete from season_reports where id = {report} and not exists (select 1 from season_results where report = {report})");
        database.Run($"update club_members set taken = {season} where id = {member.Id} and taken < {season}");
    }

    /// <summary>False when all groups are in the present season.</summary>
    bool EndOne(int season)
    {
        var (band, before) = database.First($"select band, season from clubs where season <> {season} limit 1", row => (row.Int(0), row.Int(1)));
        if (before == 0 && band == 0)
            return false;
        End(band, before, season);
        return true;
    }

    /// <param name="before">
    /// The season that ends. Those in between, in which nobody called, didn't take place. None ends that a clock has begun which was ahead, nor for
    /// clubs of which it isn't known.
    /// </param>
    void End(int band, int before, int season)
    {
        if (before > season || before == 0)
        {
            database.Run($"update clubs set season = {season} where band = {band} and season = {before}");
            return;
        }
        own.Score(band, length);
        database.Run($"""
            update club_members set last_rank = (select count(*) from club_members other where other.club = club_members.club
                and (other.points, other.coins, -other.id) >= (club_members.points, club_members.coins, -club_members.id))
            where club in (select id from clubs where band = {band} and season = {before})
            """);
        database.Run($"update club_members set is_best = last_rank <= {BestMembers} and points > 0 where club in (select id from clubs where band = {band} and season = {before})");
        var ranks = database.All($"select * from club_records where \"group\" = {band} and season = {before} order by rank", row => row.Record());
        foreach (var (index, club) in ranks.Index())
            End((long)club["id"]!, (int)(long)club["tier"]!, index + 1, before, season, ranks);
    }

    void End(long club, int tier, int rank, int before, int season, List<Dictionary<string, object?>> ranks)
    {
        var (rises, falls) = (rank <= LastToRise && tier > 1, rank >= FirstToFall && tier < ClubEconomy.LowestTier);
        var next = tier - (rises ? 1 : 0) + (falls ? 1 : 0);
        var reward = ClubEconomy.Reward(tier, rank);
        var players = database.All($"select id from club_members where club = {club} and user is not null", row => row.Long(0));
        if (players.Count > 0)
        {
            var report = Report(new
            {
                season_rewards = new { reward, promoted = rises, demoted = falls, last_rank = rank, last_tier = tier, last_points_multiplier = ranks[rank - 1]["points_multiplier"] },
                season_ranks = ranks,
                mvp_ranks = database.All($"select * from member_records where guild_id = {club} and mvp order by last_season_rank", row => row.Record()),
            });
            foreach (var player in players)
                Keep(player, before, report);
        }
        database.Run($"""
            update club_members set last_points = points, best_points = max(best_points, points), all_points = all_points + points, points = 0, earned = 0, season = {season}
            where club = {club}
            """);
        database.Run($"""
            update clubs set tier = {next}, rewarded = rewarded + {(long)reward * players.Count}, all_points = all_points + points, seasons = seasons + 1, points = 0, percent = 100,
            band = 0, season = {season} where id = {club}
            """);
        if (players.Count > 0)
            Place(club, next, season);
    }

    long Report(object result)
    {
        database.Run($"insert into season_reports (text) values ({JsonSerializer.Serialize(result)})");
        return database.LastId;
    }

    /// <summary>Under the number of the season, unless the member's game has taken a higher one already.</summary>
    void Keep(long member, int season, long report) => database.Run($"""
        insert or replace into season_results (member, season, result, report) select id, max({season}, taken + 1), '', {report} from club_members where id = {member}
        """);

    /// <summary>Into the last group of its tier, as long as there is room.</summary>
    void Place(long club, int tier, int season)
    {
        var (band, size) = LastOf(tier, season);
        database.Run($"update clubs set band = {(size is 0 or >= GroupSize ? NewBand() : band)} where id = {club}");
    }

    (int Band, int Size) LastOf(int tier, int season)
    {
        var band = database.First($"select max(band) from clubs where tier = {tier} and season = {season} and band > 0", row => row.Int(0));
        return (band, band == 0 ? 0 : database.First($"select count(*) from clubs where band = {band}", row => row.Int(0)));
    }

    int NewBand() => database.First($"select max(0, max(band)) + 1 from clubs", row => Math.Max(1, row.Int(0)));

    /// <summary>The game's own clubs fill the groups up: adds one, or removes one that is left over. False when all is done.</summary>
    bool Step(int season)
    {
        for (var tier = ClubEconomy.LowestTier; tier > 0; tier--)
        {
            var (band, size) = LastOf(tier, season);
            if (size >= GroupSize || size == 0 && tier < FirstOpenTier)
                continue;
            band = size == 0 ? NewBand() : band;
            // One that comes from another tier would be too strong or too weak.
            if (database.Run($"update clubs set band = {band} where id = (select id from clubs where band = 0 and tier = {tier} and players = 0 limit 1)") == 0)
                own.Add(tier, band, season);
            return true;
        }
        if (database.First($"select id from clubs where band = 0 and players = 0 limit 1", row => row.Long(0)) is not (> 0 and var free))
            return false;
        own.Remove(free);
        return true;
    }

    static int SeasonAt(DateTimeOffset time) => (int)Math.Floor((time - first) / length);
    static DateTimeOffset StartOf(int season) => first + season * length;
}
