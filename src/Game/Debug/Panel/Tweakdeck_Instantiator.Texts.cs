/*
 * Gathers the state of the player, the level, the tracker and the window queue into texts for
 * display. Some methods let another object append to a StringBuilder through Written, others fill
 * a template from live properties, and getPlayerAllInfoString walks the player's public members by
 * reflection with Describe. No text is stored between calls, so one that is asked for in every
 * frame is built each time.
 */
using System.Collections;
using System.Reflection;
using System.Text;

namespace Game;

/// <summary>The texts of the debug window, each made anew from what is true now.</summary>
public partial class Tweakdeck_Instantiator
{
    static HackBehavior Hacks => App.getBehavior.hackBehavior;

    public static string GetGameLevelInfo() => Written(Hacks.AppendGameLevelInfo);
    public static string GetQZTCategoriesInfo() => Written(Hacks.AppendCategoriesInfo);
    public static string GetKnobsInfo() => App.Storage.getRawKnobsResponse();
    public static string GetWordsInfo() => App.getBehavior.gameplayBehavior.GetExtraReqWordsInfo();
    public static string GetAddedCoinsTrace() => App.Player.QAHACK_FreeCoinsTrace.ToString();
    public static string GetAddedNonCoinsTrace() => App.Player.QAHACK_NonCoinsAwardTrace.ToString();
    /// <summary>
    /// Each event takes a block of its own; with an empty stash only the heading remains.
    /// </summary>
    public static string getDataInDBEvents() => $"Tracked Events\n\n TRACKER: \n{string.Concat(App.Tracker.Stash.Events.Select(tracked => $"\n--> {tracked}\n"))}";
    public static string getQueuedWindowsString() => WindowManager.Instance?.DebugQueuedWindows() ?? "";

    public static string GetLevelsSkippedInfo()
    {
        var chapters = ChapterManager.Instance;
        return $"""
            Level Skip Checks:
            Player Level: {App.Meta.PlayerLevel}

            {chapters.DebugFetchFromLevelSkipStatus}
            - - - - - - - - - -
            Skip Level Debug Info:
            {chapters.DebugCurrentLevelSkipStatus}
            - - - - - - - - - -

            Levels to Skip:
            {chapters.DebugLevelsToSkip}

            """;
    }

    /// <summary>
    /// Empty while there is no GameController. The colour tags are part of the text and are left to
    /// whatever displays it.
    /// </summary>
    public static string GetGameLevelTrackingInfo() => GameController.instance is not { } game ? "" : $"""
        Hints Used: <color=#AAFFBB>{game.HintsUsed}</color>
        Hints Used Picker: <color=#AAFFBB>{game.HintsUsedPicker}</color>
        Hints Used Mega: <color=#AAFFBB>{game.HintsUsedMega}</color>
        Extra Found: <color=#F2240D>{game.ExtraWordsFound}</color>
        Words Found: <color=#D5CF01>{game.WordsCompleted}</color>
        Shuffles Used: <color=#77BB66>{game.ShufflesUsed}</color>

        """;

    public static string GetTrackingInfo() => $"""
        Player Ads Clicked : {App.Player.NumAdClicks}
        Player Videos Watched : {App.Player.Properties.incentivisedVideosWatched}
        Lifetime Hints Used : {App.Player.Properties.LifetimeHints}
        Lifetime Free Hints Used : {App.Player.Properties.LifetimeFreeHints}
        Lifetime Purchases : {App.Player.TotalPurchase}
        Num Purchases : {App.Player.NumPurchase}

        """;

    public static string GetInfinityModeInfo() =>
        $"\n\n<b>Infinity Mode: no longer exists</b>\n\nRan Out Of Levels: {LevelLibrary.Instance.QAHACK_RanOutReason}\nFinished Content: {LevelLibrary.Instance.QAHACK_FinishedReason}\n";

    /// <summary>The player's whole record, but for what would let somebody else in.</summary>
    public static string getPlayerAllInfoString()
    {
        // Keeps the order in which names are first met. When a name comes up again, the later
        // value replaces the earlier one in its old place.
        var entries = new OrderedDictionary<string, string>();
        Describe(App.Player, entries);
        return string.Concat(entries.Select(entry => $"{entry.Key}: {entry.Value}\n"));
    }

    /// <summary>
    /// Adds a record's public instance fields and readable properties to the entries. The order of
    /// the cases matters: PlayerProperties is opened up into the same entries instead of printed as
    /// one value, and the check for secret names comes before the one for lists, so a list with
    /// such a name is hidden too. Nulls and methods match no case and are left out.
    /// </summary>
    static void Describe(object record, OrderedDictionary<string, string> entries)
    {
        foreach (var member in record.GetType().GetMembers(BindingFlags.Instance | BindingFlags.Public))
            switch (member switch { FieldInfo field => field.GetValue(record), PropertyInfo { CanRead: true } property => property.GetValue(record), _ => null })
            {
                case PlayerProperties properties:
                    Describe(properties, entries);
                    break;
                case not null when Secrets.IsNamed(member.Name):
                    entries[member.Name] = Secrets.Hidden;
                    break;
                case var list when list is IDictionary or IList:
                    // The line break in the key puts the list below its name: "Items" stands
                    // alone, and the next line begins with ": " and the JSON.
                    entries[member.Name + "\n"] = PrettyPrint.printJSON(list);
                    break;
                case not null and not Delegate and var value:
                    entries[member.Name] = value.ToString() ?? "";
                    break;
            }
    }

    /// <summary>
    /// Action can't take a ref parameter, so the Append methods need a delegate of their own.
    /// </summary>
    delegate void Writer(ref StringBuilder text);

    static string Written(Writer write)
    {
        var text = new StringBuilder();
        // The writer may put another builder in place of this one, so the text is read from the
        // variable only afterwards.
        write(ref text);
        return text.ToString();
    }
}
