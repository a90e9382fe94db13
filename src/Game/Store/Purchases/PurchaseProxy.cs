namespace Game;

/// <summary>Where every purchase for real money begins.</summary>
public static class PurchaseProxy
{
    /// <summary>Where the player is, for the next purchase that doesn't say so itself.</summary>
    public static TrackerPurchasePoints CurrentPurchasePoint { get; set; }

    /// <summary>
    /// Lets the player pay. One of the two is called, once: when the goods are paid out, or when it came to nothing. After a restart neither is; the
    /// goods come all the same.
    /// </summary>
    /// <param name="bought">Told what was paid out, which may be more than was asked for.</param>
    /// <param name="failed">Has to show the player this message.</param>
    public static void Purchase(PurchaseModel purchase, Action<PurchaseModel> bought, Action<Message> failed)
    {
        var product = App.Configuration.storeConfig.GetProductByInternalId(purchase.InternalId);
        purchase.Sku = product?.Sku;
        purchase.IsSubscription = product?.ProductType == ProductType.Subscription;
        if (purchase.TrackerPurchasePoint == TrackerPurchasePoints.Unknown)
            purchase.TrackerPurchasePoint = CurrentPurchasePoint;
        if (App.Purchases.Purchase(purchase, bought, () => failed(Failed())))
            App.Tracker.track(Events.PURCHASE_INTENT, new() { ["sku"] = purchase.InternalId });
        else
            failed(Message.InternetRequired());
    }

    static Message Failed() => App.Purchases.LastFailure == NativePurchaseErrorCode.User_Cancelled ? new()
    {
        Title = Localization.Localize("purchase_cancelled_upper", "NOTHING BOUGHT"),
        Text = Localization.Localize("purchase_cancelled_explanation", "You haven't paid anything."),
    }
    : new()
    {
        Title = Localization.Localize("purchase_failed_upper", "PURCHASE FAILED"),
        Text = Localization.Localize("purchase_failed_explanation", "Something went wrong with your purchase.\n\nPlease try again!"),
    };
}
