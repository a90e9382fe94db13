/*
 * Lets a tester read and change the purchases, bundles, tickets and sales of the running game. The
 * properties hold nothing themselves: they pass straight through to the player, the test store and
 * the features' managers. Where a title lacks what a setting needs, most of them throw NotNow,
 * while reading a ticket just gives false.
 */
namespace Game;

public sealed class Tweakpages_Store : FeaturePage<Tweakpages_Store, GameStoreManager>
{
    /// <summary>Not_An_Error lets it succeed.</summary>
    [Option(Group = "Store")] public NativePurchaseErrorCode NextPaymentFails { get => TestStore.NextFailure; set => TestStore.NextFailure = value; }

    public int Purchases { get => App.Player.NumPurchase; set => App.Player.NumPurchase = value; }

    public float LastPrice
    {
        get => App.Player.LastItemPrice;
        // Makes it look as if each purchase had cost the same: 4.99 becomes the last, the average
        // and the highest price. The number of purchases is left alone.
        set => (App.Player.LastItemPrice, App.Player.TransactionsAverageAmount, App.Player.MaxPurchasePrice) = (value, value, value);
    }

    public bool SellsBundles { get => Bundles.IsSelling; set => Bundles.IsSelling = value; }
    public bool SellsAllBundles { get => Bundles.sellsAll; set => Bundles.sellsAll = value; }

    static LimitedTimeBundlesManager Bundles => LimitedTimeBundlesManager.Instance ?? throw NotNow("this title has no bundles");

    /// <summary>
    /// Setting it goes through the test store and not to the manager, so reading it straight
    /// afterwards can still give the old value until the store has reported the change.
    /// </summary>
    public bool GoldenTicket { get => HasTicket(SubscriptionType.GOLDEN_TICKET); set => SetTicket(SubscriptionType.GOLDEN_TICKET, value); }
    public bool SilverTicket { get => HasTicket(SubscriptionType.SILVER_TICKET); set => SetTicket(SubscriptionType.SILVER_TICKET, value); }

    static bool HasTicket(SubscriptionType type) => SubscriptionManager.Instance?.hasSubscription(type) == true;

    /// <summary>As the player would in their account at the store, which answers a little later.</summary>
    static void SetTicket(SubscriptionType type, bool isHeld)
    {
        // The sku is looked up before the store is called, so a title without the product stops
        // here with nothing changed.
        var sku = App.Configuration.storeConfig.GetProductByInternalId(SubscriptionManager.PackageOf(type).Id)?.Sku ?? throw NotNow("this title has no tickets");
        (isHeld ? (Action<string>)TestStore.Give : TestStore.Cancel)(sku);
    }

    /// <summary>The first date there is for a player who hasn't seen it yet.</summary>
    public DateTime StarterPackUntil { get => StarterPackController.End ?? default; set => StarterPackController.End = value == default ? null : value; }

    /// <summary>Every few days it becomes cheaper.</summary>
    public DateTime SaleStarted { get => WaterfallSaleManager.Started; set => WaterfallSaleManager.Started = value; }

    public void ShowSale() => (Features.Get<WaterfallSaleManager>() ?? throw NotNow("this title has no sales")).ShowPopup();
}
