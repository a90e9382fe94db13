/*
 * Keeps two queues, grants and notices, that survive a restart through the preferences. TakeInbox
 * filters a server record by the ids already received, then Grant and AddNotice apply or queue
 * each item. Whoever shows the messages takes them out again with CashOutAward and
 * PopFirstMessage. Changes to either queue have to be followed by SaveAwards or SaveNotices, as
 * Grant and AddNotice don't save by themselves.
 */
using System.Collections;

namespace Game;

/// <summary>
/// What the server grants and tells. It repeats each item until the game says that it has it; the ids of those that it has stay here until then,
/// kept in the same write as the item itself, so that none is lost and none comes twice.
/// </summary>
public partial class ServerHandler
{
    const string awardKey = "awards_available", missed_msgs_key = "missed_messages";
    const int CentsInPrice = 100;

    readonly List<Award> currentAwards = [];
    readonly List<MessageParams> _ParsedMessages = [];

    /// <summary>Those whose message is still to be shown.</summary>
    public static IReadOnlyList<Award> Awards => Instance?.currentAwards ?? [];

    /// <summary>Something is still to be told.</summary>
    public bool HasNews => currentAwards.Count + _ParsedMessages.Count > 0;

    public IReadOnlyList<MessageParams> ParsedMessages => _ParsedMessages;

    static List<string> Received
    {
        get => PreferenceTexts.GetStringArray(ServerAddress.KeyHere("received"));
        set => PreferenceTexts.SetStringArray(ServerAddress.KeyHere("received"), value);
    }

    protected override void AwakeLogic()
    {
        // An entry whose amount can't be read is skipped. Nothing stored simply leaves the queue
        // empty.
        foreach (var stored in Maps(Json.Read(Preferences.GetText(awardKey))))
            if (stored.TryGet<decimal>("amount", out var amount))
                currentAwards.Add(new(stored.Text("id"), stored.Text("kind"), amount, stored.Text("text")));
        foreach (var stored in Maps(Json.Read(Preferences.GetText(missed_msgs_key))))
            AddNotice(stored);
    }

    public void AddAward(Award award)
    {
        currentAwards.Add(award);
        SaveAwards();
    }

    /// <summary>Pays a pending award out; another id does nothing.</summary>
    public void CashOutAward(string id)
    {
        if (currentAwards.Find(award => award.id == id) is not { } award)
            return;
        // Struck off and saved before it is paid, so a second call with the same id finds nothing
        // to pay.
        currentAwards.Remove(award);
        SaveAwards();
        RewardPlayer(award.kind, award.amount, Events.AWARD);
    }

    public MessageParams? PopFirstMessage()
    {
        if (_ParsedMessages.Count == 0)
            return null;
        var first = _ParsedMessages[0];
        _ParsedMessages.RemoveAt(0);
        SaveNotices();
        return first;
    }

    void TakeInbox(ServerRecord user)
    {
        // One working list for both loops, stored once they are done. Awards and notices share it,
        // so an id used by one also blocks the other.
        var received = Received;
        foreach (var grant in Maps(user.Value("awards")))
            if (IsNew(grant))
                Grant(grant);
        foreach (var notice in Maps(user.Value("notices")))
            if (IsNew(notice))
                AddNotice(notice);
        // The ids, the player's state and both queues are saved together, with no frame in
        // between: an id kept without its item would lose the item, an item kept without its id
        // would be granted again.
        Received = received;
        Player.SaveState();
        SaveAwards();
        SaveNotices();

        bool IsNew(ServerRecord item)
        {
            // An item without an id can't be recognised later, so it counts as new each time it
            // arrives.
            if (!item.Has("id"))
                return true;
            if (received.Contains(item.Text("id")))
                return false;
            // Noted while checking, so an id that occurs twice in one inbox is taken once.
            received.Add(item.Text("id"));
            return true;
        }
    }

    /// <summary>For the debug panel: as if the server had granted it.</summary>
    public void HackAGoddamnAward(Award award)
    {
        // Goes straight to Grant, past the check for known ids, so the same award can be tried
        // repeatedly.
        Grant(new(new Hashtable { ["id"] = award.id, ["kind"] = award.kind, ["amount"] = award.amount, ["contents"] = award.text }));
        SaveAwards();
    }

    /// <summary>What changes the player's state does so at once; the message only tells.</summary>
    void Grant(ServerRecord grant)
    {
        var kind = grant.Text("kind");
        // Handled before the amount is read, because a new name needs none; it is queued with 0.
        if (kind == AwardType.NAME_CHANGE)
        {
            Player.Properties.profile_name = grant.Text("contents");
            currentAwards.Add(new(kind, 0, grant.Text("contents")));
            return;
        }
        if (!grant.TryGet<decimal>("amount", out var amount))
            return;
        switch (kind)
        {
            case AwardType.LEVEL:
                // Cuts off fractions and clamps to what an int holds, with 1 as the least: 7.9
                // gives 7, -3 gives 1, and 5000000000 gives 2147483647.
                App.Meta.PlayerLevel = Math.Max(1, int.CreateSaturating(amount));
                break;
            case AwardType.NO_ADS:
                AdsManager.HandlePurchase();
                break;
            case AwardType.TOTAL_PURCHASE:
                // Replaces the total instead of adding to it; 1999 becomes 19.99. The return below
                // keeps it out of the queue, so no message follows.
                Player.TotalPurchase = (float)(amount / CentsInPrice);
                NotificationCenter.DefaultCenter.PostNotification(null, "UpdatePlayerVIPBar");
                return;
        }
        // Queued under a fresh id, not the server's. Kinds without a case above, such as credits,
        // have changed nothing yet: they are paid by CashOutAward.
        currentAwards.Add(new(kind, amount));
    }

    void AddNotice(ServerRecord notice)
    {
        // TryParse also accepts numbers, so "2" passes as OK_CLOSE, while "7" parses but is turned
        // away by IsDefined.
        if (Enum.TryParse<PromptType>(notice.Text("ack"), out var prompt) && Enum.IsDefined(prompt))
            _ParsedMessages.Add(new(notice.Text("msg"), prompt, LooseValue.Read(notice.Text("loc"), false)));
        else
            Log.Warning("A notice of the server names no known buttons and was skipped");
    }

    /// <summary>
    /// Anything that isn't a list counts as empty, and elements that aren't maps are dropped, so
    /// callers needn't check for missing data.
    /// </summary>
    static IEnumerable<ServerRecord> Maps(object? list) => (list as IList ?? Array.Empty<object>()).OfType<IDictionary>().Select(map => new ServerRecord(map));

    void SaveAwards() => Save(awardKey, currentAwards.Select(award =>
        new Hashtable { ["id"] = award.id, ["kind"] = award.kind, ["amount"] = award.amount.ToString(), ["text"] = award.text }));

    /// <summary>
    /// Uses the field names of the server's notices, because AwakeLogic reads these back through
    /// the same AddNotice.
    /// </summary>
    void SaveNotices() => Save(missed_msgs_key, _ParsedMessages.Select(notice =>
        new Hashtable { ["msg"] = notice.Message, ["ack"] = notice.Prompt.ToString(), ["loc"] = notice.Localize }));

    static void Save(string key, IEnumerable<Hashtable> items)
    {
        Preferences.SetText(key, Json.Write(items));
        PreferenceSaver.SavePlayerPrefs();
    }
}
