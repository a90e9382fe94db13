/*
 * Holds the figures that the rest of TheLibraryLogic and the popups work with. MakeOffer takes one
 * book for each entry of PurchasableRarityDispersion, so the length of that list sets the size of
 * an offer.
 */
namespace Game;

public sealed partial class TheLibraryLogic
{
    public const int EconVersion = 1, BookPackBookCount = 5;

    /// <summary>
    /// The last figures are the chances and add up to 100, as the info popup shows them as
    /// percentages.
    /// </summary>
    public static readonly Dictionary<BookRarity, BookEconInfo> BookEcon = new()
    {
        [BookRarity.Common] = new(BookRarity.Common, 25, 100, 56),
        [BookRarity.Uncommon] = new(BookRarity.Uncommon, 50, 350, 27),
        [BookRarity.Rare] = new(BookRarity.Rare, 100, 1500, 12),
        [BookRarity.SuperRare] = new(BookRarity.SuperRare, 250, 5500, 5),
    };

    /// <summary>Of the books in one offer.</summary>
    public static readonly IReadOnlyList<BookRarity> PurchasableRarityDispersion =
    [
        BookRarity.Common, BookRarity.Common, BookRarity.Common, BookRarity.Common, BookRarity.Uncommon, BookRarity.Uncommon, BookRarity.Rare, BookRarity.SuperRare,
    ];

    public static int PurchasableBookRefreshTimeHours = 24;
    public static int CategoryCompleteLibraryBonus = 500;
    public static int BookPackGemCost = 5;
}
