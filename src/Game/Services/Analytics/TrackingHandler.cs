/*
 * Turns each purchase into analytics events. ProcessPurchase stamps the date, passes on the
 * charge, has Describe gather the details, adds to the player's count of bought coins, sends the
 * transaction and finally checks the milestones. Describe works out earlier balances by
 * subtracting what was bought from the present ones, so it has to run after the goods were
 * credited.
 */
namespace Game;

/// <summary>Tells analytics of everything that was paid for.</summary>
public sealed class TrackingHandler : Feature
{
    /// <summary>
    /// Compared for equality, so the event goes out at exactly this number of purchases and not at
    /// later ones.
    /// </summary>
    const int RepeatPurchase = 2;

    static readonly (int Dollars, string Event)[] thresholds =
    [
        (50, Events.TOTAL_PURCHASE_THRESHOLD_50), (100, Events.TOTAL_PURCHASE_THRESHOLD_100),
        (500, Events.TOTAL_PURCHASE_THRESHOLD_500), (1000, Events.TOTAL_PURCHASE_THRESHOLD_1000),
    ];

    /// <summary>
    /// The names are searched for anywhere in the product's internal id. Several may fit: an id
    /// with both "gems" and "bundle" sends two events.
    /// </summary>
    static readonly (string Name, string Event)[] goods =
        [("gems", Events.PURCHASE_GEMS), ("bundle", Events.BUNDLE_PURCHASE), ("food", Events.PURCHASE_FOOD), ("potion", Events.PURCHASE_POTIONS)];

    static Player Player => App.Player;

    public override void OnPurchased(PurchaseModel purchase) => ProcessPurchase(purchase);

    public static void ProcessPurchase(PurchaseModel purchase)
    {
        // Nobody knows any more where and why it was bought.
        if (purchase.ContainsInstruction(PurchaseCommands.Resumed))
            return;
        App.Tracker.peopleProperty(Events.MOST_RECENT_PURCHASE, $"{DateTimeCheat.UtcNow:MM/dd/yyyy}");
        App.Tracker.trackCharge(purchase);
        var tracked = Describe(purchase);
        Player.Properties.CoinsPurchased += purchase.Credits + purchase.VipAddedCredits;
        // Saved before the transaction is sent, so the new count is stored by then.
        Player.Properties.Save(writePrefs: true);
        App.Tracker.track(Events.TRANSACTION, tracked);
        TrackMilestones(purchase);
    }

    static Dictionary<string, object> Describe(PurchaseModel purchase)
    {
        var (coins, before) = (Currency.Coins.Balance, purchase.PrePurchaseUserInfo);
        var tracked = new Dictionary<string, object>
        {
            ["1st_purchase"] = before.total_purchase == 0,
            ["Amount"] = purchase.Credits,
            ["Entry Point"] = (int)purchase.TrackerPurchasePoint,
            ["Current Lvl"] = Player.GetLevelForTracking(),
            ["Current Lvl Name"] = Player.GetLevelNameForTracking(),
            ["Current Difficulty"] = Player.GetDifficultyForTracking(),
        };
        // The kind of progress serves as the key itself, so nothing is added when it is null or
        // empty.
        if (Player.GetProgressTypeForTracking() is { Length: > 0 } progress)
            tracked[progress] = Player.GetProgressForTracking();
        tracked["Package"] = purchase.Sku ?? "";
        tracked["Price"] = purchase.SalePrice;
        // Worked back from the present balance: 1500 coins after buying 500 gives 1000. The entry
        // below it comes from the snapshot taken before the purchase instead, so the two can be
        // compared.
        tracked["Previous Balance"] = coins - purchase.Credits;
        tracked["Cached Previous Balance"] = before.total_credits;
        tracked["Current Coins"] = coins;
        if (purchase.GoldenCurrency > 0)
            tracked["Golden Currency"] = purchase.GoldenCurrency;
        AddBought(tracked, purchase.Gems, "Gem Amount", "Previous Gems", Currency.Gems);
        if (App.Meta.supportsSales)
        {
            tracked["Sale Type"] = purchase.LTOModifier;
            if (purchase.TrackerPurchasePoint is TrackerPurchasePoints.Lobby_Sale or TrackerPurchasePoints.Game_Sale)
                tracked["Sale Target Price"] = purchase.TargetSalePrice;
        }
        if (App.Meta.DailyChallengeSupported())
            tracked["Daily Challenge"] = PlayMode.IsDailyChallenge;
        tracked["Feature Offer"] = purchase.ContainsInstruction(PurchaseCommands.Featured_Offer);
        // Extras can't replace a detail that is already there: a clash is logged and the first
        // value stays. Entries written further down do replace an extra of the same name, without
        // a log line.
        foreach (var (name, value) in purchase.PurchaseTrackingInfo)
            if (value != null && !tracked.TryAdd(name, value))
                Log.Error($"Not adding current purchase tracking info for {name} : key already exists in transaction info!");
        tracked["Current Food"] = Currency.PetFood.Count;
        tracked["Current Potions"] = Currency.PetPotions.Count;
        AddBought(tracked, purchase.PetsFood, "Food", "Previous Food", Currency.PetFood);
        AddBought(tracked, purchase.PetsPotions, "Potions", "Previous Potions", Currency.PetPotions);
        App.Meta.AppendPurchaseTracking(ref tracked, purchase);
        return tracked;
    }

    /// <summary>
    /// Adds nothing when none was bought. Otherwise, with 3 gems bought and 10 now owned, it writes
    /// an amount of 3 and a previous balance of 7.
    /// </summary>
    static void AddBought(Dictionary<string, object> tracked, decimal amount, string name, string before, Currency currency)
    {
        if (amount <= 0)
            return;
        tracked[name] = amount;
        tracked[before] = currency.Balance - amount;
    }

    static void TrackMilestones(PurchaseModel purchase)
    {
        // Asks the snapshot, because the player's own totals may already include this purchase.
        if (purchase.PrePurchaseUserInfo.total_purchase == 0)
            App.Tracker.track(Events.FIRST_PURCHASE);
        if (Player.NumPurchase == RepeatPurchase)
            App.Tracker.track(Events.REPEAT_PURCHASER);
        // 4.99 is the event purchase_499; prices without an event of their own have none.
        App.Tracker.track($"purchase_{purchase.SalePrice:0.00}".Replace(".", ""));
        // Looks for the purchase that carries the total across a mark, so later ones don't repeat
        // the event. One purchase can cross several: going from 45 to 105 sends both the 50 and
        // the 100 event.
        foreach (var (dollars, name) in thresholds)
            if (Player.TotalPurchase > dollars && Player.TotalPurchase - purchase.SalePrice < dollars)
                App.Tracker.track(name);
        foreach (var (part, name) in goods)
            if (purchase.InternalId.Contains(part))
                App.Tracker.track(name);
    }
}
