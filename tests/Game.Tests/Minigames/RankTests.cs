/*
 * Climbs the shared rank ladder through MinigameManager and reads the result back from the stored
 * MinigamePlayerData. Enter opens the lobby, names the small game in a Bootstrapper and loads the
 * framework scene, after which the manager exists. Win then completes levels and confirms each
 * stop on the way. The other tests cover restarting at a flag, the price of continuing, and
 * ladders sent by the server.
 */
using QMB.Minigames;

namespace Game.Tests;

/// <summary>The ladder that all small games share, climbed by levels won in its trial.</summary>
public sealed class RankTests : BoardWorld
{
    static MinigameManager Enter()
    {
        OpenLobby(playerLevel: 200);
        Engine.Scenes.Create("start", new Bootstrapper { CurrentMinigame = 16 });
        Engine.Scenes.Load("minigame_framework");
        Frame(30);
        return MinigameManager.Instance!;
    }

    /// <summary>Wins levels, and goes on past flags and ranks.</summary>
    static void Win(MinigameManager manager, int levels)
    {
        for (var i = 0; i < levels; i++)
            if (manager.HandleLevelComplete())
            {
                Popups.CloseAll();
                manager.HandleCheckpointRankUpContinue();
            }
    }

    /// <summary>
    /// A rank takes 100 levels and holds seven flags, the last being the step to the next rank. So
    /// 130 wins make 7 + 3 = 10 flags. After 600 wins all 42 are passed, and the rank stays at 5,
    /// as there is none above it.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 0, 0)]
    [InlineData(5, 0, 5, 1)]
    [InlineData(99, 0, 75, 6)]
    [InlineData(100, 1, 0, 7)]
    [InlineData(130, 1, 25, 10)]
    [InlineData(599, 5, 75, 41)]
    [InlineData(600, 5, 0, 42)]
    public void Flags_and_ranks_are_kept_as_they_are_passed(int won, int rank, int checkpoint, int toCollect)
    {
        var manager = Enter();
        Win(manager, won);
        var kept = MinigamePlayerData.Load("Snake");
        Assert.Equal((rank, checkpoint, toCollect), (kept.rankIndex, kept.checkpointLevel, kept.checkpointsReached));
    }

    [Fact]
    public void Who_stops_goes_on_at_the_last_flag_and_is_paid_once()
    {
        var manager = Enter();
        Win(manager, 12);
        manager.HandleGameRestart();
        // Twelve wins lie past the flag at 5 but before the next one, so the restart drops seven
        // levels.
        Assert.Equal(5, manager.GetCurrentPlayerLevel);
        var coins = Currency.Coins.Balance;
        Popups.Open(new MinigamesGameOver_Window());
        Frame(60);
        Tap("Collect");
        Frame(60);
        Assert.Equal((coins + 2, 0), (Currency.Coins.Balance, MinigamePlayerData.Load("Snake").checkpointsReached));
    }

    [Fact]
    public void Each_continue_costs_more_than_the_one_before()
    {
        var manager = Enter();
        Currency.Coins.Set(70);
        Assert.True(manager.BuyContinue());
        Assert.False(manager.BuyContinue());
        // The first continue takes 25 of the 70 coins. The next costs 50, more than the 45 left,
        // so it is refused and nothing is paid.
        Assert.Equal((45m, 50m), (Currency.Coins.Balance, manager.GetCurrentContinueCost));
    }

    /// <summary>
    /// Without ranks, or with a rank that has no checkpoints, the first rank still ends at 100. A
    /// usable list is taken as it is and ends at its own 10.
    /// </summary>
    [Theory]
    [InlineData("""{ "ranks": [] }""", 100)]
    [InlineData("""{ "ranks": [{ "level": 0, "name": "None" }] }""", 100)]
    [InlineData("""{ "ranks": [{ "level": 0, "name": "None", "checkpoints": [3, 10] }] }""", 10)]
    public void A_ladder_of_the_servers_holds_when_one_can_climb_it(string econ, int firstRankEnds)
    {
        var ladder = new MinigameRankData();
        ladder.Read((System.Collections.IList)((System.Collections.IDictionary)Json.Read(econ)!)["ranks"]!);
        Assert.Equal(firstRankEnds, ladder.ranks[0].rankCheckpoints[^1]);
    }
}
