namespace Server;

/// <summary>
/// Clubs of the game's own making, so that nobody plays alone. Their members score evenly through the season and say little; games mark them. Players
/// may join them like any other.
/// </summary>
public sealed class OwnClubs(Database database, ClubBook book, ClubWall wall) : Subject
{
    sealed record World(string[] First, string[] Second, string[] Mottos, string[] Members);

    const int Emblems = 20, Faces = 25, FewestMembers = 5, MostGolden = 3000, Sayings = 8;

    /// <summary>Points a day of a whole club in the lowest tier, and how much more it is in each tier above.</summary>
    const double SlowestClub = 4, FastestClub = 45, MoreByTier = 1.3;

    static readonly World world = Rules.Read<World>("Clubs/world.json");
    static readonly TimeSpan beforeAnswer = TimeSpan.FromMinutes(1), betweenSayings = TimeSpan.FromHours(20);

    public override void Map(Routes routes) { }

    public void Add(int tier, int band, int season)
    {
        var random = Random.Shared;
        var coins = random.Next(5000);
        var (level, room) = ClubEconomy.LevelFor(coins);
        var isFull = random.Next(8) == 0;
        var count = isFull ? room : random.Next(FewestMembers, room);
        database.Run($"""
            insert into clubs (name, motto, avatar, is_private, requirement, is_own, tier, band, season, coins, level, room)
            values ({NewName()}, {Pick(world.Mottos)}, {random.Next(Emblems)}, {random.Next(5) == 0}, {(random.Next(6) == 0 ? ClubEconomy.Requirements[1] : 0)}, {true}, {tier}, {band}, {season}, {coins}, {level}, {room})
            """);
        var club = database.LastId;
        var pace = double.Lerp(SlowestClub, FastestClub, random.NextDouble()) * Math.Pow(MoreByTier, ClubEconomy.LowestTier - tier) / count;
        foreach (var (index, name) in world.Members.Shuffle().Take(count).Index())
            database.Run($"""
                insert into club_members (club, role, name, avatar, level, golden, pace)
                values ({club}, {(int)(index == 0 ? ClubRole.Leader : ClubRole.Member)}, {name}, {random.Next(Faces)}, {random.Next(20, 900)}, {random.Next(MostGolden)}, {pace * (0.5 + random.NextDouble())})
                """);
    }

    public void Remove(long club)
    {
        database.Run($"delete from club_wall where club = {club}");
        database.Run($"delete from club_members where club = {club} and user is null");
        database.Run($"delete from clubs where id = {club}");
    }

    /// <summary>Their points in one group, at this time of the season.</summary>
    public void Score(int band, TimeSpan played)
    {
        var days = played.TotalDays;
        database.Run($"""
            update clubs set points = points + (select coalesce(sum(cast(pace * {days} as integer) - points), 0) from club_members where club = clubs.id and user is null)
            where band = {band} and is_own
            """);
        database.Run($"update club_members set points = cast(pace * {days} as integer) where club in (select id from clubs where band = {band} and is_own) and user is null");
    }

    /// <summary>Who asked a minute ago to be let in is let in, as long as there is room.</summary>
    public IEnumerable<(ClubMember Member, long Club)> Answered(DateTimeOffset now) => database.All($"""
        select member, club from club_requests join clubs on clubs.id = club
        where is_own and not is_invitation and at <= {now - beforeAnswer} and members < room
        """, row => (book.Member(row.Long(0)), row.Long(1)));

    /// <summary>Where players listen, somebody says something now and then.</summary>
    public void Chat(DateTimeOffset now)
    {
        foreach (var club in database.All($"""
            select id from clubs where is_own and players > 0
            and not exists (select 1 from club_wall where club = clubs.id and at > {now - betweenSayings})
            """, row => row.Long(0)))
            Say(club, $"saying{Random.Shared.Next(1, Sayings + 1)}", now);
    }

    public void Greet(long club, string name, DateTimeOffset now) => Say(club, "greeting", now, name);

    /// <summary>Does nothing in a club without members of the game's own.</summary>
    void Say(long club, string key, DateTimeOffset now, params string[] words)
    {
        if (database.First($"select name from club_members where club = {club} and user is null order by random() limit 1", row => row.Text(0)) is { } name)
            wall.SayText(club, name, key, now, words);
    }

    string NewName()
    {
        var name = $"{Pick(world.First)} {Pick(world.Second)}";
        for (var number = 2; database.Any($"select 1 from clubs where name = {name}"); number++)
            name = number < 6 ? $"{Pick(world.First)} {Pick(world.Second)}" : $"{Pick(world.First)} {Pick(world.Second)} {number}";
        return name;
    }

    static string Pick(string[] from) => Random.Shared.GetItems(from, 1)[0];
}
