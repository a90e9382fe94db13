/*
 * Tests the rules of raids and attacks at the server's interface, without the game. Ann and Bob
 * each plant a forest in the constructor; asking for a Pool both lists forests and permits visits
 * to them, so it comes before a raid or an attack. A raid is begun by POST and ended by PUT with
 * the chosen places. Small helpers send the calls, expect a refusal, or read single values from an
 * answer.
 */
using System.Collections;

namespace Server.Tests;

/// <summary>Two players visit each other's forests. Nobody can change one that isn't theirs, or take more than there is.</summary>
public sealed class ForestTests : ServerWorld
{
    const string Home = "/api/words/forests";

    readonly ClubCaller ann, bob;
    readonly long annsForest, bobsForest;

    public ForestTests()
    {
        (ann, bob) = (new(Server.Url, "Ann", Answer), new(Server.Url, "Bob", Answer));
        (annsForest, bobsForest) = (Plant(ann, level: 5, acorns: 2000, "1111100000"), Plant(bob, level: 5, acorns: 100, "1100000000"));
    }

    [Fact]
    public void A_raid_takes_no_more_than_there_is_and_the_news_tell_of_it()
    {
        Assert.Contains(bobsForest, Pool(ann, annsForest, "raid"));
        // The pool was read while Bob had 100. The chests must be filled from the 50 that are left
        // when the raid begins.
        Tell(bob, bobsForest, ("acorns", 50));      // spent meanwhile
        var raid = (IDictionary)ann.Must("POST", Home + "/raid/", ("receiver_forest_id", bobsForest))["raid"]!;
        var places = $"{raid["chest_options"]}".Split('|').Select(int.Parse).ToArray();
        Assert.Equal((4, true), (places.Length, places.Sum() is > 0 and <= 50));
        var end = $"{Home}/raid/{raid["id"]}";
        // Refused are a place dug twice, four places at once, numbers outside of 0 to 3, and no
        // number at all. None of these ends the raid, as the proper call below still succeeds.
        foreach (var dug in new[] { "0|0", "0|1|2|3", "4", "-1", "x" })
            Refuse(ann, "PUT", end, ("selected_option_indexes", dug));
        Refuse(bob, "PUT", end, ("selected_option_indexes", "0|1|2"));
        ann.Must("PUT", end, ("selected_option_indexes", "0|1|2"));
        // The same end sent twice is refused, so the acorns can't be taken again.
        Refuse(ann, "PUT", end, ("selected_option_indexes", "0|1|2"));

        // The sum of places 0, 1 and 2, as they were dug. With chests of 20, 5, 0 and 25 that
        // would be 25, and Bob would keep 25 of his 50.
        var taken = places[..3].Sum();
        var myself = Myself(bob, bobsForest);
        Assert.Equal((50 - taken, 1), (Number(myself, "acorns"), Number(myself, "raids_received_count")));
        Assert.Equal($"Ann stole {taken} Acorns", News(myself).Single());
        // Having been raided, Bob finds Ann's forest among those on which he can take revenge.
        Assert.Equal(annsForest, Ids(bob.Must("GET", $"{Home}/{bobsForest}/revenges/"), "revenges").Single());
    }

    [Fact]
    public void A_shield_stops_one_attack_and_the_owner_makes_good_what_was_chopped()
    {
        Tell(bob, bobsForest, ("shields", 1));
        Pool(ann, annsForest, "attack");
        Refuse(ann, "POST", $"{Home}/attack/{bobsForest}", ("tree_id", 5));     // nothing grows there
        // The shield wins even over auto_success: the tree still stands, and the count of shields
        // falls from 1 to 0.
        ann.Must("POST", $"{Home}/attack/{bobsForest}", ("tree_id", 0), ("auto_success", true));
        Assert.Equal(("1100000000", 0), (Trees(Myself(bob, bobsForest)), Number(Myself(bob, bobsForest), "shields")));
        // No shield is left, so tree 0 goes from 1 to 2. The permission from the one Pool call
        // still holds for this second attack.
        ann.Must("POST", $"{Home}/attack/{bobsForest}", ("tree_id", 0));
        Assert.Equal("2100000000", Trees(Myself(bob, bobsForest)));
        // The latest news come first.
        Assert.Equal(["Ann attacked your forest", "Ann tried to attack your forest"], News(Myself(bob, bobsForest)));
        Tell(bob, bobsForest, ("map", Map("1100000000")));
        Assert.Equal("1100000000", Trees(Myself(bob, bobsForest)));
    }

    [Fact]
    public void Only_what_was_offered_can_be_visited_and_only_ones_own_forest_changed()
    {
        // Neither pool has been asked for, so the forest can't be visited although its id is
        // known.
        Refuse(ann, "POST", Home + "/raid/", ("receiver_forest_id", bobsForest));
        Refuse(ann, "POST", $"{Home}/attack/{bobsForest}", ("tree_id", 0));
        Refuse(ann, "PUT", $"{Home}/{bobsForest}", ("acorns", 0));
        Refuse(ann, "PUT", $"{Home}/{bobsForest}/reset");
        Refuse(ann, "GET", $"{Home}/{bobsForest}");
        Refuse(ann, "GET", $"{Home}/{bobsForest}/revenges/");
        // One wrong value goes in each call, and to Ann's own forest, so that a refusal can be due
        // to nothing but the value. The map has a plain 7 where a tree is expected.
        foreach (var wrong in new (string, object?)[] { ("acorns", -1), ("level", 51), ("shields", 4), ("map", new Hashtable { ["area"] = new[] { new[] { 7 } } }) })
            Refuse(ann, "PUT", $"{Home}/{annsForest}", wrong);
        Assert.Equal(2000, Number(Myself(ann, annsForest), "acorns"));
    }

