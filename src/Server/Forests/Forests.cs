/*
 * Lets a player's game keep its forest here and visit those of others. Begin restores or plants
 * the caller's forest, and Update overwrites it with what the game reports. Pools, friends and
 * revenges go through Offer, which records each forest, and Visited later admits only those
 * recorded for the caller within a day. A raid takes two steps: Set stores what is hidden, and
 * EndRaid pays from that. An attack takes one. Both end by updating the two forests and telling
 * the news.
 */
namespace Server;

/// <summary>
/// Players' forests, which others raid and attack. A game tells of its own forest, and only of that; it may visit only forests that it was offered. What is taken
/// or chopped here is made good when the owner's game next tells of its forest: the news remain.
/// </summary>
public sealed class Forests(Database database, ForestBook book, ForestNews news, Deliveries deliveries) : Subject
{
    const string Home = "/api/words/forests", Separator = "|";
    const int Offered = 10, FewestOffered = 4, ForgottenAtOnce = 30, Digs = 3, LongestSocial = 100;

    static readonly TimeSpan offerHolds = TimeSpan.FromDays(1);

    public override string[] Schema =>
    [
        "create table forest_offers (user integer not null references users, forest integer not null references forests on delete cascade, at integer not null, primary key (user, forest))",
        "create table raids (id integer primary key autoincrement, user integer not null unique references users, forest integer not null references forests on delete cascade, places text not null, at integer not null)",
        "create index forest_offers_at on forest_offers (at)",
    ];

    public override string[] Times => ["forest_offers.at", "raids.at"];

    public override void Map(Routes routes)
    {
        routes.Post(Home + "/", Begin);
        routes.Get(Home + "/{forest:long}", call => Myself(call, book.Own(call, "forest")));
        routes.Put(Home + "/{forest:long}", Update);
        routes.Put(Home + "/{forest:long}/reset", Reset);
        // Leaves out forests with fewer acorns than the least that a raid of their level brings,
        // which is 18 * 2 - 6 = 30 at level 2.
        routes.Get(Home + "/raid/pool", call => Pool(call, forest => forest.MayBeRaided && forest.Acorns >= ForestEconomy.Raid(forest.Level).Least));
        routes.Post(Home + "/raid/", BeginRaid);
        routes.Put(Home + "/raid/{raid:long}", call => Once(call, EndRaid));
        routes.Get(Home + "/attack/pool", call => Pool(call, forest => forest.MayBeChopped));
        routes.Post(Home + "/attack/{opponent:long}", call => Once(call, Attack));
        // The list may contain the caller's own social id, so the own forest is taken out.
        routes.Get(Home + "/attack/friends/", call => Offer(call, "friends", book.OfFriends(call.Texts("fbids")).Where(friend => friend.Id != book.Of(call.User)?.Id)));
        routes.Get(Home + "/{forest:long}/revenges/", call => Offer(call, "revenges", news.VisitorsOf(book.Own(call, "forest")).Where(visitor => !visitor.IsOwn)));
    }

    /// <summary>A device that has nothing yet gets back the forest that its player had.</summary>
    Answer Begin(Call call) => Myself(call, book.Of(call.User) ?? book.Plant(call, ForestMap.Read(call.Object("map")) ?? new(ForestMap.Bare, ForestEconomy.TreesIn(1))));

    Answer Myself(Call call, Forest own)
    {
        var myself = own.ForGames(call.Now);
        myself["news"] = news.Of(own);
        return new() { ["myself"] = myself, ["econ"] = ForestEconomy.ForGames };
    }

    /// <summary>
    /// What the call leaves out keeps its stored value, so a game can report a single field. Any
    /// report puts raided and chopped back to 0, which opens the forest to visits again.
    /// </summary>
    Answer Update(Call call)
    {
        var own = book.Own(call, "forest");
        var level = call.Has("level") ? call.Int("level", 1, ForestEconomy.Forests) : own.Level;
        var acorns = call.Has("acorns") ? call.Int("acorns") : own.Acorns;
        var shields = call.Has("shields") ? call.Int("shields", 0, ForestEconomy.MostShields) : own.Shields;
        var trees = ForestMap.Read(call.Object("map")) ?? own.Trees;
        var social = call.Text("fbid", own.Social, LongestSocial);
        database.Run($"""
            update forests set level = {level}, acorns = {acorns}, shields = {shields}, trees = {trees}, fbid = {social}, seen = {call.Now}, raided = 0, chopped = 0
            where id = {own.Id}
            """);
        return new();
    }

    Answer Reset(Call call)
    {
        book.Clear(book.Own(call, "forest"));
        return new();
    }

    /// <summary>Players first, and forests of the game's own where there are too few.</summary>
    Answer Pool(Call call, Func<Forest, bool> isFit)
    {
        var own = book.Own(call, "forest_id");
        var level = call.Int("base_level", 1, ForestEconomy.Forests);
        var pool = book.Near(call.User, level).Where(isFit).Take(Offered).ToList();
        // With four or more in the pool the count is zero or negative, and Take adds nothing. With
        // one, up to three follow, and Invent makes those still missing. Its forests have acorns,
        // standing trees and no visits, so they fit either pool without a test.
        pool.AddRange(book.OwnNear(level).Where(isFit).Take(FewestOffered - pool.Count));
        while (pool.Count < FewestOffered)
            pool.Add(book.Invent(level, call.Now));
        var answer = Offer(call, "pool", pool);
        foreach (var (name, value) in Myself(call, own))
            answer[name] = value;
        return answer;
    }

