namespace Game;

public sealed class Tweakpages_Store : FeaturePage<Tweakpages_Store, GameStoreManager>
{
    /// <summary>Not_An_Error lets it succeed.</summary>
    [Option(Group = "Store")] public NativePurchaseErrorCode NextPaymentFails { get => TestStore.NextFailure; set => TestStore.NextFailure = value; }

    public int Purchases { get => App.Player.NumPurchase; set => App.Player.NumPurchase = value; }

    public float LastPrice
    {
        get => App.Player.LastItemPrice;
        set => (App.Player.LastItemPrice, App.Player.TransactionsAverageAmount, App.Player.MaxPurchasePrice) = (value, value, value);
    }

    public bool SellsAllBundles { get => Bundles.sellsAll; set => Bundles.sellsAll = value; }

    static LimitedTimeBundlesManager Bundles => LimitedTimeBundlesManager.Instance ?? throw NotNow("this title has no bundles");

    /// <summary>As the player would in their account at the store.</summary>
    public void CancelTickets()
    {
        foreach (var product in App.Configuration.storeConfig.Products.Where(product => product.ProductType == ProductType.Subscription))
            TestStore.Cancel(product.Sku);
    }

    public void ShowSale() => (Features.Get<WaterfallSaleManager>() ?? throw NotNow("this title has no sales")).ShowPopup();
}