    [Fact]
    public void Who_is_away_is_visited_three_times_at_most()
    {
        // Far more than three visits can take, so it is the count of visits that ends them and not
        // an empty forest.
        Tell(bob, bobsForest, ("acorns", 100_000));
        for (var visit = 0; visit < 3; visit++)
        {
            Assert.Contains(bobsForest, Pool(ann, annsForest, "raid"));
            var raid = (IDictionary)ann.Must("POST", Home + "/raid/", ("receiver_forest_id", bobsForest))["raid"]!;
            ann.Must("PUT", $"{Home}/raid/{raid["id"]}", ("selected_option_indexes", "1"));
        }
        Assert.DoesNotContain(bobsForest, Pool(ann, annsForest, "raid"));
        // Having been offered before doesn't help: the limit holds when a raid is begun as well as
        // in the pool.
        Refuse(ann, "POST", Home + "/raid/", ("receiver_forest_id", bobsForest));
        // A word from the owner shows that he is back, and the forest can be visited again.
        Tell(bob, bobsForest, ("acorns", 100_000));
        Assert.Contains(bobsForest, Pool(ann, annsForest, "raid"));
    }

    [Fact]
    public void Where_players_are_few_the_game_has_forests_of_its_own()
    {
        // Bob stays at level 5, too far away to be an opponent, so all four places of the pool go
        // to forests that the server made.
        Tell(ann, annsForest, ("level", 30));
        var answer = ann.Must("GET", Home + "/attack/pool", ("forest_id", annsForest), ("base_level", 30));
        var pool = ((IList)answer["pool"]!).Cast<IDictionary>().ToArray();
        Assert.Equal(4, pool.Length);
        // Each lies at most one level away and has at least one grown tree, without which an
        // attack would have no aim.
        Assert.All(pool, forest => Assert.True(forest["auto_created"] is true && Number(forest, "level") is >= 29 and <= 31 && Trees(forest).Contains('1')));
        Assert.Equal(50, ((IList)((IDictionary)answer["econ"]!)["forests"]!).Count);
    }

    [Fact]
    public async Task Who_plunders_on_and_on_doesnt_fill_the_server()
    {
        using var robber = await new Installation(Server.Url).Enter();
        var home = (await robber.Must("POST", Home + "/")).GetProperty("myself").GetProperty("id").GetInt64();
        var seen = new HashSet<long>();
        for (var visit = 0; visit < 400; visit++)
        {
            // Takes the first forest offered and empties three of its chests, 400 times over, so
            // that forests used up have to be replaced.
            var forest = (await robber.Must("GET", $"{Home}/raid/pool?forest_id={home}&base_level=2")).GetProperty("pool")[0].GetProperty("id").GetInt64();
            seen.Add(forest);
            var raid = (await robber.Must("POST", Home + "/raid/", new { receiver_forest_id = forest })).GetProperty("raid").GetProperty("id").GetInt64();
            await robber.Must("PUT", $"{Home}/raid/{raid}", new { selected_option_indexes = "0|1|2" });
        }
        // With a new forest for each visit there would be 400 ids. The upper bound shows that the
        // server comes back to those it has.
        Assert.InRange(seen.Count, 4, 62);
    }

    static long Plant(ClubCaller player, int level, int acorns, string trees)
    {
        var forest = Convert.ToInt64(((IDictionary)player.Must("POST", Home + "/", ("map", Map(trees)))["myself"]!)["id"]);
        // Planting again must give the same id, so a player who repeats the call doesn't end up
        // with two forests.
        Assert.Equal(forest, Convert.ToInt64(((IDictionary)player.Must("POST", Home + "/", ("map", Map(trees)))["myself"]!)["id"]));     // its answer was lost
        Tell(player, forest, ("level", level), ("acorns", acorns));
        return forest;
    }

    static void Tell(ClubCaller player, long forest, params (string, object?)[] values) => player.Must("PUT", $"{Home}/{forest}", values);

    /// <summary>
    /// Whatever isn't a plain true counts as refused, a missing field included. The message names
    /// the call, as several are tried in a loop.
    /// </summary>
    static void Refuse(ClubCaller player, string verb, string path, params (string, object?)[] values) => Assert.False(player.Send(verb, path, values)["success"] is true, $"{verb} {path}");

    /// <summary>
    /// Base level 5 is where the constructor plants both forests, so they are in reach of each
    /// other.
    /// </summary>
    static long[] Pool(ClubCaller player, long forest, string kind) => Ids(player.Must("GET", $"{Home}/{kind}/pool", ("forest_id", forest), ("base_level", 5), ("acorns", 336)), "pool");

    static long[] Ids(IDictionary answer, string list) => [.. ((IList)answer[list]!).Cast<IDictionary>().Select(forest => Convert.ToInt64(forest["id"]))];

    static IDictionary Myself(ClubCaller player, long forest) => (IDictionary)player.Must("GET", $"{Home}/{forest}")["myself"]!;

    static string[] News(IDictionary myself) => [.. ((IList)myself["news"]!).Cast<IDictionary>().Select(news => $"{news["msg"]}")];

    static int Number(IDictionary forest, string name) => Convert.ToInt32(forest[name]);

    /// <summary>
    /// The reverse of Map: reads the first row of the area back into one digit for each tree, so
    /// that maps can be compared as text.
    /// </summary>
    static string Trees(IDictionary forest) => string.Concat(((IList)((IList)((IDictionary)forest["map"]!)["area"]!)[0]!).Cast<IDictionary>().Select(tree => tree["status"]));

    static Hashtable Map(string trees) => new()
    {
        ["area"] = new[] { trees.Select((status, id) => new Hashtable { ["type"] = "tree", ["id"] = id, ["status"] = status - '0' }).ToArray() },
    };
}
