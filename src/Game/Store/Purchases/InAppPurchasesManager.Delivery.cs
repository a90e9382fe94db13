namespace Game;

/// <summary>
/// What the store was paid for arrives exactly once, wherever the game may be ended in between: the goods and the mark that they came are written down
/// together, and only then the store is told to forget the purchase. Until it has, it tells of it again at every start.
/// </summary>
partial class InAppPurchasesManager
{
    const string DeliveredKey = "iap_delivered";

    /// <summary>The tokens of the purchases whose goods were paid out.</summary>
    static List<string> Delivered
    {
        get => Json.Read<List<string>>(Preferences.GetText(DeliveredKey)) ?? [];
        set => Preferences.SetText(DeliveredKey, Json.Write(value));
    }

    /// <summary>False for what brings nothing: it came before, or the title doesn't know it.</summary>
    bool Deliver(GooglePurchase paid)
    {
        var purchase = NativePurchase.Of(paid);
        if (purchase.Product is not { } product)
            return false;
        var delivered = Delivered;
        var isNew = product.ProductType == ProductType.Subscription || !delivered.Contains(purchase.Token);
        if (product.ProductType == ProductType.Subscription)
            SubscriptionFound?.Invoke(purchase);
        else if (isNew)
            Delivered = [.. delivered, purchase.Token];
        if (isNew)
            Hand(purchase, product);
        if (product.ProductType == ProductType.Consumable)
            AsyncExecution.Instance?.Async(() => Consume(purchase.Sku), 0);
        return isNew;
    }

    void Hand(NativePurchase purchase, ProductDetails product)
    {
        var stored = PurchaseModel.Deserialize(Preferences.GetText(UnresolvedKey));
        var isStored = stored?.Sku == purchase.Sku;
        var record = isStored ? stored! : PurchasesHandler.Rebuild(product);
        record.Receipt = purchase;
        if (isStored)
            Preferences.SetText(UnresolvedKey, "");
        if (product.ProductType != ProductType.Subscription)
            PurchasesHandler.Complete(record);

        var told = buying == purchase.Sku ? bought : null;
        if (buying == purchase.Sku)
            Conclude();
        if (told != null)
            told(record);
        else if (product.ProductType != ProductType.Subscription)
            PurchasesHandler.TellLate(record);
    }

    /// <summary>Runs in the frame after the delivery, whose changes are written by then, unless the disk is full.</summary>
    void Consume(string sku)
    {
        if (Preferences.Trouble == null)
            store.ConsumeProduct(sku);
    }
}
