/*
 * Runs the offer of books and the sale of packs. The offer is renewed only on being read:
 * PurchasableBooks calls MakeOffer when there is none or its time is over. BuyBook and BuyBookPack
 * charge first, then record each book both as purchased and as the player's, and last ask for the
 * data to be sent to the server. DrawPack and MakeOffer both choose by rarity from BookList, the
 * one by chance and the other by a fixed list.
 */
using System.Globalization;

namespace Game;

/// <summary>What can be bought: eight books a day for golden currency, and packs for gems.</summary>
public sealed partial class TheLibraryLogic
{
    const string OfferMade = "lib_buy_time", PacksBought = "lib_lft_bpks", BooksFromPacks = "lib_bfp";
    const int MostCommonInPack = 3;

    /// <summary>Earliest when it isn't known, so that a new offer is made.</summary>
    public static DateTime LastPurchasableRefreshDate
    {
        get => KeptTime.Last(DateReader.Parse(Preferences.GetText(OfferMade), DateTime.MinValue));
        // The round-trip format with the invariant culture keeps the text independent of the
        // device's language.
        set => Preferences.SetText(OfferMade, value.ToString("O", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// An unknown time stays at MinValue, which has always passed, so the next read of
    /// PurchasableBooks makes an offer.
    /// </summary>
    public static DateTime OfferEnd => LastPurchasableRefreshDate is var made && made > DateTime.MinValue ? made.AddHours(PurchasableBookRefreshTimeHours) : made;

    public static int LifetimeBookPacksPurchased => Preferences.GetInt(PacksBought);
    public static int LifetimeBooksPurchasedInPacks => Preferences.GetInt(BooksFromPacks);
    /// <summary>
    /// Worked out from the other counts: of 20 books, 6 earned and 10 from packs leave 4. It is
    /// held at 0 should those counts exceed the books present.
    /// </summary>
    public int LifetimeBooksPurchased => Math.Max(0, PlayerBooks.Count - LifetimeBooksEarned - LifetimeBooksPurchasedInPacks);

    /// <summary>The present offer; a new one when its time is over.</summary>
    public IReadOnlyList<BookInfo> PurchasableBooks
    {
        get
        {
            if (offer.Books.Count == 0 || DateTimeCheat.UtcNow > OfferEnd)
                MakeOffer();
            return offer.Books;
        }
    }

    public bool BookAlreadyPurchased(BookInfo book) => purchased.Has(book);

    /// <summary>False with too little golden currency.</summary>
    public bool BuyBook(BookInfo book)
    {
        var cost = BookEcon[book.Rarity].GoldenCost;
        if (!Currency.Golden.TryCharge(cost, source: $"Book {book.Rarity}"))
            return false;
        App.Tracker.track(Events.GOLDEN_CURRENCY_SPENT, new() { ["Amount Spent"] = cost, ["Source"] = $"Book {book.Rarity}", ["Book Purchased"] = $"{book.Title} - {book.Author}" });
        purchased.Add(book);
        AddBookToPlayer(book, isPurchased: true);
        // The earlier reminder goes before the new one is posted, so that several purchases in a
        // day don't each leave one behind.
        LocalNotificationsPlugin.KillNotification(NotificationType.NEW_LIBRARY_BOOKS);
        LocalNotificationsPlugin.PostNotification(NotificationType.NEW_LIBRARY_BOOKS, OfferEnd, Localization.Localize("new_books_available", "New books are available!"), extraData: new() { ["opens"] = "Library" });
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        return true;
    }

    /// <summary>None with too few gems. No pack has more than three common books, and each has a rare one or better.</summary>
    public List<BookInfo> BuyBookPack()
    {
        if (!Currency.Gems.TryCharge(BookPackGemCost, source: $"{BookPackBookCount} Book Pack"))
            return [];
        var books = DrawPack();
        foreach (var book in books)
        {
            purchased.Add(book);
            AddBookToPlayer(book, isPurchased: true);
        }
        Preferences.SetInt(PacksBought, LifetimeBookPacksPurchased + 1);
        Preferences.SetInt(BooksFromPacks, LifetimeBooksPurchasedInPacks + books.Count);
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        return books;
    }

    /// <summary>
    /// Draws one book at a time and narrows the set of rarities on the way, which relies on use
    /// taking a rarity out altogether. After Common, Common, Common, Uncommon, the third draw has
    /// removed Common and the fourth removes Uncommon, so the fifth is Rare or SuperRare.
    /// </summary>
    internal static List<BookInfo> DrawPack()
    {
        var (rarities, drawn) = (Rarities(), new List<BookInfo>());
        for (var remaining = BookPackBookCount; remaining > 0; remaining--)
        {
            drawn.Add(GetRandomBookByRarity((BookRarity)rarities.roll()));
            // The second condition limits this to the draw that brings the third common book; the
            // count alone would hold on later draws too.
            if (drawn.Count(book => book.Rarity == BookRarity.Common) == MostCommonInPack && drawn[^1].Rarity == BookRarity.Common)
                rarities.use((int)BookRarity.Common);
            // One draw is left after this one, the last chance to make sure of a rare book.
            if (remaining == 2 && !drawn.Exists(book => book.Rarity >= BookRarity.Rare))
            {
                rarities.use((int)BookRarity.Common);
                rarities.use((int)BookRarity.Uncommon);
            }
        }
        return drawn;
    }

    public static BookInfo GetRandomBook() => GetRandomBookByRarity((BookRarity)Rarities().roll());

    static BookInfo GetRandomBookByRarity(BookRarity rarity) => Any(BookList.BooksByRarity[rarity]);

    /// <summary>
    /// Made afresh for each pack or single book, so rarities taken out for one pack are back for
    /// the next.
    /// </summary>
    static RandomSet Rarities()
    {
        var set = new RandomSet(replacement: true);
        foreach (var (rarity, econ) in BookEcon)
            set.add((int)rarity, econ.FreeBookChance);
        return set;
    }

    /// <summary>All different, and if possible of collections that the player has begun.</summary>
    void MakeOffer()
    {
        var begun = Collections.ToHashSet();
        var books = new List<BookInfo>();
        foreach (var rarity in PurchasableRarityDispersion)
        {
            var pool = BookList.BooksByRarity[rarity];
            var wanted = pool.FindAll(book => begun.Contains(book.Collection));
            var left = pool.Except(books).ToList();
            // A draw from the begun collections that hits a book already in the offer gives way to
            // any book left of that rarity, so no book comes twice. A rarity with no books left is
            // passed over, which makes the offer shorter.
            if (left.Count > 0)
                books.Add(wanted.Count > 0 && Any(wanted) is var first && !books.Contains(first) ? first : Any(left));
        }
        // Emptied so that books bought under the last offer can be bought again.
        purchased.Set([]);
        offer.Set(books);
        // Moves OfferEnd on; without it the next read would replace the offer at once.
        LastPurchasableRefreshDate = DateTimeCheat.UtcNow;
    }

    /// <summary>
    /// The list must not be empty, or the index is out of range.
    /// </summary>
    static BookInfo Any(List<BookInfo> books) => books[Random.Shared.Next(books.Count)];
}
