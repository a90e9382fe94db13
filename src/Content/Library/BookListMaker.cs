/*
 * Checks the authored table of books and writes it as the tab-separated list for the game.
 * Book.Read parses each line and derives an SKU where none is given; Make then checks rarities,
 * titles and SKUs over the whole list. The first broken rule throws, so the list is written only
 * when all of them hold.
 */
using System.Security.Cryptography;
using System.Text;

namespace Content.Library;

/// <summary>The catalogue of the books that players collect.</summary>
public sealed class BookListMaker : Maker
{
    const string Authored = "library/books.tsv";

    /// <summary>The fewest books of each rarity that an offer of three different ones can be drawn from.</summary>
    static readonly Dictionary<string, int> Rarities = new() { ["C"] = 4, ["U"] = 2, ["R"] = 1, ["SR"] = 1 };

    public override IEnumerable<string> Inputs => [Authored];

    public override void Make(Workspace workspace)
    {
        // Skips the header line. ToList parses the whole table once, before the checks go over it
        // again and again.
        var books = File.ReadLines(workspace.Authored(Authored)).Skip(1).Select(Book.Read).ToList();

        foreach (var (rarity, fewest) in Rarities)
            if (books.Count(book => book.Rarity == rarity) < fewest)
                throw new ContentException($"needs at least {fewest} books of rarity {rarity}");
        if (books.FirstOrDefault(book => !Rarities.ContainsKey(book.Rarity)) is { } odd)
            throw new ContentException($"\"{odd.Title}\" has the unknown rarity {odd.Rarity}");
        // A collection is complete when every title is there, so two of the same could never be told apart.
        if (books.GroupBy(book => (book.Collection, book.Title)).FirstOrDefault(same => same.Count() > 1) is { } twice)
            throw new ContentException($"\"{twice.Key.Title}\" is in {twice.Key.Collection} twice");
        // Also catches one book in two collections when neither line gives an SKU, since the
        // derived one leaves the collection out.
        if (books.GroupBy(book => book.Sku).FirstOrDefault(same => same.Count() > 1) is { } shared)
            throw new ContentException($"several books have the SKU {shared.Key}");

        workspace.Write("LibraryBooks/Library Economy - Book List.txt",
            string.Join('\n', books.Select(book => $"{book.Sku}\t{book.Title}\t{book.Author}\t{book.Rarity}\t{book.Collection}")
                .Prepend("SKU\tTitle\tAuthor\tRarity\tCollection")));
    }

    sealed record Book(string Sku, string Title, string Author, string Rarity, string Collection)
    {
        /// <summary>
        /// Without a fifth column the SKU is the MD5 of author and title, 32 hex digits. It
        /// survives a change of rarity or collection, but not a corrected title or author; to keep
        /// the old SKU then, write it in the fifth column. An empty line has one part and throws.
        /// </summary>
        public static Book Read(string line) => line.Split('\t') switch
        {
            [var title, var author, var rarity, var collection] =>
                new(Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes($"{author}\t{title}"))), title, author, rarity, collection),
            [var title, var author, var rarity, var collection, var sku] => new(sku, title, author, rarity, collection),
            _ => throw new ContentException($"\"{line}\" needs a title, author, rarity and collection"),
        };
    }
}
