/*
 * Draws the library as shelves, one for each begun collection, and the covers of the collection
 * that was tapped. Everything seen under the heading hangs in one object, place, which Refresh
 * empties and builds anew from Collection, Screen.IsWide and the state of TheLibraryLogic. Show
 * changes Collection and then refreshes; the logic's Changed event refreshes too, so a book that
 * is added appears at once. A narrow window shows either shelves or covers, a wide one both side
 * by side.
 */
using static Game.Look;

namespace Game;

/// <summary>The library: a shelf for each collection that the player has begun. A tap on one brings its books to the front.</summary>
public sealed class TheLibraryMainScreen : FeatureScreen<LibraryWindowManager>
{
    const float ToolsHeight = 150, ShelfHeight = 330, SpineHeight = 235, Gap = 26;
    const float WaitingWidth = 168;
    const float OrnamentSize = 190;
    /// <summary>
    /// Fewer collections than this are made up with empty shelves, so places run from 0 to 3, and
    /// ornaments has one entry for each of them.
    /// </summary>
    const int LeastShelves = 4;

    /// <summary>On the shelves from the second on: what, and how far from the middle.</summary>
    static readonly (string Icon, float X)[][] ornaments = [[], [("globe", -330), ("plant", 300)], [("teddy", -60), ("hourglass", 340)], [("cactus", -350), ("sailboat", 40), ("candle", 350)]];

    /// <summary>The one whose covers are seen.</summary>
    public string? Collection;

    /// <summary>
    /// Made in Content, which has to come before the first Refresh.
    /// </summary>
    SceneObject place = null!;

    public override SceneType Kind => SceneType.Library;
    protected override string Heading => Localization.Localize("library_upper", "LIBRARY");
    protected override IReadOnlyList<Currency> Counters => App.Meta.GemsUnlocked() ? [Currency.Gems, Currency.Golden] : [Currency.Golden];
    protected override SceneObject Ground() => Shelf.Wall();

    /// <summary>
    /// Presumes that the feature exists; with no instance, the first use of a member fails.
    /// </summary>
    static TheLibraryLogic Library => TheLibraryLogic.Instance!;

    /// <summary>
    /// Only the empty holder; Refresh fills it, through the callback given to Arrange in OnStarted.
    /// </summary>
    protected override SceneObject Content() => place = new("Library");

    protected override void OnStarted()
    {
        Library.Changed += Refresh;
        Object.Arrange(_ => Refresh());
    }

    protected override void OnDestroyed()
    {
        // The logic outlives this screen. Its event would otherwise keep the destroyed screen in
        // memory and go on calling Refresh on it.
        Library.Changed -= Refresh;
        base.OnDestroyed();
    }

    /// <summary>From the covers back to the shelves, and from there out.</summary>
    public override void Leave()
    {
        // In a wide window the shelves are already beside the covers, so there is no step back to
        // take, and leaving closes the screen even when a collection is chosen.
        if (Collection == null || Screen.IsWide)
            base.Leave();
        else
            Show(null);
    }

    public void Show(string? collection)
    {
        // Set before Refresh, which reads it; null means the shelves, or in a wide window the
        // first collection.
        Collection = collection;
        Refresh();
    }

    /// <summary>In a wide window the covers of one collection are always seen, beside the shelves.</summary>
    void Refresh()
    {
        // Nothing is updated in place, so objects made by an earlier Refresh mustn't be kept and
        // used after this.
        place.DestroyChildren();
        // Without a chosen collection the wide window takes the first one begun, and AwaitedPage
        // if there is none. Collection itself stays null then.
        if (Screen.IsWide)
            place.Add(Spread.Pages(Shelves(), (Collection ?? Library.Collections.FirstOrDefault()) is { } chosen ? TheLibraryCollectionScreen.View(chosen) : AwaitedPage()));
        else
            place.Add(Collection is { } shown ? TheLibraryCollectionScreen.View(shown) : Shelves());
    }

    SceneObject Shelves()
    {
        var shelves = new SceneObject("shelves") { new Column { Spacing = Gap, Padding = new(0, 10, 0, 60) } };
        var collections = Library.Collections.ToList();
        foreach (var collection in collections)
            shelves.Add(ShelfOf(collection));
        // With one collection, places 1, 2 and 3 are filled; with four or more, none.
        for (var i = collections.Count; i < LeastShelves; i++)
            shelves.Add(Empty(i));
        if (collections.Count == 0 && !Screen.IsWide)
        {
            // With no collections the loop above has made each shelf, so Children[0] is Empty(0),
            // whose ornament list is empty and leaves room for the cover and text. A wide window
            // shows them on AwaitedPage instead.
            var (waiting, empty) = Awaited(WaitingWidth, 620);
            waiting.Pivot = new(0.5f, 0);
            shelves.Children[0].Add(empty.At(-130, Shelf.Board / 2));
            shelves.Children[0].Add(waiting.At(-170, Shelf.Board + 6, Anchors.BottomRight));
        }
        // The tools stand outside the scroll view and stay in view while the shelves move.
        return new SceneObject("Shelves")
        {
            Tools(),
            new SceneObject("scroll") { new ScrollView(), new Clip(), shelves }.Fill(0, ToolsHeight),
        }.Fill();
    }

