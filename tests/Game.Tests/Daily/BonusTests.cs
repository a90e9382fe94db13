/*
 * Checks the daily coin box against a clock the test can move, and the prize draws of the wheel
 * and the slot machine against many random draws. The constructor puts the clock in place before
 * it creates the bonus feature, then raises the player to level 40. The clock stands still until a
 * test moves it, so the time of collecting can be compared exactly.
 */
namespace Game.Tests;

public sealed class BonusTests : TitleWorld
{
    readonly MovableClock clock = new();
    readonly DailyBonusManager bonus = new();

    public BonusTests()
    {
        DateTimeCheat.Device = clock;
        Features.Create([bonus]);
        App.Player.level = 40;
    }

    [Theory]
    [InlineData(23.9, false)]
    [InlineData(24.1, true)]
    [InlineData(-0.1, false)]       // the clock was set by a few minutes
    [InlineData(-24 * 400, true)]   // the clock was a year ahead
    public void The_next_box_comes_a_day_later(double hours, bool isReady)
    {
        // Collecting must pay at once, report the same amount it paid, and return 0 when tried
        // again. A last collection slightly in the future keeps the box closed, but one far ahead
        // opens it, or the player would wait for a year.
        Assert.True(bonus.IsReadyToCollect);
        var coins = Currency.Coins.Balance;
        var won = bonus.Collect(forVideo: false);
        Assert.True(won > 0);
        Assert.Equal(coins + won, Currency.Coins.Balance);
        Assert.Equal(0, bonus.Collect(forVideo: false));
        Assert.Equal(DateTimeCheat.UtcNow, App.Player.last_daily_coins);
        clock.Time += TimeSpan.FromHours(hours);
        Assert.Equal(isReady, bonus.IsReadyToCollect);
    }

    [Fact]
    public void The_first_box_is_ready_while_the_clock_runs_on()
    {
        // Here time passes between the question and the collection, unlike with the standing clock
        // of the other tests.
        DateTimeCheat.Device = TimeProvider.System;
        Assert.True(bonus.IsReadyToCollect);
        Assert.True(bonus.Collect(forVideo: false) > 0);
    }

    [Fact]
    public void The_wheel_is_full_and_offers_every_kind()
    {
        for (var seed = 0; seed < 100; seed++)
        {
            var prizes = WheelPrizes.Draw(new(seed));
            Assert.Equal(WheelPrizes.Wedges, prizes.Count);
            Assert.Equal(WheelPrizes.Wedges, prizes.Distinct().Count());
            Assert.Contains(prizes, prize => prize.Currency == Currency.Coins);
        }
        // With both award lists empty the wheel must still fill its wedges from what is left.
        App.getGameEcon.bonusGameWheelAwardCoins_NoPets = App.getGameEcon.bonusGameWheelAwardGoldenCurrency_NoPets = [];
        Assert.Equal(WheelPrizes.Wedges, WheelPrizes.Draw(new(1)).Count);
    }

    [Fact]
    public void The_reels_can_show_whatever_they_pay()
    {
        var random = new Random(5);
        for (var i = 0; i < 20_000; i++)
        {
            var prize = SlotMachineEconomy.Draw(hasPets: true, random);
            // Amounts are either two digits or whole hundreds up to 900: 45 and 300 pass, 250
            // fails.
            Assert.True(prize.Amount is >= 10 and < 100 || prize.Amount is >= 100 and <= 900 && prize.Amount % 100 == 0, prize.ToString());
        }
    }
}
