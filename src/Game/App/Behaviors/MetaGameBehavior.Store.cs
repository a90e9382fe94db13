using System.Collections;

namespace Game;

public partial class MetaGameBehavior
{
    static readonly float[] pricesLeftOut = [1.99f, 29.99f, 74.99f];

    /// <summary>The coin packs of the catalogue that the title's store shows.</summary>
    public virtual List<PurchaseModel> FilterStoreCoinPacksPerGame(List<PurchaseModel> unfiltered) =>
        [.. unfiltered.Where(pack => !pricesLeftOut.Contains(pack.SalePrice))];

    public virtual List<Dictionary<string, object>> CustomGemPacks() =>
        [GemPack("id_gems1", 7, 4.99f), GemPack("id_gems2", 16, 9.99f), GemPack("id_gems3", 34, 19.99f), GemPack("id_gems4", 112, 49.99f)];

    static Dictionary<string, object> GemPack(string id, int gems, float price) => new() { ["id"] = id, ["gems"] = gems, ["sale_price"] = price };

    /// <summary>The catalogue's row of a ticket subscription, as the title sells it.</summary>
    public virtual IDictionary? FilterSubscriptionDictionary(IDictionary? row) => row;

    public virtual void AppendPurchaseTracking(ref Dictionary<string, object> properties, PurchaseModel purchase) { }
}
