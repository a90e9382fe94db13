/*
 * Lets the game's own raid manager play against Bob, who calls the server directly. The
 * constructor brings the forest manager and the raids into play; OnServerSync then fetches the
 * opponents, and the tests wait with Until for what the answers change. Results are read from both
 * ends: from the manager's data and the Player, and from the news that the server keeps for Bob's
 * forest.
 */
using System.Collections;
using Zentivo;

namespace Server.Tests;

/// <summary>The game visits a real player's forest, and is visited.</summary>
public sealed class ForestClientTests : ServerWorld
{
    const string Home = "/api/words/forests";

    readonly RaidAttackManager raids = new();
    readonly ClubCaller bob;

    protected override WordGames.GameNames Title => WordGames.GameNames.Zentivo;

    static ZentivoPlayer Player => ZentivoPlayer.Instance;

    public ForestClientTests()
    {
        bob = new(Server.Url, "Bob", Answer);
        PlayWith(new ZentivoForestManager(), raids);
    }

    [Fact]
    public void Both_learn_of_each_other()
    {
        var bobs = Plant(bob, level: 2, acorns: 900, grown: 8);
        (Player.currentForestID, Player.forestMapData, Player.acorns) = (2, Map.Of(15, 6), 500);
        raids.OnServerSync();
        Until(() => raids.Data.cachedOpponentPoolRaid.Contains(bobs) && raids.Data.cachedOpponentPoolAttack.Contains(bobs));
        // The first sync must not put the server's younger forest in place of the player's.
        Assert.Equal((2, 6, 500), (Player.currentForestID, Player.forestMapData.CurrentForestGrowth(true), Player.acorns));      // further than what the server has

        var opponent = raids.GetRaidRandomOpponent();
        Assert.Equal((bobs, "Bob"), (opponent.serverId, opponent.name));
        raids.InitializeRaid(opponent);
        // InitializeRaid has options at once, and the server's answer replaces them. Digging waits
        // for that, since the news state the sum that the server reckons from its own options.
        var local = raids.currentRaidPickerOptions;
        Until(() => raids.currentRaidPickerOptions != local);
        var stolen = raids.Dig(0) + raids.Dig(2) + raids.Dig(3);
        raids.ConcludeRaid();
        Until(() => News(bobs).Contains($"stole {stolen} Acorns"));
        raids.ServerAPI.ResolveAttack(bobs, 0, null);
        Until(() => News(bobs).Contains("attacked your forest"));

        // He takes revenge.
        raids.FlushPlayerData();
        // Asking for the revenges comes first, because the server refuses an attack on a forest
        // that it hasn't offered to the caller.
        bob.Must("GET", $"{Home}/{bobs}/revenges/");
        bob.Must("POST", $"{Home}/attack/{Player.forestServerId}", ("tree_id", 1));
        raids.ServerAPI.GetForestProfile(_ => { });
        Until(() => raids.Data.UnseenNewsCount == 1);
        Assert.Equal("Bob attacked your forest", raids.Data.NewsArticles[0].message);
        var revenge = new List<UserForestProfile>();
        raids.GetRevengeOpponentPool(revenge.AddRange);
        Until(() => revenge.Count > 0);
        Assert.Equal(bobs, revenge.Single().serverId);
    }

    [Fact]
    public void A_raid_that_is_over_before_its_beginning_is_answered_is_heard_of_once()
    {
        var bobs = Plant(bob, level: 2, acorns: 900, grown: 8);
        (Player.currentForestID, Player.forestMapData) = (2, Map.Of(15, 6));
        raids.OnServerSync();
        Until(() => raids.Data.cachedOpponentPoolRaid.Contains(bobs));
        raids.InitializeRaid(raids.Data.GetUserProfile(bobs)!);
        raids.Dig(0);
        // Nothing waits for the server between beginning, digging and concluding, so the end of
        // the raid is there before its beginning has been answered.
        raids.ConcludeRaid();
        raids.InitializeRaid(UserForestProfile.CreateDummyProfile(2, 0, 1));
        // The news alone wouldn't do: the list of paid calls must be empty too, or a call still
        // waiting in it could bring a second theft after the check.
        Until(() => News(bobs).Contains("stole") && Preferences.GetText("paid_calls") == "[]");
        // One "stole" splits the text into two parts, a second one would make three.
        Assert.Equal(2, News(bobs).Split("stole").Length);
    }

    [Fact]
    public void A_new_device_gets_back_the_forest_that_its_player_had()
    {
        raids.OnServerSync();
        Until(() => RaidAttackServerController.IsInitialResponseSuccess);
        (Player.currentForestID, Player.forestMapData, Player.acorns) = (5, Map.Of(20, 9), 700);
        var bobs = Plant(bob, level: 5, acorns: 100, grown: 1);
        raids.FlushPlayerData();
        // Bob's pool at level 5 shows when the flushed forest has reached the server: its 700
        // acorns appear there. Wiping the player sooner could lose them.
        while (!Json.Write(bob.Must("GET", Home + "/attack/pool", ("forest_id", bobs), ("base_level", 5))["pool"]).Contains(":700"))
            Thread.Sleep(100);

        // The id stays while the progress goes. With the mark of the first call deleted as well,
        // the next sync asks for the forest anew.
        Player.CreateNewPlayer(Player.id);
        Preferences.Delete(ServerAddress.KeyHere("PP_Raids_InitCall"));
        raids.OnServerSync();
        Until(() => RaidAttackServerController.IsInitialResponseSuccess);
        Assert.Equal((5, 9, 700), (Player.currentForestID, Player.forestMapData.CurrentForestGrowth(true), Player.acorns));
    }

    string News(int forest) => Json.Write(((IDictionary)bob.Must("GET", $"{Home}/{forest}")["myself"]!)["news"]);

    static int Plant(ClubCaller player, int level, int acorns, int grown)
    {
        var map = Map.Of(15, grown).Encode();
        var forest = Convert.ToInt32(((IDictionary)player.Must("POST", Home + "/", ("map", map))["myself"]!)["id"]);
        // The forest begins with its map alone; level and acorns follow in a second call, once the
        // id is known.
        player.Must("PUT", $"{Home}/{forest}", ("level", level), ("acorns", acorns));
        return forest;
    }
}
