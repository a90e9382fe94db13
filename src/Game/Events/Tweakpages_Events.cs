using System.Collections;

namespace Game;

public sealed class Tweakpages_Events : FeaturePage<Tweakpages_Events, GameEventsManager>
{
    [Option(Group = "Live events")] public string Running => string.Join(", ", GameEventsManager.Current.Select(one => $"{one.Type} {one.ProgressText}"));

    /// <summary>A new run of each kind, with its usual settings.</summary>
    public void StartAllEvents() => Start(Features.All<LiveEvent>());

    /// <summary>A new run of one kind, by its type.</summary>
    public string StartEvent { get => ""; set => Start(Features.All<LiveEvent>().Where(one => one.Type == value)); }

    public void WinEvents()
    {
        foreach (var one in GameEventsManager.Current)
            one.Win();
    }

    void Start(IEnumerable<LiveEvent> events) => Feature.Take(events.Select(one => (IDictionary)new Dictionary<string, object?>
    {
        ["id"] = 1_000_000 + Features.All<LiveEvent>().ToList().IndexOf(one),
        ["timestamp"] = (int)JsonDictionary.TotalSeconds(DateTimeCheat.UtcNow),
        ["type"] = one.Type,
        ["end"] = 3 * 24 * 3600,
        ["expire"] = 4 * 24 * 3600,
    }).ToList());
}
