/*
 * Works out score and progress from the player's books at each call, so nothing here needs
 * refreshing when a book is added.
 */
namespace Game;

public sealed partial class TheLibraryLogic
{
    public int LibraryScore => ScoreOf(PlayerBooks);

    public IEnumerable<string> Collections => PlayerBooks.Select(book => book.Collection).Distinct().Order(StringComparer.CurrentCulture);

    public int CountCompletedCollections() => SetsIn(PlayerBooks);

    public CollectionProgress ProgressOf(string collection) => CollectionProgress.Of(collection, PlayerBooks);

    public bool Owns(BookInfo book) => playerBooks.Has(book);

    /// <summary>What the copies are worth, with a bonus for each complete set among them.</summary>
    public static int ScoreOf(IReadOnlyCollection<BookInfo> books) => books.Sum(book => BookEcon[book.Rarity].LibraryValue) + SetsIn(books) * CategoryCompleteLibraryBonus;

    /// <summary>
    /// Sets are counted within each collection and then added up: two in one and one in another
    /// give 3, a bonus of 1500 in ScoreOf.
    /// </summary>
    static int SetsIn(IReadOnlyCollection<BookInfo> books) => books.GroupBy(book => book.Collection).Sum(owned => CollectionProgress.Of(owned.Key, owned).Sets);
}
