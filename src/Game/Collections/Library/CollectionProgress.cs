namespace Game;

/// <summary>How far the player's copies fill a collection. Once each of its books is there, the next set begins.</summary>
/// <param name="Size">The books that belong to it.</param>
/// <param name="Sets">How often it is complete.</param>
/// <param name="Extra">Books towards the next set.</param>
public readonly record struct CollectionProgress(int Size, int Sets, int Extra)
{
    public static CollectionProgress Of(string collection, IEnumerable<BookInfo> owned)
    {
        var size = BookList.BooksByCollection.GetValueOrDefault(collection)?.Count ?? 0;
        var copies = owned.Where(book => book.Collection == collection).GroupBy(book => book.Title).Select(same => same.Count()).ToList();
        var sets = size == 0 || copies.Count < size ? 0 : copies.Min();
        return new(size, sets, copies.Count(count => count > sets));
    }

    /// <summary>A set that is just complete shows as full.</summary>
    public int Shown => Sets > 0 && Extra == 0 ? Size : Extra;

    public override string ToString() => $"{Extra}/{Size}";
}
