using System.Text.Json;

namespace Server;

/// <summary>
/// The seasons: a week each, in which clubs of one tier play against each other in groups. At its end the first of a group rise, the last fall, and every
/// member is paid. All that is due happens with the first call after it.
/// </summary>
public sealed class Leagues(Database database, OwnClubs own) : Subject
{
    const int GroupSize = 15, LastToRise = 2, FirstToFall = 12, BestMembers = 3;

    /// <summary>From this tier on there are always clubs, so that a newcomer finds some.</summary>
    const int FirstOpenTier = 13;

    const int NoClubReward = -1;

    static readonly TimeSpan length = TimeSpan.FromDays(7), betweenLooks = TimeSpan.FromMinutes(1), awayAfter = TimeSpan.FromDays(7);

    /// <summary>A Monday.</summary>
    static readonly DateTimeOffset first = new(2023, 1, 2, 0, 0, 0, TimeSpan.Zero);

    public override string[] Schema =>
    [
        "create table league_state (season integer not null, looked integer not null)",
        "create table season_results (member integer not null references club_members on delete cascade, season integer not null, result text not null, primary key (member, season))",
    ];

    public override string[] Times => ["league_state.looked"];

    public override void Map(Routes routes) { }

    public static TimeSpan Played(DateTimeOffset now) => now - StartOf(SeasonAt(now));

    public static TimeSpan Remaining(DateTimeOffset now) => StartOf(SeasonAt(now) + 1) - now;

    /// <summary>Brings the clubs up to this moment. True when a minute has passed since the last time.</summary>
    public bool CatchUp(DateTimeOffset now)
    {
        var season = SeasonAt(now);
        var (last, looked) = database.First($"select season, looked from league_state", row => (row.Int(0), row.Time(1)));
        if (looked == default)
        {
            database.Run($"insert into league_state values ({season}, {now})");
            FormGroups();
        }
        else if (now - looked < betweenLooks && last >= season)
            return false;
        else if (last < season)
        {
            // Seasons in which nobody called didn't take place.
            own.Score(length);
            End(last);
        }
        database.Run($"update league_state set season = max(season, {season}), looked = {now}");
        database.Run($"update club_members set is_active = seen > {now - awayAfter} where user is not null");
        own.Score(Played(now));
        own.Chat(now);
        return true;
    }

    /// <summary>The group for a new club: it takes the place of one of the game's own.</summary>
    public int Enter()
    {
        var free = own.Free().FirstOrDefault(club => club.Tier == ClubEconomy.LowestTier);
        if (free == default)
        {
            var band = database.First($"select max(band) + 1 from clubs", row => row.Int(0));
            for (var i = 1; i < GroupSize; i++)
                own.Add(ClubEconomy.LowestTier, band);
            return band;
        }
        var taken = database.First($"select band from clubs where id = {free.Id}", row => row.Int(0));
        own.Remove(free.Id);
        return taken;
    }

    /// <summary>The oldest result that the game hasn't confirmed yet.</summary>
    public void AddResult(Answer answer, ClubMember member)
    {
        if (database.First($"select result from season_results where member = {member.Id} order by season limit 1", row => row.Text(0)) is not { } result)
            return;
        foreach (var part in JsonElement.Parse(result).EnumerateObject())
            answer[part.Name] = part.Value;
    }

    /// <summary>The game has stored it and will pay it.</summary>
    public void Confirm(ClubMember member, int season) => database.Run($"delete from season_results where member = {member.Id} and season = {season}");

    void End(int season)
    {
        database.Run($"""
            update club_members set last_rank = (select count(*) from club_members other where other.club = club_members.club
                and (other.points, other.coins, -other.id) >= (club_members.points, club_members.coins, -club_members.id)) where club is not null
            """);
        database.Run($"update club_members set is_best = club is not null and last_rank <= {BestMembers} and points > 0");
        foreach (var band in database.All($"select distinct band from clubs", row => row.Int(0)))
        {
            var ranks = database.All($"select * from club_records where \"group\" = {band} order by rank", row => row.Record());
            foreach (var (index, club) in ranks.Index())
                End(season, club, index + 1, ranks);
        }
        foreach (var member in database.All($"select id from club_members where club is null and is_active", row => row.Long(0)))
            Keep(member, season, new { season_rewards = new { season, reward = NoClubReward } });
        database.Run($"update club_members set last_points = points, best_points = max(best_points, points), all_points = all_points + points, points = 0, earned = 0");
        database.Run($"update clubs set all_points = all_points + points, seasons = seasons + 1, points = 0, percent = 100");
        FormGroups();
    }

    void End(int season, Dictionary<string, object?> club, int rank, List<Dictionary<string, object?>> ranks)
    {
        var (id, tier) = ((long)club["id"]!, (int)(long)club["tier"]!);
        var (rises, falls) = (rank <= LastToRise && tier > 1, rank >= FirstToFall && tier < ClubEconomy.LowestTier);
        var reward = ClubEconomy.Reward(tier, rank);
        var players = database.All($"select id from club_members where club = {id} and user is not null", row => row.Long(0));
        if (players.Count > 0)
        {
            var result = new
            {
                season_rewards = new { season, reward, promoted = rises, demoted = falls, last_rank = rank, last_tier = tier, last_points_multiplier = club["points_multiplier"] },
                season_ranks = ranks,
                mvp_ranks = database.All($"select * from member_records where guild_id = {id} and mvp order by last_season_rank", row => row.Record()),
            };
            foreach (var player in players)
                Keep(player, season, result);
        }
        database.Run($"update clubs set tier = {tier - (rises ? 1 : 0) + (falls ? 1 : 0)}, rewarded = rewarded + {(long)reward * players.Count} where id = {id}");
    }

    void Keep(long member, int season, object result) => database.Run($"insert or ignore into season_results values ({member}, {season}, {JsonSerializer.Serialize(result)})");

    /// <summary>Clubs with players meet in their tiers, and the game's own fill the groups up.</summary>
    void FormGroups()
    {
        var free = own.Free();
        var clubs = database.All($"select id, tier from clubs", row => (Id: row.Long(0), Tier: row.Int(1))).Except(free).ToLookup(club => club.Tier, club => club.Id);
        var band = 0;
        for (var tier = 1; tier <= ClubEconomy.LowestTier; tier++)
        {
            var groups = clubs[tier].Chunk(GroupSize).ToList();
            if (groups.Count == 0 && tier >= FirstOpenTier)
                groups.Add([]);
            foreach (var group in groups)
            {
                band++;
                foreach (var club in group)
                    database.Run($"update clubs set band = {band} where id = {club}");
                for (var i = group.Length; i < GroupSize; i++)
                    Fill(tier, band);
            }
        }
        foreach (var (id, _) in free)
            own.Remove(id);

        void Fill(int tier, int band)
        {
            // One that comes from another tier would be too strong or too weak.
            var index = free.FindIndex(club => club.Tier == tier);
            if (index < 0)
            {
                own.Add(tier, band);
                return;
            }
            database.Run($"update clubs set band = {band} where id = {free[index].Id}");
            free.RemoveAt(index);
        }
    }

    static int SeasonAt(DateTimeOffset time) => (int)Math.Floor((time - first) / length);
    static DateTimeOffset StartOf(int season) => first + season * length;
}
