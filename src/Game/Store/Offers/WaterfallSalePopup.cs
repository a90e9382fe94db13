/*
 * Fills SalePopup with the waterfall pack that Step names, next to the price of the standard pack
 * with the same coins.
 */
namespace Game;

public sealed class WaterfallSalePopup : SalePopup
{
    /// <summary>The number of the pack.</summary>
    public required int Step;

    /// <summary>It stays so long after it was first seen.</summary>
    public required TimeSpan Time;

    /// <summary>
    /// Null until End is first read.
    /// </summary>
    DateTime? end;

    public static WaterfallSalePopup Example() => new() { Step = 1, Time = TimeSpan.FromMinutes(10) };

    protected override string Title => Localization.Localize("special_sale_upper", "SPECIAL SALE");
    protected override PurchaseModel Pack => new(Package) { LTOModifier = $"sale_waterfall_{Step}", TargetSalePrice = Standard.SalePrice, originalPrice = Standard.LocalPrice };
    protected override string Value => Standard.LocalPrice;
    /// <summary>
    /// The first read fixes it, so later reads by the countdown don't push it back. Again hands it
    /// on, and a popup that returns after a failed payment has only the rest of its time.
    /// </summary>
    protected override DateTime End => end ??= DateTimeCheat.ServerNow + Time;
    protected override TrackerPurchasePoints Point => SceneDictator.IsInGameScene() ? TrackerPurchasePoints.Game_Sale : TrackerPurchasePoints.Lobby_Sale;
    protected override Popup Again() => new WaterfallSalePopup { Step = Step, Time = Time, end = end };

    /// <summary>
    /// Step 3 reads "id_waterfall_3". GetSaleInterval gives numbers from 0 to 7, so the catalogue
    /// needs a pack for each, whose CreditPackage exists too.
    /// </summary>
    Package Package => PackagesManager.GetPackageById($"id_waterfall_{Step}")!;
    Package Standard => PackagesManager.GetPackageById(Package.CreditPackage)!;
}
