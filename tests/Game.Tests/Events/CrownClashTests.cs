/*
 * Checks the crown clash against a simulated rival: how RivalSchedule spreads crowns over the
 * hours, and who gets the pool at the end. A MovableClock stands in for the device time, so a test
 * can jump past the end of the event.
 */
namespace Game.Tests;

public sealed class CrownClashTests : EventWorld
{
    readonly MovableClock clock = new();

    static PvpCrownClashEvent Clash => Features.Get<PvpCrownClashEvent>()!;

    public CrownClashTests() => DateTimeCheat.Device = clock;

    [Fact]
    public void The_rival_earns_all_of_its_crowns_by_the_end_and_none_from_before_the_player_came()
    {
        for (var seed = 0; seed < 200; seed++)
        {
            var hours = RivalSchedule.Make(437, 3, new(seed));
            Assert.Equal((72, 437), (hours.Length, RivalSchedule.Score(hours, 0, 72)));
            Assert.DoesNotContain(hours, crowns => crowns < 0);
            // Someone who joins at hour 47.5 gets nothing counted from the hour already begun; the
            // rival scores from hour 48 on.
            Assert.Equal(hours[48..].Sum(), RivalSchedule.Score(hours, 47.5, 72));
        }
        // A running hour counts in part: 10 + 0 + half of 20 = 20.
        Assert.Equal(20, RivalSchedule.Score([10, 0, 20], 0, 2.5));
    }

    [Theory]
    [InlineData(0, 100, 25)]        // level with the rival: a win
    [InlineData(-1, 0, 0)]
    [InlineData(500, 500, 140)]     // the largest pool
    public void The_better_one_has_the_pool_once_the_time_is_up(int ahead, int coins, int golden)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 12);
        List(Run("CrownClashPvP", """{"ai_min":300,"ai_max":301}""", end: 3 * Day));
        NetworkConnectivityPinger.Connected = false;
        // Earned offline, these 50 must not count; otherwise the player who is one short would
        // win.
        Clash.OnGoldenEarned(50);
        NetworkConnectivityPinger.Connected = true;
        Clash.OnGoldenEarned(300 + ahead);
        Assert.False(Clash.Collect());

        clock.Time += TimeSpan.FromDays(3.01);
        var (coinsBefore, goldenBefore) = (Currency.Coins.Balance, Currency.Golden.Balance);
        Assert.Contains(Clash, GameEventsManager.Current);
        Assert.Equal(coins > 0, Clash.Collect());
        // A second call must not pay the pool again.
        Assert.False(Clash.Collect());
        Assert.Equal((coinsBefore + coins, goldenBefore + golden), (Currency.Coins.Balance, Currency.Golden.Balance));
        Clash.AcceptDefeat();
        Assert.DoesNotContain(Clash, GameEventsManager.Current);
    }
}
