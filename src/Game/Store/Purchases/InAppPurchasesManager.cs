namespace Game;

/// <summary>
/// Stands between the app and the platform's store: begins purchases, and sees to it that what was paid for arrives. What is being bought is kept until
/// then, so that it arrives as it was sold also when the game is ended in between, or when another purchase was faster.
/// </summary>
public sealed partial class InAppPurchasesManager
{
    const string UnresolvedKey = "iap_unresolved";

    static InAppPurchasesManager? instance;

    readonly GoogleIAP store = new();
    readonly HashSet<string> subscriptions = [];
    string? buying;
    Action<PurchaseModel>? bought;
    Action? failed;

    InAppPurchasesManager()
    {
        store.BillingSupported += OnBillingSupported;
        store.QueryInventorySucceeded += OnInventory;
        store.QueryHistorySucceeded += OnHistory;
        store.PurchaseSucceeded += OnPurchaseSucceeded;
        store.PurchaseFailed += OnPurchaseFailed;
        store.ConsumePurchaseFailed += OnConsumeFailed;
    }

    public static InAppPurchasesManager Instance => instance ??= new();

    /// <summary>The player is at the store's payment sheet.</summary>
    public static bool inPurchaseIntent => instance?.buying != null;

    /// <summary>Why the last purchase came to nothing.</summary>
    public NativePurchaseErrorCode LastFailure { get; private set; }

    /// <summary>The store can be used.</summary>
    public bool Initialized { get; private set; }

    /// <summary>Told the catalogue's ids of all subscriptions that run: when one is bought, and at every start.</summary>
    public event Action<IReadOnlySet<string>>? SubscriptionsChanged;

    internal static void Forget() => instance = null;

    public void Init(string key)
    {
        if (!Initialized)
            store.Init(key);
    }

    /// <summary>Asks for the prices as they are where the player lives.</summary>
    public void QueryInventory() => store.QueryInventory([.. App.Configuration.storeConfig.Products.Select(product => product.Sku)]);

    /// <summary>Looks for what was paid and hasn't arrived.</summary>
    public void QueryHistory()
    {
        if (Initialized)
            store.QueryHistory();
    }

    /// <summary>Only for <see cref="PurchaseProxy"/>, which completes the record. False when there is no store to buy from.</summary>
    internal bool Purchase(PurchaseModel purchase, Action<PurchaseModel> bought, Action failed)
    {
        DebugConsole.Log($"InAppPurchasesManger.Purchase :: {purchase.ToShortString()}", "#96CF13", isError: false);
        if (!Initialized || purchase.Sku == null)
        {
            Log.Warning($"{purchase.InternalId} can't be bought: {(Initialized ? "the store doesn't have it" : "there is no store")}");
            return false;
        }
        // Only one purchase runs at a time.
        Conclude()?.Invoke();
        (buying, this.bought, this.failed) = (purchase.Sku, bought, failed);
        Unresolved = new(Unresolved) { [purchase.Sku] = purchase };
        PreferenceSaver.SavePlayerPrefs();
        TrackingComponent.CurrentIntent = AppPauseIntent.Transaction;
        if (purchase.IsSubscription)
            store.Subscribe(purchase.Sku);
        else
            store.PurchaseProduct(purchase.Sku);
        return true;
    }

    void OnBillingSupported()
    {
        Initialized = true;
        store.QueryHistory();
    }

    static void OnInventory(List<GoogleSkuInfo> products)
    {
        var prices = new Dictionary<string, string>();
        foreach (var product in products)
            if (App.Configuration.storeConfig.GetProductBySku(product.productId) is { } known && product.price.Length > 0)
                prices[known.InternalId] = product.price;
        PackagesManager.UpdateFromStore(prices);
    }

    void OnPurchaseSucceeded(GooglePurchase purchase)
    {
        if (!Deliver(purchase))
            OnPurchaseFailed("");
    }

    void OnPurchaseFailed(string error)
    {
        var failure = NativePurchase.Failed(error);
        Log.Warning($"Failed purchase: {failure.ErrorCode} Original Error Message: {error}");
        LastFailure = failure.ErrorCode;
        Conclude()?.Invoke();
        // The payment may have gone through all the same.
        if (failure.ErrorCode != NativePurchaseErrorCode.User_Cancelled)
            QueryHistory();
    }

    /// <summary>The player is back from the payment sheet. Returns what is to be done if that came to nothing.</summary>
    Action? Conclude()
    {
        var failed = this.failed;
        if (buying != null)
            TrackingComponent.CurrentIntent = AppPauseIntent.None;
        (buying, bought, this.failed) = (null, null, null);
        return failed;
    }
}
