using System.Collections;

namespace Game;

/// <summary>The client of the billing plug-in. Calls return at once; the events tell what came of them.</summary>
public sealed class GoogleIAP
{
    const string Plugin = "billing.BillingPlugin", Receiver = "GoogleIAPManager", BadResponse = "-1002";

    public event Action? BillingSupported;
    public event Action<List<GoogleSkuInfo>>? QueryInventorySucceeded;
    public event Action<List<GooglePurchase>>? QueryHistorySucceeded;
    public event Action<GooglePurchase>? PurchaseSucceeded;

    /// <summary>With the store's error text.</summary>
    public event Action<string>? PurchaseFailed;

    /// <summary>With the store's error text.</summary>
    public event Action<string>? ConsumePurchaseFailed;

    public GoogleIAP()
    {
        Accept("BillingSupported", _ => BillingSupported?.Invoke());
        Accept("QueryInventorySucceeded", text => QueryInventorySucceeded?.Invoke(ReadList<GoogleSkuInfo>(text)));
        Accept("queryInventoryFailed", text => Log.Warning($"The store tells no prices: {text}"));
        Accept("QueryHistorySucceeded", text => QueryHistorySucceeded?.Invoke(ReadList<GooglePurchase>(text)));
        Accept("PurchaseSucceeded", TakePurchase);
        Accept("PurchaseFailed", text => PurchaseFailed?.Invoke(LooseValue.TextOf((Json.Read(text) as IDictionary)?["errorCode"])));
        Accept("ConsumePurchaseSucceeded", _ => { });
        Accept("ConsumePurchaseFailed", text => ConsumePurchaseFailed?.Invoke(text));
    }

    public void Init(string publicKey) => NativePlugins.Tell(Plugin, "init", publicKey, Receiver);
    public void PurchaseProduct(string sku) => NativePlugins.Tell(Plugin, "purchaseProduct", Receiver, sku, "");
    public void Subscribe(string sku) => NativePlugins.Tell(Plugin, "subscribe", Receiver, sku, "");

    /// <summary>Tells the store that the goods were delivered: the product can be bought again.</summary>
    public void ConsumeProduct(string sku) => NativePlugins.Tell(Plugin, "consumeProduct", Receiver, sku);

    public void QueryInventory(IReadOnlyList<string> skus) => NativePlugins.Tell(Plugin, "queryInventory", skus, Array.Empty<string>());

    /// <summary>Asks for what was paid and not yet consumed.</summary>
    public void QueryHistory() => NativePlugins.Tell(Plugin, "queryHistory");

    static void Accept(string message, Action<string> handler) => NativeMessages.Accept(Receiver, message, handler);

    /// <summary>A purchase that can't be read counts as failed; the store's list still has it at the next start.</summary>
    void TakePurchase(string text)
    {
        if (Json.Read<GooglePurchase>(text) is { productId.Length: > 0, purchaseToken.Length: > 0 } purchase)
            PurchaseSucceeded?.Invoke(purchase);
        else
            PurchaseFailed?.Invoke(BadResponse);
    }

    static List<T> ReadList<T>(string text) where T : class =>
        (Json.Read(text) as IList)?.OfType<IDictionary>().Select(item => Json.Read<T>(Json.Write(item))).OfType<T>().ToList() ?? [];
}
