namespace Game;

/// <summary>The standard packs as the store shows them to this player.</summary>
static class StorePacks
{
    const string SmallestPack = "id_credits1";
    const decimal SmallPackPrice = 0.99m;

    public static List<PurchaseModel> Of(Currency currency)
    {
        var packs = PackagesManager.GetPackages(currency).Select(package => new PurchaseModel(package)).ToList();
        return currency == Currency.Coins ? App.Meta.FilterStoreCoinPacksPerGame(packs) : packs;
    }

    /// <summary>Who has spent enough isn't shown the smallest pack, and who has no ads any more isn't offered to remove them.</summary>
    public static bool IsOffered(PurchaseModel pack) =>
        !(pack.InternalId == SmallestPack && App.Player.TotalPurchase >= App.getGameEcon.lifetime099SpendLimit)
        && !(PackagesManager.IsNonConsumable(pack.InternalId) && App.Player.RemovedAds);

    /// <summary>How much more a dollar brings than in the smallest pack: 0.2 for a fifth more.</summary>
    public static decimal Bonus(PurchaseModel pack)
    {
        var smallest = App.getGameEcon.base099CoinPackSize;
        if (pack.SalePrice <= 0 || smallest <= 0)
            return 0;
        var price = (decimal)pack.SalePrice;
        return Math.Round(pack.Credits / price / (smallest / SmallPackPrice), price > 99.99m ? 2 : 1) - 1;
    }
}
