/*
 * Shows one bundle with BundleView's pieces and its own buy button, and leaves payment, failure
 * and the end of the time to PackPopup.
 */
using static Game.Look;

namespace Game;

/// <summary>Offers a bundle between two levels.</summary>
public sealed class LimitedTimeBundlesPopup : PackPopup
{
    const float Width = 1000;

    public required Package Bundle;

    /// <summary>In UTC by the app's clock.</summary>
    public required DateTime End;

    public static LimitedTimeBundlesPopup Example() => new() { Bundle = PackagesManager.Catalogue.Bundles[0], End = DateTimeCheat.UtcNow.AddDays(3) };

    protected override TrackerPurchasePoints Point => TrackerPurchasePoints.Limited_Time_Bundle_Interstitial_Popup;

    protected override SceneObject View()
    {
        var contents = BundleView.Contents(Bundle);
        // Must be set before the card is used, since TimeIsOver and Buy both read it.
        buy = Push<NetworkedButton>(Bundle.Id, Bundle.LocalPrice, Tone.Forward);
        buy.OnConnectionClick = isConnected => Buy(new(Bundle), isConnected, contents);
        return Card(Width, [.. BundleView.Parts(Bundle, contents, End, TimeIsOver), buy.Object, Closer(Close)]);
    }

    /// <summary>
    /// Sets the count of completed levels back to 0, from which the manager decides when to show
    /// the popup next.
    /// </summary>
    protected override void OnStarted() => LimitedTimeBundlesManager.Instance?.PopupSeen();

    /// <summary>
    /// Passes the same End on, so a failed payment doesn't prolong the offer.
    /// </summary>
    protected override Popup Again() => new LimitedTimeBundlesPopup { Bundle = Bundle, End = End };
}
