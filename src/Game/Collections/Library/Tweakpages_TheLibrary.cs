/*
 * Debug options that add books through AddBookToPlayer, as a real purchase does, so they are also
 * queued for the server.
 */
namespace Game;

public sealed class Tweakpages_TheLibrary : FeaturePage<Tweakpages_TheLibrary, TheLibraryLogic>
{
    /// <summary>The place of a book in the catalogue.</summary>
    [Option(Group = "Library")] public int Book { get; set; }

    public string BookTitle => Chosen.Title;

    public void GrantBook() => Feature.AddBookToPlayer(Chosen, isPurchased: true);

    [Option("20 random books")] public void Grant20Books()
    {
        // Picks are independent, so the same book may come twice.
        for (var i = 0; i < 20; i++)
            Feature.AddBookToPlayer(TheLibraryLogic.GetRandomBook(), isPurchased: true);
    }

    /// <summary>
    /// Sets the last refresh one full interval back.
    /// </summary>
    public void RefreshBooksStore() => TheLibraryLogic.LastPurchasableRefreshDate = DateTimeCheat.UtcNow.AddHours(-TheLibraryLogic.PurchasableBookRefreshTimeHours);

    [Option("Back-Fill Earned Books for Lvl")] public void BackFillBooksEarned() => Feature.BackFillBooksEarned();

    /// <summary>
    /// Clamped, so -5 gives the first book.
    /// </summary>
    BookInfo Chosen => BookList.BookInfosList[Math.Clamp(Book, 0, BookList.BookInfos.Count - 1)];
}
