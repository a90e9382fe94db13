/*
 * Records events with their full data by registering as a tracker, for tests that check what was
 * told.
 */
namespace Game.Tests;

/// <summary>Hears of every event from now on, as a service would.</summary>
sealed class HeardEvents : Tracker
{
    public List<(string Name, Dictionary<string, object> Properties)> All { get; } = [];

    public override string pluginName => "Heard";
    public override bool isInitialized => true;

    public HeardEvents(bool isAlone = false)
    {
        App.Tracker.addTracker(this);
        // Otherwise nothing arrives until somebody else starts the trackers.
        if (isAlone)
            App.Tracker.Start();
    }

    /// <summary>
    /// Throws unless exactly one event has this name.
    /// </summary>
    public Dictionary<string, object> this[string name] => All.Single(heard => heard.Name == name).Properties;

    /// <summary>
    /// Overriding this skips the base class's filter, so trackEvent is never reached from here.
    /// </summary>
    public override void track(string eventName, Dictionary<string, object> data) => All.Add((eventName, data));

    protected override void trackEvent(string eventName, Dictionary<string, object> data) => throw new InvalidOperationException();
}
