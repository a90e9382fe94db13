/*
 * Writes users, events and revenue to an event file, or nothing if it could not be opened. For an
 * event, trackEvent asks the server's switches, writes the player's description and then the event
 * as filled up by Complete.
 */
using System.Collections;

namespace Game;

/// <summary>Product analytics: how the player plays, each event with all its properties and with what is known of the player at that moment.</summary>
public sealed class AmplitudePlugin : Tracker
{
    readonly EventFile? service = EventFile.Open("amplitude");

    public override string pluginName => "Amplitude";
    public override bool isInitialized => service != null;

    public override void identify(string id) => service?.WriteUser(new() { ["id"] = id });

    public override void peopleProperty(string name, object value) => service?.WriteUser(new() { [name] = value });

    protected override void trackEvent(string eventName, Dictionary<string, object> data)
    {
        if (service == null || !TrackingEnabled(eventName))
            return;
        service.WriteUser(AmplitudePluginHelper.DescribePlayer());
        service.WriteEvent(eventName, Complete(data));
    }

    public override void trackCharge(PurchaseModel purchase) =>
        service?.WriteEvent("Revenue", new() { ["product_id"] = purchase.Sku ?? "", ["quantity"] = 1, ["price"] = purchase.SalePrice });

    static Dictionary<string, object> Complete(Dictionary<string, object> data)
    {
        // Works on a copy, so the caller's dictionary stays as it was. TryAdd lets the values the
        // caller gave win over the common ones.
        var complete = new Dictionary<string, object>(data);
        complete.TryAdd("level", $"{App.Player.level}");
        complete.TryAdd("coins", $"{Currency.Coins.Balance}");
        complete.TryAdd("Access Point", AmplitudePluginHelper.LastFeatureAccessPoint);
        // The access point counts for one event only. An event that is switched off never gets
        // here and leaves it for the next.
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.EMPTY;
        App.Meta.AppendCommonEventProperties(ref complete);
        return complete;
    }

    /// <summary>The server can switch off everything, or single events.</summary>
    static bool TrackingEnabled(string eventName)
    {
        // Without a set of switches everything is tracked. Otherwise both the general switch and
        // the event's own must be on; "Level Start" is looked up as "level_start".
        if (App.Storage.getKnobs().GetDynamicKnob("amplitude") is not IDictionary switches)
            return true;
        return IsOn("enabled") && IsOn(eventName.Replace(' ', '_').ToLowerInvariant());

        bool IsOn(string key) => LooseValue.Read(switches[key], true);
    }
}
