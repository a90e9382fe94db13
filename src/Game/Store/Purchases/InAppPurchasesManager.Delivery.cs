namespace Game;

/// <summary>
/// What the store was paid for arrives exactly once, wherever the game may be ended in between: the goods and the mark that they came are written down
/// together, and only then the store is told to forget the purchase. Until it has, it tells of it again at every start.
/// </summary>
partial class InAppPurchasesManager
{
    const string DeliveredKey = "iap_delivered";

    /// <summary>The token of the purchase, for each product, that the store was told to forget. It may still be in a list that was on its way by then.</summary>
    readonly Dictionary<string, string> forgotten = [];

    /// <summary>The tokens of the purchases whose goods were paid out.</summary>
    static List<string> Delivered
    {
        get => Json.Read<List<string>>(Preferences.GetText(DeliveredKey)) ?? [];
        set => Preferences.SetText(DeliveredKey, Json.Write(value));
    }

    /// <summary>What was sold and may yet arrive, by its id in the store.</summary>
    static Dictionary<string, PurchaseModel> Unresolved
    {
        get => Json.Read<Dictionary<string, PurchaseModel>>(Preferences.GetText(UnresolvedKey)) ?? [];
        set => Preferences.SetText(UnresolvedKey, Json.Write(value));
    }

    void OnHistory(List<GooglePurchase> purchases)
    {
        subscriptions.Clear();
        purchases.ForEach(purchase => Deliver(purchase));
        SubscriptionsChanged?.Invoke(subscriptions);
    }

    /// <summary>False for what brings nothing: it came before, or the title doesn't know it.</summary>
    bool Deliver(GooglePurchase paid)
    {
        var purchase = NativePurchase.Of(paid);
        if (purchase.Product is not { } product)
            return false;
        if (product.ProductType == ProductType.Subscription)
        {
            subscriptions.Add(product.InternalId);
            if (buying == purchase.Sku)
            {
                SubscriptionsChanged?.Invoke(subscriptions);
                Hand(TakeRecord(purchase, product));
            }
            return true;
        }
        var delivered = Delivered;
        var isNew = !delivered.Contains(purchase.Token);
        if (isNew)
        {
            Delivered = [.. delivered, purchase.Token];
            // What is bought for good was paid out where it was bought. Elsewhere it only holds.
            if (product.ProductType == ProductType.NonConsumable && !Unresolved.ContainsKey(purchase.Sku))
            {
                PurchasesHandler.Restore();
                return true;
            }
            var record = TakeRecord(purchase, product);
            PurchasesHandler.Complete(record);
            Hand(record);
        }
        if (product.ProductType == ProductType.Consumable)
            AsyncExecution.Instance?.Async(() => Consume(purchase), 0);
        return isNew;
    }

    /// <summary>What was sold, as it was kept.</summary>
    static PurchaseModel TakeRecord(NativePurchase purchase, ProductDetails product)
    {
        var unresolved = Unresolved;
        if (unresolved.Remove(purchase.Sku, out var record))
            Unresolved = unresolved;
        else
            record = PurchasesHandler.Rebuild(product);
        record.Receipt = purchase;
        return record;
    }

    /// <summary>Tells who waits for it. After a restart nobody does: then the player learns that it came.</summary>
    void Hand(PurchaseModel record)
    {
        if (buying != record.Sku)
        {
            PurchasesHandler.TellLate(record);
            return;
        }
        var waiting = bought;
        Conclude();
        waiting?.Invoke(record);
    }

    /// <summary>Runs in the frame after the delivery, whose changes are written by then, unless the disk is full.</summary>
    void Consume(NativePurchase purchase)
    {
        if (Preferences.Trouble != null || forgotten.GetValueOrDefault(purchase.Sku) == purchase.Token)
            return;
        forgotten[purchase.Sku] = purchase.Token;
        store.ConsumeProduct(purchase.Sku);
    }

    void OnConsumeFailed(string error)
    {
        Log.Warning($"A purchase wasn't consumed; it is tried again when the store next tells of it: {error}");
        forgotten.Clear();
    }
}
