namespace Game;

/// <summary>How the outside services are doing, for the debug panel.</summary>
public sealed class PluginObserverManager : SelfMadeSingleton<PluginObserverManager>
{
    public enum ObserverType { Tracker = 0, AdNetwork = 1, TrackerAndAdNetwork = 2, PurchaseBridge = 3 }

    readonly List<PluginObserver> pluginObservers = [];

    protected override void OnCreated() => Object.Keep();

    public void AddObserver(PluginObserver observer) => pluginObservers.Add(observer);

    /// <summary>Name and state of every service of this kind.</summary>
    public Dictionary<string, string> Status(ObserverType type) =>
        pluginObservers.Where(observer => Is(observer.getType, type)).ToDictionary(observer => observer.pluginName, observer => observer.errorMessage);

    static bool Is(ObserverType own, ObserverType asked) =>
        own == asked || own == ObserverType.TrackerAndAdNetwork && asked is ObserverType.Tracker or ObserverType.AdNetwork;
}
