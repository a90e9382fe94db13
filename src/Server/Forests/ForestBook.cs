/*
 * Stores all forests in one table, where a missing user marks one of the game's own, and reads
 * them through the view forest_records. Of, Own and Find fetch a single forest, while Near,
 * OwnNear and OfFriends gather some to visit. Plant and Invent write a row and read it back
 * through the view, so that callers get the same record as from a search. Forests updates this
 * table with statements of its own and relies on its columns too.
 */
namespace Server;

/// <summary>All forests: those of players, as their games last told of them, and the game's own.</summary>
public sealed class ForestBook(Database database) : Subject
{
    const int Faces = 25, FirstAcorns = 10, MostTogether = 50;

    /// <summary>Of the game's own.</summary>
    const int MostOfLevel = 20;

    /// <summary>Players' forests of each level, when some are looked for.</summary>
    const int LookedAt = 8;

    static readonly string[] names = Rules.Read<World>("Clubs/world.json").Members;

    sealed record World(string[] Members);

    /// <summary>
    /// The view prefers a club member's name and avatar to those kept with the forest, and says
    /// 'Player' when there is no member's name and the stored one is empty. Read takes its columns
    /// by position.
    /// </summary>
    public override string[] Schema =>
    [
        """
        create table forests (
            id integer primary key autoincrement,
            user integer unique references users,
            name text not null default '',
            avatar integer not null default 0,
            fbid text not null default '',
            level integer not null,
            acorns integer not null,
            shields integer not null default 0,
            trees text not null,
            seen integer not null,
            raided integer not null default 0,
            chopped integer not null default 0,
            raids_sent integer not null default 0,
            raids_received integer not null default 0,
            attacks_sent integer not null default 0,
            attacks_received integer not null default 0)
        """,
        "create index forests_level on forests (level)",
        "create index forests_fbid on forests (fbid)",
        """
        create view forest_records as select f.id, f.user, coalesce(m.name, nullif(f.name, ''), 'Player') as name, coalesce(m.avatar, f.avatar) as avatar, f.fbid, f.level, f.acorns,
            f.shields, f.trees, f.seen, f.raided, f.chopped, f.raids_sent, f.raids_received, f.attacks_sent, f.attacks_received
            from forests f left join club_members m on m.user = f.user
        """,
        "create index forests_own on forests (level) where user is null",
    ];

    public override string[] Times => ["forests.seen"];

    public override void Map(Routes routes) { }

    /// <summary>The caller's own.</summary>
    internal Forest? Of(long user) => database.First($"select * from forest_records where user = {user}", Read);

    /// <summary>The caller's own, when the call gives its number.</summary>
    internal Forest Own(Call call, string number) => Of(call.User) is { } own && own.Id == call.Long(number) ? own : throw new Refusal("Forbidden");

    internal Forest Find(long id) => database.First($"select * from forest_records where id = {id}", Read) ?? throw new Refusal("There is no such forest");

    /// <summary>Some of others, in no order. However many there are, few are looked at: those that follow anywhere among them.</summary>
    internal List<Forest> Near(long user, int level)
    {
        // Draws a start from 0 to the highest id. If that is 60, each level is searched from id 60
        // upwards and then, while fewer than eight are found, from the lowest id up to 59.
        var anywhere = Random.Shared.NextInt64(database.First($"select max(id) from forests", row => row.Long(0)) + 1);
        var found = new List<Forest>();
        for (var near = level - 1; near <= level + 1; near++)
        {
            var after = database.All($"select * from forest_records where level = {near} and id >= {anywhere} and user is not null and user != {user} order by id limit {LookedAt}", Read);
            found.AddRange(after);
            // Fills only what the first search left of the eight. The two ranges don't overlap, so
            // no forest comes twice.
            found.AddRange(database.All($"select * from forest_records where level = {near} and id < {anywhere} and user is not null and user != {user} order by id limit {LookedAt - after.Count}", Read));
        }
        // The forests were gathered level by level. Pool takes the first ten that fit, so
        // unshuffled they would come mostly from the lowest level.
        return [.. found.Shuffle()];
    }

