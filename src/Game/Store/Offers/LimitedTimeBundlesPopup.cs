using static Game.Look;

namespace Game;

/// <summary>Offers a bundle between two levels.</summary>
public sealed class LimitedTimeBundlesPopup : Popup
{
    const float Width = 1000;

    public required Package Bundle;

    NetworkedButton buy = null!;

    public static LimitedTimeBundlesPopup Example() => new() { Bundle = PackagesManager.Catalogue.Bundles[0] };

    protected override SceneObject View()
    {
        var contents = BundleView.Contents(Bundle);
        buy = Push<NetworkedButton>(Bundle.Id, Bundle.LocalPrice, Tone.Forward);
        buy.OnConnectionClick = isConnected => Buy(contents, isConnected);
        return Card(Width, [.. BundleView.Parts(Bundle, contents), buy.Object, Closer(Close)]);
    }

    protected override void OnStarted() => LimitedTimeBundlesManager.Instance?.PopupSeen();

    void Buy(SceneObject contents, bool isConnected)
    {
        if (!isConnected)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        buy.Interactable = false;
        PurchaseProxy.Purchase(new(Bundle) { TrackerPurchasePoint = TrackerPurchasePoints.Limited_Time_Bundle_Interstitial_Popup },
            bought => bought.Collect(this, contents, Close), message => LeadTo(message, Again));
    }

    LimitedTimeBundlesPopup Again() => new() { Bundle = Bundle };
}
