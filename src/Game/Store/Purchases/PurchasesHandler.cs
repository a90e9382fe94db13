/*
 * Pays out a purchase record and books it in the player's statistics. Complete is the main path:
 * it notes what the player had, lets features see the record, pays the currencies, calls Register,
 * saves, and then tells the features again. Rebuild makes a record from the catalogue that can be
 * paid out in the same way. Restore grants only the removal of ads, and TellLate only shows a
 * message.
 */
namespace Game;

/// <summary>Pays out what was bought, and keeps the player's statistics of purchases.</summary>
static class PurchasesHandler
{
    static Player Player => App.Player;

    /// <summary>For a purchase whose record is lost: all that the catalogue has under its id.</summary>
    public static PurchaseModel Rebuild(ProductDetails product)
    {
        Log.Warning($"The record of the purchase {product.InternalId} is lost; it is made anew from the catalogue");
        PurchaseProxy.CurrentPurchasePoint = TrackerPurchasePoints.Unknown;
        // Without a package the record has no rewards and a price of zero, so Complete pays only
        // what features add to it.
        var purchase = PackagesManager.GetPackageById(product.InternalId) is { } package ? new PurchaseModel(package) : new() { InternalId = product.InternalId };
        purchase.Sku = product.Sku;
        purchase.AddInstruction(PurchaseCommands.Resumed);
        return purchase;
    }

    public static void Complete(PurchaseModel purchase)
    {
        // Has to come before the payout and Register, which change the coins and TotalPurchase
        // noted here.
        purchase.PrePurchaseUserInfo = PurchaseUserInfo.Now;
        // Comes before the loop, so that rewards a feature adds to the record are paid too.
        Features.Tell(feature => feature.OnPurchasing(purchase));
        foreach (var (name, amount) in purchase.rewards)
            if (amount > 0 && Currency.Named(name) is { } currency)
                currency.Pay(amount, Events.PURCHASES_HANDLER);
        if (PackagesManager.IsNonConsumable(purchase.InternalId) || App.Meta.purchasesAlwaysRemoveAds)
            Player.RemovedAds = true;
        Register(purchase);
        // Saved after payout and statistics, so that the state holds both.
        Player.SaveState();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        Features.Tell(feature => feature.OnPurchased(purchase));
    }

    /// <summary>A purchase of another device that holds everywhere.</summary>
    public static void Restore()
    {
        Player.RemovedAds = true;
        Player.SaveState();
    }

    public static void TellLate(PurchaseModel purchase)
    {
        // Zero amounts and names without a currency drop out. The message shows just the first
        // that is left, or no reward if none is.
        var rewards = purchase.rewards.Where(reward => reward.Value > 0).Select(reward => (reward.Value, Currency: Currency.Named(reward.Key))).Where(reward => reward.Currency != null).ToList();
        if (WindowFamilies.InFront != null)
            Popups.Open(new Message
            {
                Title = Localization.Localize("thank_you_e_upper", "THANK YOU!"),
                Text = Localization.Localize("purchase_arrived", "Your purchase has arrived."),
                Reward = rewards.Count > 0 ? (rewards[0].Value, rewards[0].Currency!) : null,
            });
    }

    static void Register(PurchaseModel purchase)
    {
        // Keeps the dearest item as it was, because the next step may replace it and SamePurchases
        // below depends on the two being compared. Empty means that none was recorded yet.
        var (price, dearest) = (purchase.SalePrice, Player.MaxItemPurchased.Trim());
        if (Player.MaxPurchasePrice < price)
            Player.MaxItemPurchased = purchase.InternalId;
        (Player.LastItemPurchased, Player.LastItemPrice, Player.last_purchase) = (purchase.InternalId, price, DateTimeCheat.UtcNow);
        Player.TotalPurchase += price;
        Player.TotalRevenue += (int)(price * 100);
        // Needs NumPurchase from before the increment: an average of 4 over 2 purchases and a new
        // price of 10 give (4 * 2 + 10) / 3 = 6.
        Player.TransactionsAverageAmount = Player.TransactionsAverageAmount == 0
            ? price
            : (Player.TransactionsAverageAmount * Player.NumPurchase + price) / (Player.NumPurchase + 1);
        Player.NumPurchase++;
        Player.MaxPurchasePrice = Math.Max(Player.MaxPurchasePrice, price);
        if (dearest.Length == 0)
            Player.SamePurchases = true;
        else if (dearest != Player.MaxItemPurchased)
            Player.SamePurchases = false;
        if (GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, App.getGameEcon.extraReqPostPurchaseLvl))
            Player.Properties.LevelsPlayedPostPurchase = 0;
    }
}
