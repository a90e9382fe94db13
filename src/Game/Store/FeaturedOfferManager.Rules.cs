/*
 * Holds the default limits and percentages of the featured offer, which the store's knobs can
 * overwrite.
 */
namespace Game;

public partial class FeaturedOfferManager
{
    public static int MinimumPurchases = 2, PurchasePercent = 20, BonusCoinsPercent = 10, PostPurchaseDelayDays = 3;
}
