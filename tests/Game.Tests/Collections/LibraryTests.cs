/*
 * Covers the ways in which books reach the player's library and how the library counts them. A
 * finished chapter book grants its reward and lets the player choose the next target; golden
 * currency buys single books from a daily offer, and gems buy packs. Whatever the way, the books
 * end up in PlayerBooks, from which the progress and the score of a collection are worked out.
 */
using Engine;

namespace Game.Tests;

/// <summary>Finished chapter books and golden currency bring books, which stay; collections complete in sets.</summary>
public sealed class LibraryTests : BoardWorld
{
    static TheLibraryLogic Library => TheLibraryLogic.Instance!;
    static List<BookInfo> Books(string collection) => BookList.BooksByCollection[collection];
    static BookInfo Book(string sku) => BookList.BookInfos[sku];

    void Begin(int level = 30)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: level);
        Library.OnNewPlayer();
    }

    [Fact]
    public void A_finished_chapter_book_brings_its_book_and_the_choice_of_the_next()
    {
        // Level 15 is the last of the first chapter book, so solving it finishes the book.
        Begin(level: 15);
        Assert.Equal(BookList.BookOptionsSkus[0][0], Library.CurrentBookUnlockTarget.SKU);
        Swipe("ACT");
        Swipe("CAT");
        Frame(300);
        // The book is granted before any tap, so it doesn't depend on the popup.
        Assert.Equal([BookList.BookOptionsSkus[0][0]], Library.PlayerBooks.Select(book => book.SKU));
        Tap("Continue");
        Assert.Equal(BookList.BookOptionsSkus[1], TheLibraryLogic.GetBookChoices(-1).Select(book => book.SKU));
        Tap("Choice2");
        Frame(60);
        Assert.False(Popups.IsOpen<LevelCompletePopup>());

        Restart();
        // The grant is recorded by SKU and must not be repeated after the restart. Choice2 is the
        // second option, at index 1.
        Assert.Equal((1, 1, BookList.BookOptionsSkus[1][1]), (Library.PlayerBooks.Count, Library.SkusGrantedForCompletedBooks.Count, Library.ChosenTarget?.SKU));
    }

    [Fact]
    public void The_game_goes_on_when_the_choice_is_closed()
    {
        Begin(level: 15);
        Swipe("ACT");
        Swipe("CAT");
        Frame(300);
        Tap("Continue");
        Popups.CloseAll();
        Frame(300);
        // Closing the popups without a choice must still lead out of the finished level.
        Assert.False(LevelFlow.IsOver);
    }

    [Fact]
    public void The_offer_lasts_a_day_and_a_book_costs_its_price()
    {
        Begin();
        var offer = Library.PurchasableBooks;
        Assert.Equal(TheLibraryLogic.PurchasableRarityDispersion, offer.Select(book => book.Rarity));
        Assert.Equal(8, offer.Distinct().Count());
        Currency.Golden.Set(100);
        // The first book takes the whole 100, so the second is refused.
        Assert.True(Library.BuyBook(offer[0]));
        Assert.False(Library.BuyBook(offer[1]));
        Assert.Equal((0, true, 1), (Currency.Golden.Count, Library.BookAlreadyPurchased(offer[0]), Library.PlayerBooks.Count));
        // Twenty seconds short of 24 hours the same list comes back; one second past them a new
        // one is drawn, and the purchase marks go with the old one.
        TheLibraryLogic.LastPurchasableRefreshDate = DateTimeCheat.UtcNow.AddHours(-24).AddSeconds(20);
        Assert.Same(offer, Library.PurchasableBooks);
        TheLibraryLogic.LastPurchasableRefreshDate = DateTimeCheat.UtcNow.AddHours(-24).AddSeconds(-1);
        Assert.NotSame(offer, Library.PurchasableBooks);
        Assert.False(Library.BookAlreadyPurchased(offer[0]));
    }

    [Fact]
    public void Packs_hold_a_rare_book_and_few_common_ones()
    {
        Begin();
        // The draw is random, so the rules are checked on 300 packs.
        for (var i = 0; i < 300; i++)
        {
            var pack = TheLibraryLogic.DrawPack();
            Assert.Equal(5, pack.Count);
            Assert.True(pack.Exists(book => book.Rarity >= BookRarity.Rare) && pack.Count(book => book.Rarity == BookRarity.Common) <= 3);
        }
        // Enough gems for one pack; the second purchase gives an empty list and adds nothing.
        Currency.Gems.Set(TheLibraryLogic.BookPackGemCost);
        Assert.Equal(5, Library.BuyBookPack().Count);
        Assert.Empty(Library.BuyBookPack());
        Assert.Equal((0, 5, 1, 5), (Currency.Gems.Count, Library.PlayerBooks.Count, TheLibraryLogic.LifetimeBookPacksPurchased, TheLibraryLogic.LifetimeBooksPurchasedInPacks));
    }

    [Fact]
    public void Sets_count_once_every_title_is_there()
    {
        Begin();
        var all = Books("Detectives at Work");
        var worth = all.Sum(book => TheLibraryLogic.BookEcon[book.Rarity].LibraryValue);
        // The numbers are the titles in the collection, the full sets and the titles towards the
        // next set. Two more copies of one book don't replace the missing title, so it stays at 9
        // of 10.
        Assert.Equal(new(10, 0, 9), CollectionProgress.Of("Detectives at Work", [.. all.Skip(1), all[1], all[1]]));
        // With one set just complete Shown gives the full 10, while the text already counts the
        // next set from 0.
        Assert.Equal((10, "0/10"), (CollectionProgress.Of("Detectives at Work", all).Shown, $"{CollectionProgress.Of("Detectives at Work", all)}"));
        Assert.Equal(new(10, 1, 3), CollectionProgress.Of("Detectives at Work", [.. all, .. all.Take(3)]));
        // A complete set is worth the value of each book by its rarity, plus one bonus.
        Assert.Equal(worth + TheLibraryLogic.CategoryCompleteLibraryBonus, TheLibraryLogic.ScoreOf(all));
    }

    [Fact]
    public void Unknown_books_are_left_out()
    {
        // The stored form maps a SKU to its number of copies. The unknown SKU is dropped with one
        // error for both copies, and the known one becomes three entries.
        var read = StoredBooks.Read(new Dictionary<string, object?> { ["?"] = 2L, [BookList.BookOptionsSkus[0][0]] = 3L });
        Assert.Equal([Book(BookList.BookOptionsSkus[0][0])], read.Distinct());
        Assert.Equal((3, 1), (read.Count, Errors.Count));
        Errors.Clear();
    }
}
