namespace Game;

public sealed class WaterfallSalePopup : SalePopup
{
    /// <summary>The number of the pack.</summary>
    public required int Step;

    public required DateTime Until;

    public static WaterfallSalePopup Example() => new() { Step = 1, Until = DateTimeCheat.ServerNow.AddMinutes(10) };

    protected override string Title => Localization.Localize("special_sale_upper", "SPECIAL SALE");
    protected override PurchaseModel Pack => new(Package) { LTOModifier = $"sale_waterfall_{Step}", TargetSalePrice = Standard.SalePrice, originalPrice = Standard.LocalPrice };
    protected override string Value => Standard.LocalPrice;
    protected override DateTime End => Until;
    protected override TrackerPurchasePoints Point => SceneDictator.IsInGameScene() ? TrackerPurchasePoints.Game_Sale : TrackerPurchasePoints.Lobby_Sale;
    protected override Popup Again() => new WaterfallSalePopup { Step = Step, Until = Until };

    Package Package => PackagesManager.GetPackageById($"id_waterfall_{Step}")!;
    Package Standard => PackagesManager.GetPackageById(Package.CreditPackage)!;
}
