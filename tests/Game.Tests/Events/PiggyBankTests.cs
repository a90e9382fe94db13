/*
 * Follows the piggy bank from the choice of its offer to its sale. The offer depends on the
 * player's last price and level, and its arrival on purchases, coins and spending, so the tests
 * set these on App.Player before they call Arrive. Golden earned goes into the bank when a level
 * is completed, and a full bank can be bought once. After a sale the next bank waits, which the
 * tests check by moving the clock.
 */
namespace Game.Tests;

public sealed class PiggyBankTests : EventWorld
{
    readonly MovableClock clock = new();

    static PiggyBankHandler Bank => Features.Get<PiggyBankHandler>()!;

    public PiggyBankTests() => DateTimeCheat.Device = clock;

    /// <summary>
    /// Thirty days, so that the week of waiting below stays within one run.
    /// </summary>
    static void List() => List(Run("PiggyBank", end: 30 * Day));

    /// <summary>A few times: other news comes first.</summary>
    static void Arrive()
    {
        StartChain.Forget();
        for (var visit = 0; visit < 4; visit++)
        {
            new StartChain().Run(new() { IsInLevel = true });
            CloseOffers();
        }
    }

    /// <summary>
    /// The last price chooses the package: 8.99 and 9.99 at the same level 30 give different ones,
    /// while the target stays 100 for both.
    /// </summary>
    [Theory]
    [InlineData(0, 1124, "id_piggy_bank_nonbuyer", 100)]
    [InlineData(0.99f, 1125, "id_piggy_bank_lapse1", 230)]
    [InlineData(3.99f, 2000, "id_piggy_bank_lapse2", 450)]
    [InlineData(8.99f, 30, "id_piggy_bank_lapse2", 100)]
    [InlineData(9.99f, 30, "id_piggy_bank_lapse3", 100)]
    public void The_bank_suits_who_gets_it(float lastPrice, int level, string package, int target)
    {
        Open(Level("C|A|T", "ACT|CAT"));
        (App.Player.LastItemPrice, App.Player.level) = (lastPrice, level);
        var offer = PiggyBankOffer.For(App.Player, new())!;
        Assert.Equal((package, target), (offer.Package, offer.Target));
        Assert.True(offer.Amount > 0 && offer.Golden > 0);
    }

    /// <summary>
    /// Who never bought gets the bank even with 9999 coins. A buyer must have bought nothing for 14
    /// days, hold fewer than 3500 coins and have spent some lately: two days ago is too long.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 9999, 99, true)]
    [InlineData(1, 13, 100, 0, false)]
    [InlineData(1, 14, 3499, 0, true)]
    [InlineData(1, 14, 3500, 0, false)]
    [InlineData(1, 14, 100, 2, false)]
    public void It_comes_to_who_has_stopped_buying_and_runs_out(int purchases, int daysSince, int coins, int daysSinceSpending, bool comes)
    {
        Open(Level("C|A|T", "ACT|CAT"));
        (App.Player.NumPurchase, App.Player.last_purchase) = (purchases, clock.Time.UtcDateTime.AddDays(-daysSince));
        App.Player.Properties.LastCoinSpent = clock.Time.UtcDateTime.AddDays(-daysSinceSpending);
        Currency.Coins.Set(coins);
        List();
        Arrive();
        Assert.Equal(comes, Bank.IsShown);
    }

    [Fact]
    public void A_full_bank_is_sold_once_and_the_next_one_takes_its_time()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        List();
        Arrive();
        foreach (var golden in new[] { 90, 40 })
        {
            // Earned golden alone never makes the bank ready, not even the 40 that would fill it;
            // the completed level does.
            Bank.OnGoldenEarned(golden);
            Assert.False(Bank.BundleReady);
            Bank.OnLevelCompleted(new());
            CloseOffers();
        }
        Restart();
        Open(Level("C|A|T", "ACT|CAT"));
        List();
        // 90 and 40 would make 130, but the bank stops at its target, and the restart keeps it.
        Assert.Equal("100/100", Bank.ProgressText);
        Assert.True(Bank.BundleReady);
        // Read before the sale, since the bank leaves the current events with it.
        var (coins, pack) = (Currency.Coins.Balance, Bank.Purchase);
        PurchasesHandler.Complete(pack);
        Assert.Equal(coins + pack.Credits, Currency.Coins.Balance);
        Assert.DoesNotContain(Bank, GameEventsManager.Current);

        // With no purchases on record the 14 days of a buyer do not apply, and the bank's own
        // pause shows: still closed after 6.9 days, open after 7.1.
        App.Player.NumPurchase = 0;
        clock.Time += TimeSpan.FromDays(6.9);
        Arrive();
        Assert.False(Bank.IsShown);
        clock.Time += TimeSpan.FromDays(0.2);
        Arrive();
        Assert.True(Bank.IsShown);

        Bank.Win();
        // Even a won bank is no longer shown 4.1 hours after it came, though the run goes on for
        // weeks.
        clock.Time += TimeSpan.FromHours(4.1);
        Assert.False(Bank.IsShown);
    }

    /// <summary>The game was ended at the payment sheet, and the record of what was sold is gone.</summary>
    [Fact]
    public void Whoever_has_paid_gets_something()
    {
        Open(Level("C|A|T", "ACT|CAT"));
        var coins = Currency.Coins.Balance;
        PurchasesHandler.Complete(new(PackagesManager.GetPackageById("id_piggy_bank_lapse2")!));
        Assert.True(Currency.Coins.Balance > coins);
    }
}
