/*
 * Holds one run of a live event, made in either of two ways: Read takes the server's description,
 * with times in seconds from the server's clock, and Deserialize takes what Serialize has written
 * under short keys. Both finish with ReadData, which turns eventDataJson into Data, where Economy
 * finds the settings. GetPhase places the present moment among the three times, while IsOpen looks
 * at the switch and the player's level and not at the time.
 */
using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>One run of a live event as the server tells it. Its <see cref="serverTimestamp"/> stays the same for the whole run.</summary>
public sealed class GameEventV2
{
    public enum Phase { None, Advertised, Running, Ended, Remove }

    /// <summary>
    /// Serialize writes with it and Deserialize demands exactly it, so after a change runs stored
    /// earlier would come back as null. Fractions of a second are lost.
    /// </summary>
    const string Stored = "yyyy-MM-dd HH:mm:ss";
    static readonly TimeSpan usualLength = TimeSpan.FromDays(7);

    public int id, serverTimestamp, minPlayerLevel;
    public string name = "", type = "", eventDataJson = "";
    public bool masterEnable = true, inExpireInterval;
    public DateTime timeStart, timeEnd, timeExpire;

    /// <summary>All that the server tells of the event.</summary>
    public JsonDictionary Data { get; private set; } = new();

    /// <summary>Its settings.</summary>
    public JsonDictionary Economy => Data.getJsonDictionary("economy") ?? new();

    /// <summary>All its times hang on one reading of the clock.</summary>
    /// <param name="known">What was told of it before: a later description may hold only what is new.</param>
    /// <exception cref="FormatException">A value isn't what it should be.</exception>
    public static GameEventV2 Read(IDictionary description, DateTime serverTime, GameEventV2? known = null)
    {
        // A start of -3600 means that the run began an hour before serverTime. A missing key gives
        // null and not a time, so that the fallbacks below can step in.
        var seconds = (string key) => description[key] is { } value ? serverTime.AddSeconds(LooseValue.Read(value, 0)) : default(DateTime?);
        var text = (string key, string? before) => description[key] is { } value ? $"{value}" : before ?? "";
        // Values come from the description first, then from what was known, then from a default.
        // The id has no fallback: without one the description is refused.
        var run = new GameEventV2
        {
            id = Whole("id") ?? throw new FormatException("A live event without an id"),
            serverTimestamp = Whole("timestamp") ?? known?.serverTimestamp ?? 0,
            minPlayerLevel = Whole("unlock_level") ?? known?.minPlayerLevel ?? 0,
            name = text("name", known?.name),
            type = text("type", known?.type),
            eventDataJson = text("data", known?.eventDataJson),
            masterEnable = LooseValue.Read(description["enable"], known?.masterEnable ?? true),
            inExpireInterval = LooseValue.Read(description["in_expire_interval"], known?.inExpireInterval ?? false),
            timeStart = seconds("start") ?? known?.timeStart ?? serverTime,
            timeEnd = seconds("end") ?? known?.timeEnd ?? serverTime + usualLength,
        };
        // Set after the others because its last fallback is the run's own end. In that case the
        // run goes from Running straight to Remove, with no Ended between.
        run.timeExpire = seconds("expire") ?? known?.timeExpire ?? run.timeEnd;
        run.ReadData();
        return run;

        // A missing value gives null and lets the fallback work, but one that is there and can't
        // be read throws, so it isn't silently replaced.
        int? Whole(string key) => description[key] is not { } value ? null
            : LooseValue.TryRead<int>(value, out var number) ? number : throw new FormatException($"\"{key}\" of a live event is {value}");
    }

    public Phase GetPhase()
    {
        // Read once, so that all comparisons see the same moment. Each limit belongs to the later
        // phase: a run that ends at 12:00 and expires at 13:00 is Ended at 12:00 sharp.
        var now = DateTimeCheat.UtcNow;
        return now < timeStart ? Phase.Advertised : now < timeEnd ? Phase.Running : now < timeExpire ? Phase.Ended : Phase.Remove;
    }

    /// <summary>For players of this level.</summary>
    public bool IsOpen => masterEnable && GameEcon.IsEnabledAndLevelMet(App.Player.level, App.getGameEcon.events_unlockLevel) && GameEcon.IsEnabledAndLevelMet(App.Player.level, minPlayerLevel);

    /// <summary>
    /// The data is stored as its JSON text, and Data is parsed from it again on reading.
    /// </summary>
    public OrderedDictionary<string, object?> Serialize() => new()
    {
        ["sts"] = serverTimestamp, ["ts"] = Text(timeStart), ["te"] = Text(timeEnd), ["tx"] = Text(timeExpire), ["id"] = id, ["n"] = name, ["t"] = type,
        ["me"] = masterEnable, ["dat"] = eventDataJson, ["mpl"] = minPlayerLevel,
    };

    /// <summary>Null for what was damaged.</summary>
    public static GameEventV2? Deserialize(IDictionary? data)
    {
        // Without its id or one of its three times a run is given up. The other values fall back
        // to empty text, 0 or true.
        if (data == null || !Time("ts", out var start) || !Time("te", out var end) || !Time("tx", out var expire) || !LooseValue.TryRead<int>(data["id"], out var id))
            return null;
        var run = new GameEventV2
        {
            id = id, timeStart = start, timeEnd = end, timeExpire = expire, name = $"{data["n"]}", type = $"{data["t"]}", eventDataJson = $"{data["dat"]}",
            serverTimestamp = LooseValue.Read(data["sts"], 0), minPlayerLevel = LooseValue.Read(data["mpl"], 0), masterEnable = LooseValue.Read(data["me"], true),
        };
        run.ReadData();
        return run;

        bool Time(string key, out DateTime time) => DateTime.TryParseExact($"{data[key]}", Stored, CultureInfo.InvariantCulture, DateTimeStyles.None, out time);
    }

    /// <summary>
    /// The invariant culture keeps the stored text the same whatever the player's region.
    /// </summary>
    static string Text(DateTime time) => time.ToString(Stored, CultureInfo.InvariantCulture);

    /// <summary>
    /// Has to run after eventDataJson is set, since Data doesn't follow it by itself. JSON that
    /// isn't an object reaches JsonDictionary as null.
    /// </summary>
    void ReadData() => Data = new JsonDictionary(Json.Read(eventDataJson) as IDictionary);
}
