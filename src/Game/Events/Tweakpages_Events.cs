using System.Collections;

namespace Game;

public sealed class Tweakpages_Events : FeaturePage<Tweakpages_Events, GameEventsManager>
{
    const int Day = 24 * 3600;

    [Option(Group = "Live events")] public string Running => string.Join(", ", GameEventsManager.Current.Select(one => $"{one.Type} {one.ProgressText}"));

    /// <summary>Each with when its run began and how that stands.</summary>
    public string EventStates => string.Join(", ", Features.All<LiveEvent>().Where(one => one.Run != null).Select(one =>
        $"{one.Type} {one.Run!.serverTimestamp} {one.Run.GetPhase()} {(one.IsCollected ? "Collected" : one.IsReady ? "Won" : one.IsShown ? "Open" : "Hidden")}"));

    /// <summary>What those bring that are won, as one number; not of a bonus game, which nobody knows before.</summary>
    public string EventPrizes => string.Join(", ", Features.All<LiveEvent>().Where(one => one.Run != null && one.IsReady && one.Reward is { Game: BonusGame.None })
        .Select(one => $"{one.Type} {one.Reward!.Coins + one.Reward.Golden + one.Reward.Gems}"));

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

    /// <summary>Anything that a running event keeps, by the name that it has there: "KeyToRiches.levels 0", or "WordHunt.words" and a list.</summary>
    public string EventValue
    {
        get => "";
        set
        {
            if (value.Split(['.', ' '], 3) is not [var type, var name, var text] || Features.All<LiveEvent>().FirstOrDefault(one => one.Type == type && one.Run != null) is not { } found)
                throw new FormatException("say a running event, a name and a value, such as KeyToRiches.levels 0");
            if (LooseValue.TextsOf(Json.Read(text)) is { } texts)
                found.Progress.SetTexts(name, texts);
            else
                found.Progress[name] = LooseValue.TryRead<int>(text, out var number) ? number : throw new FormatException($"""{name} is a whole number, or a list such as ["one", "two"]""");
            RenewScene();
        }
    }

    public void WinEvents()
    {
        foreach (var one in GameEventsManager.Current)
            one.Win();
    }

    /// <summary>What the running events have looked at so far.</summary>
    protected override IEnumerable<DebugOption> MoreOptions => Features.All<LiveEvent>().Where(one => one.Run != null).SelectMany(one => Kept(one.Type, one.Progress));

    static IEnumerable<DebugOption> Kept(string type, EventProgress progress) =>
    [
        .. progress.Numbers.ToList().Select(name => DebugOption.Value($"{type}.{name}", () => progress[name], value =>
        {
            progress[name] = value;
            RenewScene();
        }, type, DebugOption.Spaced(name))),
        .. progress.Lists.ToList().Select(name => DebugOption.List($"{type}.{name}", () => progress.Texts(name), value =>
        {
            progress.SetTexts(name, value);
            RenewScene();
        }, type, DebugOption.Spaced(name))),
    ];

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
