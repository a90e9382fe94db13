/*
 * Tests the stored library at two levels: first by bare calls whose effect is read back from the
 * server, then through TheLibraryLogic, which posts in the background and has to restore its books
 * from there. Because of that background work, the second test waits with Until before it goes on.
 */
using System.Collections;
using Game;

namespace Server.Tests;

/// <summary>The server keeps each player's books, and the next reward until it was given.</summary>
public sealed class LibraryTests : ServerWorld
{
    static string Path => $"/api/word/libraries/{App.Player.id}";

    static IDictionary Library() => (IDictionary)Answer(taken => App.ApiRequester!.DoGet(Path, taken))!["library"]!;

    /// <summary>
    /// A missing answer counts as a refusal here, since null is not true.
    /// </summary>
    static bool Post(string path, Hashtable body) => Answer(taken => App.ApiRequester!.DoPost(Path + path, body, taken))?["success"] is true;

    [Fact]
    public void Books_and_the_next_reward_are_kept()
    {
        Assert.True(Post("/current", new() { ["sku"] = "A" }));
        Assert.Equal("A", Library()["current"]);
        // A book named twice in one call counts twice, hence B 2 and A 1 below. Buying leaves the
        // current book alone, whereas completing it empties the choice.
        Assert.True(Post("/skus", new() { ["source"] = "purchased", ["skus"] = new[] { "B", "A", "B" } }));
        Assert.Equal("A", Library()["current"]);
        Assert.True(Post("/skus", new() { ["source"] = "completed", ["sku"] = "A" }));
        Assert.False(Post("/skus", new() { ["source"] = "found", ["sku"] = "C" }));
        var library = Library();
        Assert.Equal(["A"], ((IList)library["completed"]!).Cast<string>());
        Assert.Equal("""{"B":2,"A":1}""", Json.Write(library["purchased"]));
        Assert.Equal("", library["current"]);
    }

    [Fact]
    public void A_new_installation_gets_its_books_back()
    {
        Features.Create([new TheLibraryLogic()]);
        var (logic, books) = (TheLibraryLogic.Instance!, BookList.BookInfosList.Take(3).ToList());
        // The first book is added as not purchased and is therefore the one expected among the
        // completed ones at the end.
        foreach (var book in books)
            logic.AddBookToPlayer(book, isPurchased: book != books[0]);
        logic.Choose(books[2]);
        // Both conditions matter: the queue must be empty and the server must know the choice, or
        // the new installation would ask too early.
        Until(() => logic.WaitingPosts == 0 && (string?)Library()["current"] == books[2].SKU);

        logic.OnNewPlayer();
        NotificationCenter.DefaultCenter.PostNotification(null, "OnServerImportResponded", new() { ["response"] = null });
        Until(() => logic.PlayerBooks.Count == 3);
        Assert.Equal(books, logic.PlayerBooks);
        Assert.Equal([books[0].SKU], logic.SkusGrantedForCompletedBooks);
        Assert.Equal(books[2], logic.ChosenTarget);
    }
}
