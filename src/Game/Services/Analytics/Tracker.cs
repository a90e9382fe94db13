using System.Text.RegularExpressions;

namespace Game;

/// <summary>One outside analytics service: it hears of every event and is told those that it listens for.</summary>
public abstract class Tracker : PluginObserver
{
    readonly Dictionary<string, string?> events = [];
    readonly List<(Regex Names, string Property)> patterns = [];

    protected Tracker() => PluginObserverManager.Instance?.AddObserver(this);

    public PluginObserverManager.ObserverType getType => PluginObserverManager.ObserverType.Tracker;
    public abstract string pluginName { get; }
    public abstract bool isInitialized { get; }

    /// <summary>It was told of something.</summary>
    public bool isWorking { get; private set; }

    public string errorMessage => !isInitialized ? "Not initialized!" : $"Plugin initialized. Event Tracking is {(isWorking ? "working correctly" : "not being used")}. ";

    /// <param name="propertyName">All that it is told of the event, and it isn't told of one without it; null for everything.</param>
    public void AddEvent(string eventName, string? propertyName = null) => events.TryAdd(eventName, propertyName);

    /// <summary>For every event of a fitting name that wasn't added by itself. The first pattern that fits counts.</summary>
    public void AddEvent(Regex names, string propertyName) => patterns.Add((names, propertyName));

    public bool listens(string eventName) => events.ContainsKey(eventName) || patterns.Exists(pattern => pattern.Names.IsMatch(eventName));

    public virtual void track(string eventName, Dictionary<string, object> data)
    {
        if (!events.TryGetValue(eventName, out var property) && (property = patterns.Find(pattern => pattern.Names.IsMatch(eventName)).Property) == null)
            return;
        if (property != null)
        {
            if (!data.TryGetValue(property, out var value))
                return;
            data = new() { [property] = $"{value}" };
        }
        trackEvent(eventName, data);
        isWorking = true;
    }

    public virtual void identify(string id) { }
    public virtual void peopleProperty(string name, object value) { }
    public virtual void trackCharge(PurchaseModel purchase) { }
    protected abstract void trackEvent(string eventName, Dictionary<string, object> data);
}
