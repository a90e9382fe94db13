namespace Game;

public partial class MetaGameBehavior
{
    static readonly float[] pricesLeftOut = [1.99f, 29.99f, 74.99f];

    /// <summary>The coin packs of the catalogue that the title's store shows.</summary>
    public virtual List<PurchaseModel> FilterStoreCoinPacksPerGame(List<PurchaseModel> unfiltered) =>
        [.. unfiltered.Where(pack => !pricesLeftOut.Contains(pack.SalePrice))];

    /// <summary>The catalogue's row of a ticket subscription, as the title sells it.</summary>
    public virtual Package FilterSubscription(Package ticket) => ticket;

    public virtual void AppendPurchaseTracking(ref Dictionary<string, object> properties, PurchaseModel purchase) { }
}
