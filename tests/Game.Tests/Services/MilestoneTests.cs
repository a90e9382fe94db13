/*
 * Checks the milestones that SerialTracker reports as a player returns, rises in level and buys,
 * and the events TrackingHandler makes of a purchase. A movable clock sets the player's age in
 * days, counted from created_at. HeardEvents collects what is told, and Names returns the names
 * since the last call and forgets them, so each check sees new events alone.
 */
using Engine;

namespace Game.Tests;

/// <summary>What attribution hears of returning players and of their purchases.</summary>
public sealed class MilestoneTests : TitleWorld
{
    readonly MovableClock clock = new();
    readonly HeardEvents heard;

    public MilestoneTests()
    {
        // The clock comes first, since created_at is read from it.
        DateTimeCheat.Device = clock;
        App.Player.created_at = DateTimeCheat.UtcNow;
        heard = new(isAlone: true);
    }

    public override void Dispose()
    {
        base.Dispose();
        // The clock is static, so real time is put back for other tests.
        DateTimeCheat.Device = TimeProvider.System;
    }

    List<string> Names()
    {
        var names = heard.All.ConvertAll(told => told.Name);
        heard.All.Clear();
        return names;
    }

    /// <summary>
    /// Each milestone is told on its own day and once, so 1.2 adds nothing to 1.1. "Consecutive"
    /// needs a visit on each day before: 2.2 without day 1 gives a plain retention_d2. Days that
    /// were missed are not made up for, as 30 shows.
    /// </summary>
    [Theory]
    [InlineData("0", "")]
    [InlineData("0 1.1 1.2", "retention_d1")]
    [InlineData("0 1.1 2.2", "retention_d1 retention_d2_consecutive retention_d2")]
    [InlineData("0 2.2 3.3 3.4", "retention_d2 retention_d3")]
    [InlineData("0 1.1 2.2 3.3 4.4 5.5 6.1 7.1", "retention_d1 retention_d2_consecutive retention_d2 retention_d3_consecutive retention_d3 retention_d6_consecutive retention_d6 retention_d7_consecutive retention_d7")]
    [InlineData("0 30", "retention_d30")]
    public void Returning_players_are_told_of_once(string days, string expected)
    {
        var start = clock.Time;
        foreach (var day in days.Split(' '))
        {
            clock.Time = start + TimeSpan.FromDays(double.Parse(day));
            // A new tracker for each visit, as after a restart: what was already told has to come
            // back through Load.
            var tracker = new SerialTracker();
            tracker.Load();
            tracker.OnReady();
        }
        Assert.Equal(expected, string.Join(' ', Names()));
    }

    [Fact]
    public void What_a_player_comes_to_counts_on_its_day_alone()
    {
        var tracker = new SerialTracker();
        App.Player.level = 100;
        clock.Time += TimeSpan.FromDays(2);
        tracker.OnReady();
        // Level 100 was there, but day 1 is over. Reading the names also clears them for the next
        // step.
        Assert.DoesNotContain("d1_lvl_100", Names());
        clock.Time += TimeSpan.FromDays(1);
        App.Player.NumPurchase = App.Player.Properties.numSubscriptionsPurchased_Silver = 1;
        tracker.OnPurchased(new());
        // The second purchase on the same day tells nothing more.
        tracker.OnPurchased(new());
        Assert.Equal(["d3_subscription_purchase"], Names());
        tracker.OnReady();
        Assert.Equal(["retention_d3", "d3_lvl_100"], Names());
    }

    /// <summary>
    /// The price is told in cents, 9.99 as 999. A threshold is told when the total crosses it: 46 +
    /// 4.99 = 50.99 passes 50, and 60 + 99.99 = 159.99 passes 100. The first and second purchase
    /// have events of their own, the third has none, and the parts of the id add "gems" and
    /// "bundle".
    /// </summary>
    [Theory]
    [InlineData("id_credits4", 9.99, 0, 1, "Transaction first_purchase purchase_999")]
    [InlineData("id_gems_bundle", 4.99, 46, 2, "Transaction repeat_purchaser purchase_499 total_purchase_threshold_50 purchase_gems purchase_bundle")]
    [InlineData("id_credits4", 99.99, 60, 3, "Transaction purchase_9999 total_purchase_threshold_100")]
    public void A_purchase_is_told_with_what_it_makes_of_the_player(string id, float price, float before, int number, string expected)
    {
        var purchase = new PurchaseModel { InternalId = id, Sku = "sku", SalePrice = price, PrePurchaseUserInfo = { total_purchase = before, total_credits = 100 } };
        purchase.AddReward(Currency.Coins.Name, 400);
        purchase.PurchaseTrackingInfo["1st GT Subscription"] = true;
        (App.Player.TotalPurchase, App.Player.NumPurchase) = (before + price, number);
        TrackingHandler.ProcessPurchase(purchase);
        Assert.Equal(400, App.Player.Properties.CoinsPurchased);
        Assert.Equal(
            ["1st_purchase", "Amount", "Entry Point", "Current Lvl", "Current Lvl Name", "Current Difficulty", "Package", "Price", "Previous Balance", "Cached Previous Balance", "Current Coins", "Sale Type",
                "Daily Challenge", "Feature Offer", "1st GT Subscription", "Current Food", "Current Potions"],
            heard["Transaction"].Keys);
        // Names empties the list, so it comes after the look at the Transaction's keys and before
        // the check for silence below.
        Assert.Equal(expected, string.Join(' ', Names()));

        // A resumed purchase has been told of before, so processing it again must add no event.
        purchase.AddInstruction(PurchaseCommands.Resumed);
        TrackingHandler.ProcessPurchase(purchase);
        Assert.Empty(heard.All);
    }
}
