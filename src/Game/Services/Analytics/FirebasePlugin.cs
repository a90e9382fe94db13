namespace Game;

/// <summary>Hears of the same events as attribution does, by name alone.</summary>
public sealed class FirebasePlugin : Tracker
{
    readonly EventFile? service = EventFile.Open("firebase");

    public override string pluginName => "Firebase";
    public override bool isInitialized => service != null;

    protected override void trackEvent(string eventName, Dictionary<string, object> data) => service?.WriteEvent(eventName.ToLowerInvariant().Replace(' ', '_'));
}
