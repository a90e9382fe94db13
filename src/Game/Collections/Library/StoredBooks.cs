using System.Collections;

namespace Game;

/// <summary>Copies of books, kept on the device as the number of each. They are read when they are first asked for.</summary>
public sealed class StoredBooks(string key)
{
    List<BookInfo>? books;

    public IReadOnlyList<BookInfo> Books => books ??= Read(Json.Read(Preferences.GetText(key)) as IDictionary);

    public bool Has(BookInfo book) => Books.Any(owned => owned.SKU == book.SKU);

    public void Add(BookInfo book) => Set([.. Books, book]);

    public void Set(IEnumerable<BookInfo> copies)
    {
        books = [.. copies];
        Preferences.SetText(key, Json.Write(books.GroupBy(book => book.SKU).ToDictionary(same => same.Key, same => (object)same.Count())));
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>Books that the catalogue doesn't know are left out.</summary>
    public static List<BookInfo> Read(IDictionary? copies)
    {
        var read = new List<BookInfo>();
        foreach (DictionaryEntry entry in copies ?? new Hashtable())
            if (Find($"{entry.Key}") is { } book)
                read.AddRange(Enumerable.Repeat(book, Math.Clamp(LooseValue.Read(entry.Value, 0), 0, MostCopies)));
        return read;
    }

    public static BookInfo? Find(string sku)
    {
        if (BookList.BookInfos.TryGetValue(sku, out var book))
            return book;
        Log.Error($"No known SKU matches SKU:`{sku}`. This book is left out.");
        return null;
    }

    const int MostCopies = 10_000;
}
