/*
 * Buys in the test store through the game's own purchase code and checks what the player gets. The
 * server keeps a payment until the game has granted and consumed it, so tests wait for the coins
 * and then for an empty list. Some pay behind the game's back with a direct call and let
 * QueryHistory find the purchase.
 */
using System.Collections;
using Engine;

namespace Server.Tests;

/// <summary>Purchases in the test store, with the server that keeps them.</summary>
public sealed class TestStoreTests : ServerWorld
{
    const string Pack = "id_credits4";

    public TestStoreTests()
    {
        // Links the game's product to the one that the store sells as "coins".
        Configs.storeConfig.products[Pack] = new("coins");
        App.Purchases.Init("");
        // The first list is on its way by then, and could bring what tests pay for.
        Until(() => App.Purchases.Initialized && varnholt.net.NetworkThreadingHandler.Count == 0);
    }

    /// <summary>
    /// Without an answer or a list in it this is false, so that a failed call isn't taken for a
    /// consumed purchase.
    /// </summary>
    static bool IsConsumed() => Answer(taken => App.ApiRequester!.DoGet("/api/test_store/purchases", taken))?["purchases"] is IList { Count: 0 };

    [Fact]
    public void What_was_paid_arrives_and_can_be_bought_again()
    {
        var coins = Currency.Coins.Balance;
        for (var times = 1; times <= 2; times++)
        {
            PurchaseProxy.Purchase(new(PackagesManager.GetPackageById(Pack)!), _ => { }, message => Assert.Fail(message.Text));
            Until(() => Popups.IsOpen<PaymentSheet>());
            var sheet = Popups.Find<PaymentSheet>()!;
            sheet.Paid();
            sheet.Close();
            // A pack holds 2900 coins. The second round starts only once the first purchase is
            // consumed, which is what allows buying the same again.
            Until(() => Currency.Coins.Balance == coins + times * 2900);
            Until(IsConsumed);
        }
    }

    [Fact]
    public void A_payment_whose_answer_got_lost_arrives_with_the_next_list()
    {
        var coins = Currency.Coins.Balance;
        // Paying twice without consuming in between counts as one purchase, so only 2900 coins
        // arrive in the end.
        for (var times = 0; times < 2; times++)
            Assert.True(Answer(taken => App.ApiRequester!.DoPost("/api/test_store/purchases", new Dictionary<string, string> { ["sku"] = "coins" }, taken))?["success"] is true);
        App.Purchases.QueryHistory();
        Until(() => Currency.Coins.Balance != coins);
        Until(IsConsumed);
        Assert.Equal(coins + 2900, Currency.Coins.Balance);
    }

    [Fact]
    public void What_is_bought_for_good_holds_on_a_new_device_and_pays_nothing_again()
    {
        Configs.storeConfig.products["id_removeAds1"] = new("no_ads") { ProductType = ProductType.NonConsumable };
        Answer(taken => App.ApiRequester!.DoPost("/api/test_store/purchases", new Dictionary<string, string> { ["sku"] = "no_ads" }, taken));
        var coins = Currency.Coins.Balance;
        App.Purchases.QueryHistory();
        Until(() => App.Player.RemovedAds);
        // Ads are gone, but neither the coins nor the number of purchases grow, since nothing was
        // bought on this device.
        Assert.Equal((coins, 0), (Currency.Coins.Balance, App.Player.NumPurchase));
    }

    [Fact]
    public void A_list_that_brings_nothing_new_asks_for_no_sync()
    {
        var tickets = new SubscriptionManager();
        Features.Create([tickets]);
        tickets.OnAppStarted();
        var isTold = false;
        App.Purchases.SubscriptionsChanged += _ => isTold = true;
        App.Purchases.QueryHistory();
        // The event shows that the list has been dealt with. Checked any earlier, the absence of a
        // sync would prove nothing.
        Until(() => isTold);
        Assert.False(ServerHandler.Instance!.IsSyncing);
    }
}
