/*
 * Lists a leaderboard that ended a minute ago, while its prize can still be collected, and checks
 * that the final rank is paid by its bracket: rank 3 lies between 2 and 3 and gives 250.
 */
namespace Game.Tests;

public sealed class LeaderboardPrizeTests : EventWorld
{
    static LeaderboardEventHandler Ranked => Features.Get<LeaderboardEventHandler>()!;

    static void List(int finalRank, bool isRewarded) => List(Run("Leaderboard", """{"value":[{"min":1,"max":1,"rew":500},{"min":2,"max":3,"rew":250},{"min":4,"max":-1,"rew":0}]}""",
        $$"""{"leaderboard":[],"apples":70,"rank":{{finalRank}},"index":{{finalRank}},"final_rank":{{finalRank}},"rewarded":{{(isRewarded ? "true" : "false")}}}""", start: -2 * Hour, end: -60));

    [Theory]
    [InlineData(1, false, 500)]
    [InlineData(3, false, 250)]
    [InlineData(3, true, 0)]        // collected on another device
    [InlineData(4, false, 0)]
    public void The_final_rank_pays_once_whatever_the_server_says_later(int rank, bool isRewarded, int coins)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List(rank, isRewarded);
        var before = Currency.Coins.Balance;
        Assert.Equal(coins > 0, Ranked.Collect());
        Restart();
        // The server now says that nothing was collected, even where it said otherwise before.
        // What the game saved must outweigh that, or the restart would pay a second time.
        List(rank, isRewarded: false);
        Assert.False(Ranked.Collect());
        Assert.Equal(before + coins, Currency.Coins.Balance);
        Ranked.AcceptDefeat();
        Assert.DoesNotContain(Ranked, GameEventsManager.Current);
    }
}