    /// <summary>
    /// Ordering by random() has to go through all matches; Invent keeps them few, as it stops
    /// adding to a level that has MostOfLevel.
    /// </summary>
    internal List<Forest> OwnNear(int level) => database.All(
        $"select * from forest_records where user is null and level between {level - 1} and {level + 1} order by random() limit {MostTogether}", Read);

    /// <summary>
    /// Forests without a social id store an empty text, so an empty id would match all of them.
    /// </summary>
    internal List<Forest> OfFriends(string[] social) =>
        [.. social.Where(id => id.Length > 0).Take(MostTogether).SelectMany(id => database.All($"select * from forest_records where fbid = {id} and user is not null limit {MostTogether}", Read))];

    /// <summary>
    /// The level follows from the number of trees: 12 don't fit into the 10 of level 1, so it
    /// becomes 2. A user can have one forest only, so call this just when Of finds none.
    /// </summary>
    internal Forest Plant(Call call, string trees)
    {
        var level = ForestEconomy.FirstWith(trees.Length);
        database.Run($"insert into forests (user, level, acorns, trees, seen, avatar) values ({call.User}, {level}, {FirstAcorns}, {trees}, {call.Now}, {Random.Shared.Next(Faces)})");
        return Of(call.User)!;
    }

    internal void Clear(Forest forest) => database.Run($"""
        update forests set level = 1, acorns = {FirstAcorns}, shields = 0, trees = {new string(ForestMap.Bare, ForestEconomy.TreesIn(1))}, raids_sent = 0, raids_received = 0,
            attacks_sent = 0, attacks_received = 0
        where id = {forest.Id}
        """);

    /// <summary>One of the game's own, with more in it than a raid can take. Where there are many already, a plundered one recovers.</summary>
    internal Forest Invent(int level, DateTimeOffset now)
    {
        // Moves the level by -1, 0 or 1 and keeps it within 2 to 50.
        level = Math.Clamp(level + Random.Shared.Next(-1, 2), ForestEconomy.FirstWithVisitors, ForestEconomy.Forests);
        var trees = ForestEconomy.TreesIn(level);
        // Of 20 trees 6 to 19 stand, so there is something to chop.
        var map = new string(ForestMap.Grown, Random.Shared.Next(trees / 3, trees)).PadRight(trees, ForestMap.Bare);
        var acorns = ForestEconomy.Raid(level).Most * Random.Shared.Next(2, 8);
        if (database.First($"select count(*) from forests where user is null and level = {level}", row => row.Int(0)) >= MostOfLevel)
        {
            // Takes the most visited one, and among equals the one with the fewest acorns. Its
            // visits go back to 0, so it may be raided and chopped again.
            var plundered = database.First($"select id from forests where user is null and level = {level} order by raided + chopped desc, acorns limit 1", row => row.Long(0));
            database.Run($"update forests set acorns = {acorns}, trees = {map}, seen = {now}, raided = 0, chopped = 0 where id = {plundered}");
            return Find(plundered);
        }
        database.Run($"""
            insert into forests (name, avatar, level, acorns, shields, trees, seen)
            values ({Random.Shared.GetItems(names, 1)[0]}, {Random.Shared.Next(Faces)}, {level}, {acorns}, {Random.Shared.Next(2)}, {map}, {now})
            """);
        return Find(database.LastId);
    }

    static Forest Read(Row row) => new(row.Long(0), row.IsNull(1), row.Text(2), row.Int(3), row.Text(4), row.Int(5), row.Int(6), row.Int(7), row.Text(8), row.Time(9), row.Int(10), row.Int(11),
        [row.Int(12), row.Int(13), row.Int(14), row.Int(15)]);
}
