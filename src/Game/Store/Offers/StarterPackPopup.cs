/*
 * Fills SalePopup with the starter pack's texts, price and time, which StarterPackController
 * keeps; From tells tracking where it was opened and decides whether a reason is shown.
 */
namespace Game;

public sealed class StarterPackPopup : SalePopup
{
    public required TrackerPurchasePoints From;

    public static StarterPackPopup Example() => new() { From = TrackerPurchasePoints.StarterPackGameplay };

    protected override string Title => Localization.Localize("starter_pack_upper", "STARTER PACK");
    protected override PurchaseModel Pack => StarterPackController.Pack;
    protected override string Value => StarterPackController.Value;
    protected override DateTime End => StarterPackController.End ?? DateTimeCheat.ServerNow;
    protected override TrackerPurchasePoints Point => From;
    protected override string Reason => From == TrackerPurchasePoints.StarterPackOOCFlow ? GameStoreUI.LackText : "";
    protected override Popup Again() => new StarterPackPopup { From = From };

    protected override SceneObject View()
    {
        // Comes before the base view, whose countdown reads End: without a stored end that is now,
        // and the offer would be over at once. An end already stored stays.
        StarterPackController.Seen();
        return base.View();
    }
}
