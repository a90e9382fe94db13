namespace Game;

/// <summary>Where the game's analytics events go. Nothing collects them yet: they end with those who listen here.</summary>
public sealed class TrackerManager
{
    public static TrackerManager Instance { get; } = new();

    public event Action<string, IReadOnlyDictionary<string, object>>? Tracked;

    public void track(string eventName, Dictionary<string, object>? properties = null) => Guard.Tell(Tracked, listener => listener(eventName, properties ?? []));
}
