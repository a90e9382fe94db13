/*
 * Gives the store's settings their defaults and names the knob that can replace each of several of
 * them, either through a ref to the field or through a setter that converts the value first.
 */
namespace Game;

/// <summary>Offers of the store.</summary>
public partial class GameEcon
{
    public int NoAdsStarterPackCoinAmount = config.NoAdsStartCoinAmount;
    public bool starterPackEnabled = true;
    public int starterPackLevel = 24;
    public TimeSpan starterPackTimeSpan = TimeSpan.FromHours(24);
    /// <summary>
    /// IsInStarterPackDelay adds this and starterPackTimeSpan to the pack's End: with both at 24
    /// hours, the waterfall sale waits until 48 hours after it.
    /// </summary>
    public TimeSpan starterPackWaterfallDelay = TimeSpan.FromHours(24);
    public float lifetime099SpendLimit = 19.99f;
    /// <summary>
    /// Not in the table below: LimitedTimeBundlesManager.ReadKnobs sets it from "ul" of its own
    /// knobs.
    /// </summary>
    public int ltb_unlockLevel = 6;
    public int subscriptionPromoPostDailyBonusLevel = -1;

    /// <summary>
    /// Time spans can't be written through a ref to a number, so they have setters: "s_p.t" counts
    /// hours, "s_p.wd" days, and an unreadable value keeps the present one. The "cs.fo" entries
    /// ignore econ and change statics, which outlive any one GameEcon.
    /// </summary>
    static readonly KnobTable<GameEcon> storeKnobs = new()
    {
        { "ios_na_am", econ => ref econ.NoAdsStarterPackCoinAmount },
        { "android_na_am", econ => ref econ.NoAdsStarterPackCoinAmount },
        { "gt_pu", econ => ref econ.subscriptionPromoPostDailyBonusLevel },
        { "s_p.en", econ => ref econ.starterPackEnabled },
        { "s_p.lvl", econ => ref econ.starterPackLevel },
        { "s_p.t", (econ, hours) => econ.starterPackTimeSpan = LooseValue.TryRead<int>(hours, out var count) ? TimeSpan.FromHours(count) : econ.starterPackTimeSpan },
        { "s_p.wd", (econ, days) => econ.starterPackWaterfallDelay = LooseValue.TryRead<int>(days, out var count) ? TimeSpan.FromDays(count) : econ.starterPackWaterfallDelay },
        { "cs.fo.min_p", _ => ref FeaturedOfferManager.MinimumPurchases },
        { "cs.fo.p_pct", _ => ref FeaturedOfferManager.PurchasePercent },
        { "cs.fo.bc_pct", _ => ref FeaturedOfferManager.BonusCoinsPercent },
        { "cs.fo.pp_del", _ => ref FeaturedOfferManager.PostPurchaseDelayDays },
        { "cs.99_lsl", econ => ref econ.lifetime099SpendLimit },
    };
}
