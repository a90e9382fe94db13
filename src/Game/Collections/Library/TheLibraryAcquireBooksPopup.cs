/*
 * Sells the books of the present offer for golden currency and a pack for gems. View lays out the
 * grid and ShowBooks fills it with one Offer for each book; after a purchase ShowBooks runs again,
 * so that buttons, marks and progress agree with the new state. Charging and recording are left to
 * TheLibraryLogic. BuyPack closes this popup and goes on to the reveal of the pack or to the gem
 * store, and both lead back to a new copy of it.
 */
using static Game.Look;

namespace Game;

/// <summary>The books that can be bought today, and packs of them.</summary>
public sealed class TheLibraryAcquireBooksPopup : Popup
{
    const int Columns = 4;
    const float Width = 1010, CellWidth = 208, CellHeight = 418, CoverWidth = 168, Gap = 18;

    SceneObject books = null!;

    /// <summary>
    /// TheLibraryLogic.Instance has to exist before this popup is opened.
    /// </summary>
    static TheLibraryLogic Library => TheLibraryLogic.Instance!;

    protected override SceneObject View()
    {
        books = InCells("books", Columns, new(CellWidth, CellHeight), Gap);
        // Comes before the countdown is built, because reading the offer may renew it and so move
        // OfferEnd.
        ShowBooks();
        return Card(Width,
            Heading(Localization.Localize("new_books_upper", "NEW BOOKS"), 76),
            InRow(24, CounterView.Of(Currency.Golden), Countdown.View(() => TheLibraryLogic.OfferEnd, size: 40, format: Countdown.Clock)),
            books,
            App.Meta.GemsUnlocked() ? Pack() : null,
            Closer(Close)).WithWidth(wide: Width + Columns * (CellWidth + Gap));
    }

    void ShowBooks()
    {
        books.DestroyChildren();
        foreach (var book in Library.PurchasableBooks)
            books.Add(Offer(book));
    }

    SceneObject Offer(BookInfo book)
    {
        var cover = LibraryBookDisplay.Cover(book, CoverWidth);
        if (!Library.Owns(book))
            cover.Add(Pill(Localization.Localize("new_upper", "NEW"), 31, 0.95f, "new").Object.At(-20, -6, Anchors.TopRight));
        var progress = Paragraph($"{BookBinding.Of(book.Collection).Name} {Library.ProgressOf(book.Collection).Shown}/{Library.ProgressOf(book.Collection).Size}", 30, name: "progress");
        (progress.Size, progress.MaxSize, progress.MinSize) = (0, 30, 14);
        progress.Object.Size = new(CellWidth + 8, 74);
        // A bought book leads to its collection instead of a second purchase. A book of the offer
        // that came out of a pack counts as bought too, since BuyBookPack records it in the same
        // list.
        var button = Library.BookAlreadyPurchased(book)
            ? Push("Bought", Localization.Localize("bought_upper", "BOUGHT"), Tone.Quiet, () => ShowCollection(book.Collection), CellWidth, 76)
            : Push("BuyBook", LocalNumbers.Show(TheLibraryLogic.BookEcon[book.Rarity].GoldenCost), Tone.Action, () => Buy(book), CellWidth, 76, Currency.Golden.Icon);
        return new SceneObject("offer") { cover.At(0, -CoverWidth * LibraryBookDisplay.Ratio / 2, Anchors.Top), progress.Object.At(0, 126, Anchors.Bottom), button.Object.At(0, 44, Anchors.Bottom) };
    }

    SceneObject Pack()
    {
        var title = Heading(Localization.Localize("book_pack_upper", "BOOK PACK"), 50);
        var text = Paragraph(Localization.Localize("book_pack_info", "At least 1 Rare in every pack!"), 32);
        text.Object.Width = title.Object.Width = 420;
        var buy = Push("BuyPack", LocalNumbers.Show(TheLibraryLogic.BookPackGemCost), Tone.Forward, BuyPack, 220, 100, Currency.Gems.Icon);
        return new SceneObject("pack") { Field(), new Row { Spacing = 26, Padding = new(36, 20), Align = Align.Center }, Icon("books", 120), InColumn(2, title.Object, text.Object), buy };
    }

    void Buy(BookInfo book)
    {
        // When the charge is refused nothing has changed, so the grid stays, and the message opens
        // only if none is up, so that repeated presses don't pile them up.
        if (Library.BuyBook(book))
            ShowBooks();
        else if (!Popups.IsOpen<MessageFlyout>())
            Popups.Open(new MessageFlyout { Text = Localization.Localize("library_not_enough", "Not enough yet: find words in a row to earn more!") });
    }

    void BuyPack()
    {
        // An empty list means that the gems didn't suffice; the player is then sent to the store
        // for gems, and its callback opens this popup anew.
        if (Library.BuyBookPack() is { Count: > 0 } pack)
            Popups.OpenNext(new TheLibraryAcquireBookPackPopup { Books = pack });
        else
        {
            PurchaseProxy.CurrentPurchasePoint = TrackerPurchasePoints.OOG_library_book_pack;
            GameStoreManager.ShowStore(StoreCategory.Gems, _ => Popups.Open(new TheLibraryAcquireBooksPopup()));
        }
        Close();
    }

    /// <summary>
    /// Only the library's own main screen can turn to the collection; over another screen this just
    /// closes the popup.
    /// </summary>
    void ShowCollection(string collection)
    {
        (FeatureScreens.Current as TheLibraryMainScreen)?.Show(collection);
        Close();
    }
}