    /// <summary>Until books need the room, other things stand there.</summary>
    static SceneObject Empty(int place)
    {
        var shelf = Shelf.View("Empty", ShelfHeight);
        // A place beyond the table gives a bare shelf rather than an index error.
        foreach (var (icon, x) in place < ornaments.Length ? ornaments[place] : [])
        {
            var ornament = Icon(icon, OrnamentSize).Object;
            ornament.Pivot = new(0.5f, 0);
            shelf.Add(ornament.At(x, Shelf.Board - 4, Anchors.Bottom));
        }
        return shelf;
    }

    /// <summary>The player's first book, and how it comes.</summary>
    static (SceneObject Cover, SceneObject Text) Awaited(float coverWidth, float textWidth)
    {
        var text = Caption(Localization.Localize("library_empty", "Finish a chapter book, and your first book stands here!"), 46, "empty");
        text.Object.Size = new(textWidth, ShelfHeight - Shelf.Board);
        // Reading the target isn't free of effects: if none is chosen, the getter picks one at
        // random and stores it, so the book promised here is the one that later comes.
        var cover = LibraryBookDisplay.Cover(Library.CurrentBookUnlockTarget, coverWidth);
        cover.Add(new OpacityGroup { Alpha = 0.6f });
        return (cover, text.Object);
    }

    static SceneObject AwaitedPage()
    {
        var (cover, text) = Awaited(380, 760);
        return new("Awaited") { cover.At(0, 110), text.At(0, -300) };
    }

    SceneObject Tools()
    {
        var score = Caption(LocalNumbers.Show(Library.LibraryScore), 56, "LibraryScore");
        var plate = new SceneObject("score") { Plate(), new Row { Spacing = 14, Padding = new(30, 12), Align = Align.Center }, Icon("trophy", 76), score };
        var buy = Push("NewBooks", Localization.Localize("new_books_upper", "NEW BOOKS"), Tone.Action, () => Popups.Open(new TheLibraryAcquireBooksPopup()), 400, 110);
        // Counts the books on offer that the player lacks; at 0 the button has no mark.
        if (Library.PurchasableBooks.Count(book => !Library.Owns(book)) is > 0 and var news)
            buy.Object.Add(NewsMark(60, $"{news}"));
        var (earned, info) = (Disc("BooksEarned", "medal", 54), Disc("Info", "question-mark", 54));
        earned.Clicked = () => Popups.Open(new TheLibraryBooksEarnedScreen());
        info.Clicked = () => Popups.Open(new TheLibraryInfoPopup());
        var tools = InRow(24, plate, buy.Object, earned.Object, info.Object);
        tools.Pivot = new(0.5f, 1);
        return tools.At(0, 0, Anchors.Top);
    }

    /// <summary>The player's books stand where they belong; those that are missing leave a gap.</summary>
    SceneObject ShelfOf(string collection)
    {
        var (books, progress) = (BookList.BooksByCollection[collection], Library.ProgressOf(collection));
        var shelf = Shelf.View("Shelf", ShelfHeight);
        // 40 is left free at each end. Dividing by at least 11 keeps the spines of a small
        // collection from growing wide: 5 books get the same step as 11, while 20 books stand
        // closer.
        var step = (Shelf.Width - 80) / Math.Max(books.Count, 11);
        for (var i = 0; i < books.Count; i++)
        {
            // Each spine is 6 narrower than the step, which makes the space between neighbours.
            // Book 3 starts at 40 + 3 * step, whether it is owned or missing, so a book never
            // moves when others arrive.
            var spine = Library.Owns(books[i]) ? LibraryBookDisplay.Spine(books[i], step - 6, SpineHeight) : Missing(step - 6);
            spine.Pivot = new(0, 0);
            shelf.Add(spine.At(40 + i * step, Shelf.Board + 6, Anchors.BottomLeft));
        }
        var name = Caption(BookBinding.Of(collection).Name.ToUpperInvariant(), 38, "name");
        name.FitLine(38, 18);
        name.Align = Align.Left;
        name.Object.Size = new(560, 54);
        name.Object.Pivot = new(0, 0.5f);
        // PlayerBooks holds every copy, so duplicates go into the score as well, though the shelf
        // has a single spine for each book.
        var owned = Library.PlayerBooks.Where(book => book.Collection == collection).ToList();
        var score = Caption($"{progress.Shown}/{progress.Size}    +{LocalNumbers.Show(TheLibraryLogic.ScoreOf(owned))}", 38, "score");
        (score.Wraps, score.Align) = (false, Align.Right);
        score.Object.Size = new(340, 54);
        score.Object.Pivot = new(1, 0.5f);
        shelf.Add(name.Object.At(34, 8 + Shelf.Board / 2, Anchors.BottomLeft));
        shelf.Add(score.Object.At(-34, 8 + Shelf.Board / 2, Anchors.BottomRight));
        // The whole shelf is the button, not the single spines.
        shelf.Add(new PushButton { Clicked = () => Show(collection) });
        shelf.Add(new ButtonSound());
        return shelf;
    }

    static SceneObject Missing(float width)
    {
        // Not touchable, so that a tap on a gap is left to the shelf's button.
        var gap = new SceneObject("missing") { new Shape { Fill = Palette.Cream.Fade(0.05f), Radius = 10, Outline = new(2, Palette.Cream.Fade(0.13f)), Touchable = false } };
        gap.Size = new(width, SpineHeight * 0.86f);
        return gap;
    }
}
