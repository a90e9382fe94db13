/*
 * Shows one collection: a head with progress, bonus and score that stays in place, and under it
 * shelves that scroll. View takes the player's copies of the collection, puts those with the same
 * title under one cover and sets the covers out on shelves. All of it is worked out once, so the
 * view has to be built again to show books gained later.
 */
using static Game.Look;

namespace Game;

/// <summary>The covers of one collection, three to a shelf, and how near its next complete set is.</summary>
static class TheLibraryCollectionScreen
{
    const int ToShelf = 3, LeastShelves = 3;
    const float HeadHeight = 250, CoverWidth = 236, ShelfHeight = 500;

    public static SceneObject View(string collection)
    {
        var library = TheLibraryLogic.Instance!;
        var (progress, owned) = (library.ProgressOf(collection), library.PlayerBooks.Where(book => book.Collection == collection).ToList());
        // Rarity goes by the order of the enum, and titles within it by the rules of the player's
        // language. Each group is one cover, and its size is the number of copies.
        var copies = owned.GroupBy(book => book.Title).OrderBy(same => same.First().Rarity).ThenBy(same => same.Key, StringComparer.CurrentCulture).ToList();
        var shelves = new SceneObject("shelves") { new Column { Spacing = 26, Padding = new(0, 10, 0, 60) } };
        foreach (var three in copies.Chunk(ToShelf))
        {
            var shelf = Shelf.View("Shelf", ShelfHeight);
            // Places 0, 1 and 2 lie at -310, 0 and 310, so a shelf that isn't full fills from the
            // left. The height of 72 is 2 below the board's top edge at 74, which leaves no gap
            // under the books.
            for (var i = 0; i < three.Length; i++)
                shelf.Add(Book(three[i].First(), three[i].Count()).At((i - 1) * 310, Shelf.Board + 6, Anchors.Bottom));
            shelves.Add(shelf);
        }
        // Two titles take one shelf and get two empty ones after it; from seven titles on, none is
        // added.
        for (var i = shelves.Children.Count; i < LeastShelves; i++)
            shelves.Add(Shelf.View("Empty", ShelfHeight));
        return new SceneObject("Collection")
        {
            Head(collection, progress, TheLibraryLogic.ScoreOf(owned)).At(0, 0, Anchors.Top),
            new SceneObject("scroll") { new ScrollView(), new Clip(), shelves }.Fill(0, HeadHeight),
        }.Fill();
    }

    static SceneObject Head(string collection, CollectionProgress progress, int score)
    {
        var binding = BookBinding.Of(collection);
        var title = Caption(binding.Name, 64, "title");
        title.Wraps = false;
        var bar = Meter.View("CollectionProgress", 600);
        bar.Show(progress.Shown, progress.Size);
        var head = InColumn(14,
            InRow(20, Icon(binding.Icon, 84).Object, title.Object),
            InRow(24, bar, Pill($"+{LocalNumbers.Show(TheLibraryLogic.CategoryCompleteLibraryBonus)}", 40, name: "bonus").Object, progress.Sets > 0 ? Icon("check-sign", 64).Object : null),
            InRow(12, Icon("trophy", 50).Object, Caption(LocalNumbers.Show(score), 42, "score").Object));
        head.Pivot = new(0.5f, 1);
        return head;
    }

    static SceneObject Book(BookInfo book, int count)
    {
        var cover = LibraryBookDisplay.Cover(book, CoverWidth);
        // The foot is the pivot, so that At in View sets where the book stands.
        cover.Pivot = new(0.5f, 0);
        if (count > 1)
            cover.Add(NewsMark(64, $"{count}"));
        var score = Pill("+" + LocalNumbers.Show(count * TheLibraryLogic.BookEcon[book.Rarity].LibraryValue), 32, 0.85f, "score").Object;
        // Hangs 29 below the cover's foot, which puts the score on the face of the board.
        cover.Add(score.At(0, -Shelf.Board / 2 + 4, Anchors.Bottom));
        return cover;
    }
}
