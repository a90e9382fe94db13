using Content.Library;

namespace Content.Tests.Library;

public class BookListTests
{
    [Theory]
    [InlineData("A tale\tSomebody\tC\tOld tales\nA tale\tSomebody else\tC\tOld tales", "\"A tale\" is in Old tales twice")]
    [InlineData("A tale\tSomebody\tX\tOld tales", "\"A tale\" has the unknown rarity X")]
    [InlineData("A tale\tSomebody\tC", "needs a title, author, rarity and collection")]
    public void Faulty_books_stop_the_build(string books, string reason) => Assert.Contains(reason, Fault(books));

    static string Fault(string books)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(folder, "library"));
        var good = Enumerable.Range(1, 4).SelectMany(number => new[] { "C", "U", "R", "SR" }.Select(rarity => $"Book {rarity}{number}\tAuthor\t{rarity}\tOthers"));
        File.WriteAllLines(Path.Combine(folder, "library", "books.tsv"), good.Prepend("header").Append(books));
        return Assert.Throws<ContentException>(() => new BookListMaker().Make(new Workspace(folder, folder))).Message;
    }
}
