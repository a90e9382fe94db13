using System.Collections;

namespace Game;

/// <summary>The server keeps a copy of the library. What is added waits in line until the server has it, also beyond the program's end.</summary>
public sealed partial class TheLibraryLogic
{
    const string Queue = "lib_svr_q", EconKnown = "lib_econ_ver", UnsentChoice = "lib_tgt_new";
    const float FirstPause = 5, LongestPause = 600;

    List<QueuedBooks>? queue;
    bool isPosting;
    float pause = FirstPause;

    static JsonApiRequester? Requester => JsonApiRequester.Reachable() ? App.ApiRequester : null;
    static string Path => $"/api/word/libraries/{App.Player.id}";

    /// <summary>Books that the server doesn't know of yet.</summary>
    /// <param name="Delivery">Sent again under the same name, they count once.</param>
    sealed record QueuedBooks(List<string> Skus, bool Purchased, string Delivery)
    {
        public static QueuedBooks? Read(object? stored) => stored is IDictionary map && map["Skus"] is IList skus && skus.OfType<string>().ToList() is { Count: > 0 } known
            ? new(known, map["Purchased"] is true, map["Delivery"] as string ?? NewName)
            : null;

        public static string NewName => Guid.NewGuid().ToString("N");
    }

    List<QueuedBooks> QueuedItems =>
        queue ??= [.. (Json.Read(Preferences.GetText(Queue)) as IList ?? Array.Empty<object>()).Cast<object?>().Select(QueuedBooks.Read).OfType<QueuedBooks>()];

    public int WaitingPosts => QueuedItems.Count;

    void PostAddedBooks(List<string> skus, bool isPurchased)
    {
        QueuedItems.Add(new(skus, isPurchased, QueuedBooks.NewName));
        StoreQueue();
        PostNext();
    }

    /// <summary>One at a time, the oldest first; what was refused or lost on its way is sent again after a growing pause.</summary>
    void PostNext()
    {
        if (isPosting || QueuedItems.Count == 0 || Requester is not { } requester)
            return;
        isPosting = true;
        var item = QueuedItems[0];
        var body = new Hashtable { ["source"] = item.Purchased ? "purchased" : "completed", ["delivery"] = item.Delivery };
        if (item.Skus.Count == 1)
            body["sku"] = item.Skus[0];
        else
            body["skus"] = item.Skus;
        requester.DoPost(Path + "/skus", body, (_, answer) =>
        {
            isPosting = false;
            if (answer?["success"] is not true)
            {
                After(pause, PostNext);
                pause = Math.Min(2 * pause, LongestPause);
                return;
            }
            pause = FirstPause;
            QueuedItems.Remove(item);
            StoreQueue();
            PostNext();
        });
    }

    void RequestPlayerBooksFromServer()
    {
        hasAsked = true;
        Requester?.DoGet(Path, (_, answer) =>
        {
            hasAsked = answer?["success"] is true;
            Merge(answer);
        });
        PostNext();
    }

    void PostCurrentUnlockTarget()
    {
        Preferences.SetInt(UnsentChoice, 1);
        Requester?.DoPost(Path + "/current", new Hashtable { ["sku"] = CurrentBookUnlockTarget.SKU }, (_, answer) =>
        {
            if (answer?["success"] is not true)
                return;
            Preferences.SetInt(UnsentChoice, 0);
            Merge(answer);
        });
    }

    /// <summary>The server's list counts when it isn't shorter than the one here: what is still on its way there isn't lost.</summary>
    void Merge(IDictionary? answer)
    {
        if (answer?["success"] is not true || answer["library"] is not IDictionary library)
            return;
        var completed = (library["completed"] as IList ?? Array.Empty<object>()).OfType<string>().ToList();
        var books = completed.Select(StoredBooks.Find).OfType<BookInfo>().Concat(StoredBooks.Read(library["purchased"] as IDictionary)).ToList();
        if (completed.Count >= SkusGrantedForCompletedBooks.Count)
            StoreGranted(completed);
        if (books.Count >= PlayerBooks.Count)
            playerBooks.Set(books);
        GiveOwedBooks();
        if (Preferences.GetInt(UnsentChoice) == 1 && ChosenTarget != null)
            PostCurrentUnlockTarget();
        else if (QueuedItems.Count == 0 && library["current"] is string sku && BookList.BookInfos.ContainsKey(sku))
            StoreTarget(sku);
        Tell();
    }

    /// <summary>Who finished chapter books before there was a library gets a book for each, once.</summary>
    void GiveOwedBooks()
    {
        if (PlayerBooks.Count > 0 || Preferences.GetInt(EconKnown) == EconVersion)
            return;
        Preferences.SetInt(EconKnown, EconVersion);
        var owed = Enumerable.Range(0, LifetimeBooksEarned).Select(_ => GetRandomBook()).ToList();
        if (owed.Count == 0)
            return;
        playerBooks.Set(owed);
        StoreGranted([.. owed.Select(book => book.SKU)]);
        PostAddedBooks([.. owed.Select(book => book.SKU)], isPurchased: false);
    }

    /// <summary>Comes with an answer when the player is another one now, whose books are on the server. Who only signs out keeps theirs.</summary>
    void OnServerImportResponded(Notification notification)
    {
        if (notification.data == null)
            return;
        OnNewPlayer();
        Preferences.SetInt(EconKnown, 0);
        RequestPlayerBooksFromServer();
    }

    void ForgetQueue()
    {
        QueuedItems.Clear();
        StoreQueue();
    }

    void StoreQueue()
    {
        Preferences.SetText(Queue, Json.Write(QueuedItems.ConvertAll(item => (object)new Dictionary<string, object> { ["Skus"] = item.Skus, ["Purchased"] = item.Purchased, ["Delivery"] = item.Delivery })));
        PreferenceSaver.SavePlayerPrefs();
    }
}