    Answer Offer(Call call, string name, IEnumerable<Forest> forests)
    {
        // Removes at most 30 old offers in a call, whoever they belong to. Visited checks the age
        // itself, so those left over admit nobody.
        database.Run($"delete from forest_offers where rowid in (select rowid from forest_offers where at < {call.Now - offerHolds} limit {ForgottenAtOnce})");
        // The filters may query the database as the sequence runs. The array runs them once, so
        // the forests recorded are just those answered.
        var offered = forests.ToArray();
        foreach (var forest in offered)
            database.Run($"insert or replace into forest_offers values ({call.User}, {forest.Id}, {call.Now})");
        return new() { [name] = offered.Select(forest => forest.ForGames(call.Now)).ToArray() };
    }

    /// <summary>
    /// An offer isn't used up by a visit: it holds for a day, and being offered again renews it.
    /// </summary>
    Forest Visited(Call call, string number)
    {
        var forest = book.Find(call.Long(number));
        return database.Any($"select 1 from forest_offers where user = {call.User} and forest = {forest.Id} and at >= {call.Now - offerHolds}") ? forest : throw new Refusal("Forbidden");
    }

    Answer BeginRaid(Call call)
    {
        var (id, forest, places) = Set(call);
        return new() { ["raid"] = new { id, receiver_forest = forest.ForGames(call.Now), chest_options = places } };
    }

    /// <summary>A raid that was begun before and never ended makes way.</summary>
    (long Id, Forest Forest, string Places) Set(Call call)
    {
        var forest = Visited(call, "receiver_forest_id");
        if (!forest.MayBeRaided)
            throw new Refusal("Others were faster");
        // Keeps the shuffled places as text, such as "20|0|80|20", so that EndRaid counts from
        // these and not from a sum that the game names.
        var places = string.Join(Separator, ForestEconomy.Hide(forest.Level, forest.Acorns));
        // A user can have only one row in raids, so the insert would fail beside an older one.
        database.Run($"delete from raids where user = {call.User}");
        database.Run($"insert into raids (user, forest, places, at) values ({call.User}, {forest.Id}, {places}, {call.Now})");
        return (database.LastId, forest, places);
    }

    /// <summary>A game to which the answer got lost doesn't know the number: it ends "0" and names the forest.</summary>
    long Raid(Call call) => call.Long("raid") is > 0 and var id ? id
        : database.First($"select id from raids where user = {call.User} and forest = {call.Long("receiver_forest_id")}", row => row.Long(0)) is > 0 and var begun ? begun
        : Set(call).Id;

    /// <summary>Owners hear once of each visit, however often the visitor's game has to say it.</summary>
    Answer Once(Call call, Action<Call> visit)
    {
        deliveries.Once(call, () => visit(call));
        return new();
    }

    void EndRaid(Call call)
    {
        var (id, own) = (Raid(call), book.Of(call.User) ?? throw new Refusal("Forbidden"));
        // The user has to match as well, so a number alone doesn't end somebody else's raid.
        // Without a match Forest is 0, which no stored forest has.
        var raid = database.First($"select forest, places from raids where id = {id} and user = {call.User}", row => (Forest: row.Long(0), Places: row.Text(1)));
        if (raid.Forest == 0)
            throw new Refusal("Forbidden");
        var places = raid.Places.Split(Separator).Select(int.Parse).ToArray();
        // Makes the places 1 and 3 of "1|3". A piece that is no number, or is empty, becomes -1
        // and is refused below, as are repeated places and more than three.
        var dug = call.Text("selected_option_indexes").Split(Separator).Select(place => int.TryParse(place, out var index) ? index : -1).ToArray();
        if (dug.Length > Digs || dug.Distinct().Count() != dug.Length || dug.Any(index => index < 0 || index >= places.Length))
            throw new Refusal("Nobody can dig there");
        var forest = book.Find(raid.Forest);
        // The forest may hold less than when the places were filled. If 20, 20 and 80 are dug up
        // and 90 are left, 90 are taken, and the stock doesn't fall below zero.
        var acorns = Math.Min(dug.Sum(index => places[index]), forest.Acorns);
        // Without the row, the same number can't be paid out again.
        database.Run($"delete from raids where id = {id}");
        database.Run($"update forests set acorns = acorns - {acorns}, raided = raided + 1, raids_received = raids_received + 1 where id = {forest.Id}");
        database.Run($"update forests set raids_sent = raids_sent + 1 where id = {own.Id}");
        news.Tell(forest, own, $"stole {acorns} Acorns", call.Now);
    }

    /// <summary>A shield decides, and is gone then. How it went in a forest of the game's own is for the game to say.</summary>
    void Attack(Call call)
    {
        var (forest, own) = (Visited(call, "opponent"), book.Of(call.User) ?? throw new Refusal("Forbidden"));
        var tree = call.Int("tree_id", 0, forest.Trees.Length - 1);
        if (!forest.MayBeChopped || forest.Trees[tree] != ForestMap.Grown)
            throw new Refusal("Others were faster");
        // In a player's forest only the stored shields count, and the game's flag isn't read: with
        // one shield the attack fails and none is left.
        var succeeds = forest.IsOwn ? call.Flag("auto_success") : forest.Shields < 1;
        var trees = succeeds ? ForestMap.Change(forest.Trees, tree, ForestMap.Chopped) : forest.Trees;
        // A failed attack doesn't add to chopped, so it uses up none of the visits allowed. The
        // lower bound is needed for the game's own forests, where an attack may fail without any
        // shield.
        database.Run($"""
            update forests set trees = {trees}, shields = max(0, shields - {(succeeds ? 0 : 1)}), chopped = chopped + {(succeeds ? 1 : 0)}, attacks_received = attacks_received + 1
            where id = {forest.Id}
            """);
        database.Run($"update forests set attacks_sent = attacks_sent + 1 where id = {own.Id}");
        news.Tell(forest, own, succeeds ? "attacked your forest" : "tried to attack your forest", call.Now);
    }
}
