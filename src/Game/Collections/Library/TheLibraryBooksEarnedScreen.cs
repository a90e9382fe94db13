/*
 * Lists the chapter books, each with its reward's cover, its title and its strip of chapters. View
 * makes the list, and OnStarted fills it and scrolls to the present book. A press on a chapter
 * goes from the strip through Row to Open, which leads on to the levels and supplies a new copy of
 * this screen to return to. The lower button merely closes when the library is behind it, and
 * otherwise opens the library.
 */
using static Game.Look;

namespace Game;

/// <summary>The chapter books: those finished with the book that each has brought, the present one, and what lies ahead.</summary>
public sealed class TheLibraryBooksEarnedScreen : Popup
{
    const float Width = 980, RowHeight = 300, ListHeight = 1060;

    LongList<ChapterBook> list = null!;

    protected override SceneObject View()
    {
        list = LongList<ChapterBook>.View(RowHeight, () => new Row(Open));
        return Card(Width,
            Heading(Localization.Localize("book_rewards_upper", "Book Rewards").ToUpperInvariant(), 72),
            list.OnCard(Width - 2 * CardPadding, ListHeight, ListHeight * 0.6f),
            FeatureScreens.Current is TheLibraryMainScreen ? Ok(Close).Object : Push("OpenLibrary", Localization.Localize("library_upper", "LIBRARY"), Tone.Forward, ShowLibrary, 460, 130).Object,
            Closer(Close)).WithWidth(wide: 2 * Width - 2 * CardPadding);
    }

    /// <summary>The present book is the first that is seen.</summary>
    protected override void OnStarted()
    {
        list.Items = ChapterBook.Listed();
        // First throws when no book is CURRENT, so the list has to hold one. With two finished
        // books before it, the list scrolls to index 2.
        list.ScrollTo(list.Items.Index().First(entry => entry.Item.State == ProgressState.CURRENT).Index);
    }

    void Open(ChapterBook book, int chapter) =>
        LeadTo(new TheLibraryBookProgressPopup { Book = book, Chapter = chapter }, () => new TheLibraryBooksEarnedScreen());

    void ShowLibrary()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.library_chaptersmenu_library_button;
        Close();
        TheLibraryLogic.Instance!.ShowTheLibrary();
    }

    /// <summary>
    /// Inside this screen the name Row means this class, not the layout component that other views
    /// add to a SceneObject.
    /// </summary>
    sealed class Row(Action<ChapterBook, int> open) : ListRow<ChapterBook>
    {
        const float CoverWidth = 168, StripWidth = 600;

        SceneObject content = null!;

        protected override SceneObject View() => new SceneObject("chapterbook") { Field(), (content = new SceneObject("content").Fill()) };

        protected override void Show(ChapterBook book)
        {
            // What depends on the book is thrown away and built again, so nothing of the book
            // shown before remains; the field behind it lies outside content and stays.
            content.DestroyChildren();
            var title = Heading(string.Format(Localization.Localize("book_#", "Book {0}"), book.Number), 54);
            title.Object.Size = new(StripWidth, 70);
            content.Add(LibraryBookDisplay.Cover(book.Reward, CoverWidth).At(120, 0, Anchors.Left));
            content.Add(title.Object.At(110, 70));
            content.Add(TheLibraryBookProgressDisplay.View(book, StripWidth, chapter => open(book, chapter)).At(110, -46));
        }
    }
}
