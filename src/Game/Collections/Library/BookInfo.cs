namespace Game;

/// <summary>A book of the catalogue. Its SKU tells it from all others; its collection is known by name.</summary>
public sealed record BookInfo(string SKU, string Title, string Author, BookRarity Rarity, string Collection)
{
    /// <summary>In the player's language.</summary>
    public string ShownTitle => Localization.Localize($"book_{Title}", Title);

    /// <summary>Null for a line of the catalogue that holds no book.</summary>
    public static BookInfo? Read(string line) =>
        line.Split('\t') is [{ Length: > 0 } sku, var title, var author, var rarity, var collection, ..] && Enum.IsDefined(typeof(BookRarityShorthand), rarity)
            ? new(sku, title, author, (BookRarity)Enum.Parse<BookRarityShorthand>(rarity), collection)
            : null;

    public override string ToString() => Json.Write(new OrderedDictionary<string, object>
    {
        [nameof(SKU)] = SKU,
        [nameof(Title)] = Title,
        [nameof(Author)] = Author,
        [nameof(Rarity)] = (int)Rarity,
        [nameof(Collection)] = Collection,
    });
}
