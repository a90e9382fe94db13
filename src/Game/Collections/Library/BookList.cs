namespace Game;

/// <summary>Every book that players can collect, in the order of the catalogue that ships with the game.</summary>
public static partial class BookList
{
    static readonly Lazy<OrderedDictionary<string, BookInfo>> books = new(() => Read(Resources.Text("LibraryBooks/Library Economy - Book List") ?? ""));
    static readonly Lazy<OrderedDictionary<BookRarity, List<BookInfo>>> byRarity = new(() => Group(BookInfosList, book => book.Rarity));
    static readonly Lazy<OrderedDictionary<string, List<BookInfo>>> byCollection = new(() => GroupBookInfosByCollection(BookInfosList));

    /// <summary>By SKU.</summary>
    public static OrderedDictionary<string, BookInfo> BookInfos => books.Value;

    public static List<BookInfo> BookInfosList => [.. BookInfos.Values];
    public static OrderedDictionary<BookRarity, List<BookInfo>> BooksByRarity => byRarity.Value;
    public static OrderedDictionary<string, List<BookInfo>> BooksByCollection => byCollection.Value;

    public static OrderedDictionary<string, List<BookInfo>> GroupBookInfosByCollection(IEnumerable<BookInfo> booksToGroup) => Group(booksToGroup, book => book.Collection);

    /// <summary>A heading, then a book a line. Lines that hold none, or one that came before, are left out.</summary>
    public static OrderedDictionary<string, BookInfo> Read(string catalogue)
    {
        var read = new OrderedDictionary<string, BookInfo>();
        foreach (var line in catalogue.Replace("\r", "").Split('\n').Skip(1).Where(line => line.Length > 0))
            if (BookInfo.Read(line) is not { } book || !read.TryAdd(book.SKU, book))
                Log.Error($"Left out of the book list: {line}");
        return read;
    }

    static OrderedDictionary<T, List<BookInfo>> Group<T>(IEnumerable<BookInfo> books, Func<BookInfo, T> key) where T : notnull =>
        new(books.GroupBy(key).Select(group => KeyValuePair.Create(group.Key, group.ToList())));
}
