using System.Collections;

namespace Game;

/// <summary>The player's books: one for every finished chapter book, and those bought. They are added in the frame in which they are earned or paid for.</summary>
public sealed partial class TheLibraryLogic : Feature
{
    const string Target = "lib_tgt_sku", Granted = "lib_skus_per_ch";

    readonly StoredBooks playerBooks = new("player_library_books"), purchased = new("lib_pur_books"), offer = new("lib_buy_books");
    List<string>? granted;
    int libraryAccessed;
    bool hasAsked;

    /// <summary>Something in the library has changed.</summary>
    public event Action? Changed;

    public static TheLibraryLogic? Instance => Features.Get<TheLibraryLogic>();

    public override bool IsOn => App.Meta.supportsLibrary;

    /// <summary>Every copy.</summary>
    public IReadOnlyList<BookInfo> PlayerBooks => playerBooks.Books;

    /// <summary>Of the finished chapter books, the first one's first.</summary>
    public IReadOnlyList<string> SkusGrantedForCompletedBooks =>
        granted ??= [.. (Json.Read(Preferences.GetText(Granted)) as IList ?? Array.Empty<object>()).OfType<string>()];

    public BookInfo? LastGrantedBook { get; private set; }

    public int LifetimeBooksEarned => ChapterBookLogic.GetCurrentBook(-1) - 1;

    /// <summary>What the present chapter book will bring; null until it is chosen.</summary>
    public BookInfo? ChosenTarget => BookList.BookInfos.GetValueOrDefault(Preferences.GetText(Target));

    /// <summary>Chosen for the player who hasn't.</summary>
    public BookInfo CurrentBookUnlockTarget
    {
        get
        {
            if (ChosenTarget is { } chosen)
                return chosen;
            var picked = Any(GetBookChoices(-1));
            StoreTarget(picked.SKU);
            return picked;
        }
    }

    /// <summary>The player's own choice for the present chapter book.</summary>
    public void Choose(BookInfo target)
    {
        StoreTarget(target.SKU);
        PostCurrentUnlockTarget();
    }

    /// <param name="currentBookIndex">From 0; below that, the present one.</param>
    public static List<BookInfo> GetBookChoices(int currentBookIndex)
    {
        var index = currentBookIndex < 0 ? ChapterBookLogic.GetCurrentBook(-1) - 1 : currentBookIndex;
        var fixedChoices = BookList.BookOptionsSkus.ElementAtOrDefault(index)?.Select(sku => BookList.BookInfos.GetValueOrDefault(sku)).OfType<BookInfo>().ToList();
        return fixedChoices is { Count: > 0 } ? fixedChoices : [GetRandomBook(), GetRandomBook(), GetRandomBook()];
    }

    /// <summary>A chapter book is finished: its book is the player's, and the next one may be chosen.</summary>
    public override void OnBookCompleted()
    {
        // The target was chosen during the finished chapter book; who has none gets one of its choices.
        var book = LastGrantedBook = ChosenTarget ?? Any(GetBookChoices(Math.Max(0, LifetimeBooksEarned - 1)));
        StoreGranted([.. SkusGrantedForCompletedBooks, book.SKU]);
        StoreTarget("");
        AddBookToPlayer(book, isPurchased: false);
        App.Player.TrackNonCoinReward(Events.WG_CHAPTER_CLEAR, "Free Book", "", "", new() { ["Book Collected"] = $"{book.Title} - {book.Author}" });
    }

    public void AddBookToPlayer(BookInfo book, bool isPurchased)
    {
        playerBooks.Add(book);
        PostAddedBooks([book.SKU], isPurchased);
        Tell();
    }

    /// <summary>For the debug panel, after a jump: the books of the chapter books behind the player.</summary>
    internal void BackFillBooksEarned()
    {
        while (SkusGrantedForCompletedBooks.Count < LifetimeBooksEarned)
        {
            var book = Any(GetBookChoices(SkusGrantedForCompletedBooks.Count));
            StoreGranted([.. SkusGrantedForCompletedBooks, book.SKU]);
            playerBooks.Add(book);
        }
        Tell();
    }

    /// <summary>The first sync may tell already that the player is another one.</summary>
    public override void OnAppStarted() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerImportResponded));

    public override void OnReady() => _ = CurrentBookUnlockTarget;

    public override void OnNewPlayer()
    {
        foreach (var books in new[] { playerBooks, purchased, offer })
            books.Set([]);
        StoreGranted([]);
        StoreTarget("");
        ForgetQueue();
        LastGrantedBook = null;
        Tell();
    }

    /// <summary>Once in each run, the books are compared.</summary>
    public override void OnServerSync()
    {
        if (!hasAsked)
            RequestPlayerBooksFromServer();
        else if (Preferences.GetInt(UnsentChoice) == 1 && ChosenTarget != null)
            PostCurrentUnlockTarget();
    }

    public override void DescribeSession(Dictionary<string, object> tracked)
    {
        tracked["Library Accessed"] = libraryAccessed;
        libraryAccessed = 0;
    }

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        tracked["Lifetime Books Purchased"] = LifetimeBooksPurchased;
        tracked["Lifetime Books Earned"] = LifetimeBooksEarned;
        tracked["Library Score"] = LibraryScore;
        tracked["Library Collections Completed"] = CountCompletedCollections();
        tracked["Lifetime Book Packs Purchased"] = LifetimeBookPacksPurchased;
    }

    static void StoreTarget(string sku)
    {
        Preferences.SetText(Target, sku);
        PreferenceSaver.SavePlayerPrefs();
    }

    void StoreGranted(List<string> skus)
    {
        granted = skus;
        Preferences.SetText(Granted, Json.Write(skus));
        PreferenceSaver.SavePlayerPrefs();
    }

    void Tell()
    {
        NotificationCenter.DefaultCenter.PostNotification(null, "OnBookGranted");
        Guard.Tell(Changed, static listener => listener());
    }
}
