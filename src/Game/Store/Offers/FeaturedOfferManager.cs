/*
 * Puts one coin pack with a bonus into the store for players who have bought before. Whenever
 * StoreOffers is enumerated, DetermineFeaturedOfferPack chooses the pack from the last and the
 * average payment, or returns null for no offer. It marks the pack with an instruction by which
 * OnPurchased knows it again, and the time kept there holds the next offer back for
 * PostPurchaseDelayDays.
 */
namespace Game;

/// <summary>For players who have bought before: a pack that suits what they spend, with more coins than usual.</summary>
public sealed class FeaturedOfferManager : Feature
{
    public static int MinimumPurchases = 2, PurchasePercent = 20, BonusCoinsPercent = 10, PostPurchaseDelayDays = 3;

    [SoftSaved("fo_l_p")] public DateTime LastOfferPurchaseTime;

    public override IEnumerable<StoreOffer> StoreOffers => DetermineFeaturedOfferPack() is { } pack
        ? [new(StoreCategory.Coins, store => StoreItem.Of(store, pack, "coins-hoard", LocalNumbers.Show(pack.Credits),
            $"{BonusCoinsPercent}% " + Localization.Localize("bonus_upper", "BONUS"), Localization.Localize("for_you_upper", "FOR YOU"))) { IsSale = false }]
        : [];

    public override void OnPurchased(PurchaseModel purchase)
    {
        if (!purchase.ContainsInstruction(PurchaseCommands.Featured_Offer))
            return;
        // Server time, because DetermineFeaturedOfferPack compares it with the server's clock.
        LastOfferPurchaseTime = DateTimeCheat.ServerNow;
        Save();
    }

    /// <summary>The next larger pack for who always spends about the same, else one for about the most that they spend.</summary>
    internal PurchaseModel? DetermineFeaturedOfferPack()
    {
        var (last, average) = (App.Player.LastItemPrice, App.Player.TransactionsAverageAmount);
        // Also keeps last above zero for the division below.
        if (App.Player.NumPurchase < MinimumPurchases || last <= 0 || DateTimeCheat.ServerNow - KeptTime.Last(LastOfferPurchaseTime) < TimeSpan.FromDays(PostPurchaseDelayDays))
            return null;
        var packs = StorePacks.Of(Currency.Coins).Where(pack => !PackagesManager.IsNonConsumable(pack.InternalId)).ToList();
        if (packs.Count == 0)
            return null;
        // With 20 percent and a last price of 4.99, an average of 5.49 differs by about 10 percent
        // and is steady; 7.99 differs by about 60 percent and isn't, so the pack priced nearest to
        // 7.99 is taken.
        var isSteady = MathF.Abs(average - last) / last < PurchasePercent / 100f;
        // Find takes the first dearer pack, which is the next larger only while the list rises in
        // price. The 0.001 keeps a float's rounding from making an equal price count as dearer;
        // past the dearest pack, the last one stays.
        var pack = isSteady
            ? packs.Find(pack => pack.SalePrice > last + 0.001f) ?? packs[^1]
            : packs.MinBy(pack => MathF.Abs(pack.SalePrice - MathF.Max(average, last)))!;
        pack.PurchaseTrackingInfo["Feature Offer Determined"] = isSteady ? "Next Higher" : "Current Highest";
        // Multiplies first: BonusCoinsPercent / 100 alone is a division of ints and gives 0 for
        // 10.
        pack.AddReward(Currency.Coins.Name, pack.Credits * BonusCoinsPercent / 100);
        pack.AddInstruction(PurchaseCommands.Featured_Offer);
        return pack;
    }
}
