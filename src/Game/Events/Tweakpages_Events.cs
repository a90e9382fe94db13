using System.Collections;

namespace Game;

public sealed class Tweakpages_Events : FeaturePage<Tweakpages_Events, GameEventsManager>
{
    const int Day = 24 * 3600;

    [Option(Group = "Live events")] public string Running => string.Join(", ", GameEventsManager.Current.Select(one => $"{one.Type} {one.ProgressText}"));

    /// <summary>Each with when its run began and how that stands.</summary>
    public string EventStates => string.Join(", ", Features.All<LiveEvent>().Where(one => one.Run != null).Select(one =>
        $"{one.Type} {one.Run!.serverTimestamp} {one.Run.GetPhase()} {(one.IsCollected ? "Collected" : one.IsReady ? "Won" : one.IsShown ? "Open" : "Hidden")}"));

    public string AnnouncedEvents => string.Join(", ", GameEventsManager.Announced.Select(one => one.Type));

    public bool AsksForEvents { get => Feature.IsAsking; set => Feature.AskAgain(); }

    /// <summary>A new run of each kind, with its usual settings.</summary>
    public void StartAllEvents() => Start(Features.All<LiveEvent>());

    /// <summary>A new run of one kind, by its type.</summary>
    public string StartEvent { get => ""; set => Start(Features.All<LiveEvent>().Where(one => one.Type == value)); }

    /// <summary>It begins in an hour.</summary>
    public string AnnounceEvent { get => ""; set => Start(Features.All<LiveEvent>().Where(one => one.Type == value), fromNow: 3600); }

    /// <summary>Its time is up; for a day its prize can be collected.</summary>
    public string EndEvent
    {
        get => "";
        set => Feature.Take(GameEventsManager.Current.Where(one => one.Type == value && one.Run != null)
            .Select(one => new Dictionary<string, object?> { ["id"] = one.Run!.id, ["end"] = -1, ["expire"] = Day }).ToList());
    }

    public string WinEvent { get => ""; set => Features.All<LiveEvent>().First(one => one.Type == value).Win(); }

    public void WinEvents()
    {
        foreach (var one in GameEventsManager.Current)
            one.Win();
    }

    /// <summary>All that the running events count.</summary>
    protected override IEnumerable<DebugOption> MoreOptions => Features.All<LiveEvent>().Where(one => one.Run != null).SelectMany(one => one.Progress.Numbers.ToList().Select(name =>
        DebugOption.Value($"{one.Type}.{name}", () => one.Progress[name], value =>
        {
            one.Progress[name] = value;
            RenewScene();
        }, one.Type, DebugOption.Spaced(name))));

    void Start(IEnumerable<LiveEvent> events, int fromNow = -60) => Feature.Take(events.Select(one => (IDictionary)new Dictionary<string, object?>
    {
        ["id"] = 1_000_000 + Features.All<LiveEvent>().ToList().IndexOf(one),
        ["timestamp"] = (int)JsonDictionary.TotalSeconds(DateTimeCheat.UtcNow),
        ["type"] = one.Type,
        ["start"] = fromNow,
        ["end"] = fromNow + 3 * Day,
        ["expire"] = fromNow + 4 * Day,
    }).ToList());
}
