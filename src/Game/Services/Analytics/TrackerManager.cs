namespace Game;

/// <summary>Where the whole game reports what happens. Each event goes on to every outside service that listens for it.</summary>
public sealed class TrackerManager
{
    readonly List<Tracker> trackers = [];
    readonly List<(string Name, Dictionary<string, object> Data)> early = [];
    bool hasStarted;

    public static TrackerManager Instance { get; private set; } = new();

    /// <summary>What was held back: on the maker's own devices events are only shown to the developer.</summary>
    public LogStash Stash { get; } = new();

    static bool HoldsBack => CompanyDevices.CompanyDevice() && !CompanyDevices.TrackingAllowed;

    internal static void Forget()
    {
        Instance = new();
        EventFile.CloseAll();
    }

    public void addTracker(Tracker tracker) => trackers.Add(tracker);

    /// <summary>All trackers are there: they hear of what has happened until now.</summary>
    public void Start()
    {
        hasStarted = true;
        foreach (var (name, data) in early)
            track(name, data);
        early.Clear();
    }

    public void track(string eventName, Dictionary<string, object>? data = null)
    {
        data ??= [];
        if (ServerHandler.Instance is { AllowServerConnection: false })
            return;
        if (!hasStarted)
            early.Add((eventName, data));
        else if (!HoldsBack)
            ForEachTracker(tracker => tracker.track(eventName, data));
        else if (trackers.Exists(tracker => tracker.listens(eventName)))
            Stash.Add(eventName, data);
    }

    /// <summary>By which the services know the player.</summary>
    public void identify(string id) => ForEachTracker(tracker => tracker.identify(id));

    /// <summary>Something about the player or the device, which holds until it is told anew.</summary>
    public void peopleProperty(string name, object value) => ForEachTracker(tracker => tracker.peopleProperty(name, value));

    public void trackCharge(PurchaseModel purchase)
    {
        if (!HoldsBack)
            ForEachTracker(tracker => tracker.trackCharge(purchase));
    }

    void ForEachTracker(Action<Tracker> tell)
    {
        foreach (var tracker in trackers)
            Guard.Run(tracker, tell);
    }
}
