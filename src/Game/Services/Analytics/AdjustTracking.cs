/*
 * Writes events and purchases to an event file, and does nothing if that could not be opened. An
 * event's own data is dropped; the device's description goes along instead.
 */
namespace Game;

/// <summary>Attribution: which advertisement brought the player, judged by what they have come to since.</summary>
public sealed class AdjustTracking : Tracker
{
    readonly EventFile? service = EventFile.Open("adjust");
    /// <summary>
    /// A model "Acme X 5" gives the brand "Acme" and the model "Acme%20X%205".
    /// </summary>
    readonly Dictionary<string, object> device = new()
    {
        ["brand"] = DeviceProperties.DeviceModel.Split(' ')[0],
        ["model"] = Uri.EscapeDataString(DeviceProperties.DeviceModel),
    };

    public override string pluginName => "Adjust";
    public override bool isInitialized => service != null;

    protected override void trackEvent(string eventName, Dictionary<string, object> data) => service?.WriteEvent(eventName, device);

    public override void trackCharge(PurchaseModel purchase) =>
        service?.WriteEvent(Events.REVENUE_IAP, new() { ["revenue"] = purchase.SalePrice, ["currency"] = "USD" });
}
