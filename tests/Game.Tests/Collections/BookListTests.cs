/*
 * Checks the catalogue of books and the reader behind it: rewards must name known books, each book
 * must stand in one collection, and bad lines must be reported and skipped.
 */
using Engine;

namespace Game.Tests;

public sealed class BookListTests : GameWorld
{
    [Fact]
    public void The_catalogue_holds_every_book_that_chapter_books_reward()
    {
        Assert.All(BookList.BookOptionsSkus.SelectMany(skus => skus), sku => Assert.Contains(sku, BookList.BookInfos.Keys));
        // Laying the collections end to end and sorting them by catalogue position must give the
        // catalogue itself, so no book is missing or in two collections.
        Assert.Equal(BookList.BookInfosList, BookList.BooksByCollection.Values.SelectMany(books => books).OrderBy(BookList.BookInfosList.IndexOf));
        Assert.Equal(Enum.GetValues<BookRarity>(), BookList.BooksByRarity.Keys.Order());
    }

    [Fact]
    public void Lines_without_a_book_or_with_a_known_one_are_left_out()
    {
        // After the heading come a good line with a surplus column, which is ignored, a line that
        // is too short, one with an unknown rarity and one that repeats SKU 1. The first book with
        // a SKU wins.
        var books = BookList.Read("SKU\tTitle\r\n1\tEmma\tJane Austen\tSR\tLove\tmore\r\n2\tShort\r\n3\tOdd\tNobody\tX\tLove\r\n1\tTwin\tNobody\tC\tLove\r\n");
        Assert.Equal(new BookInfo("1", "Emma", "Jane Austen", BookRarity.SuperRare, "Love"), Assert.Single(books).Value);
        Assert.Equal(["2\tShort", "3\tOdd\tNobody\tX\tLove", "1\tTwin\tNobody\tC\tLove"], Errors.Select(error => error.Text.Split(": ")[1]));
        Errors.Clear();
    }

    [Fact]
    public void A_book_owned_twice_stands_in_its_collection_twice()
    {
        var (emma, ivanhoe) = (new BookInfo("1", "Emma", "Jane Austen", BookRarity.Common, "Love"), new BookInfo("2", "Ivanhoe", "Walter Scott", BookRarity.Rare, "Knights"));
        var groups = BookList.GroupBookInfosByCollection([ivanhoe, emma, ivanhoe]);
        Assert.Equal(["Knights", "Love"], groups.Keys);
        Assert.Equal([ivanhoe, ivanhoe], groups["Knights"]);
    }
}
