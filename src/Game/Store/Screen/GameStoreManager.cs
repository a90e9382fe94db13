namespace Game;

/// <summary>The ways into the store.</summary>
public sealed class GameStoreManager : Feature
{
    public override IEnumerable<LobbyButton> LobbyButtons => [new("Store", "cart", "store_upper", "STORE", () => ShowStore())
    {
        Place = LobbyPlace.Bar,
        DisplayLevel = App.getGameEcon.storeButtonDisplayLevel,
        Note = () => Features.Any(feature => feature.StoreOffers.Any(offer => offer.IsSale)) ? Localization.Localize("sale_upper", "SALE") : null,
    }];

    /// <summary>A player short of coins finds them here.</summary>
    public override bool OfferCoins(TrackerPurchasePoints point)
    {
        PurchaseProxy.CurrentPurchasePoint = point;
        Open(new() { Focus = StoreCategory.Coins });
        return true;
    }

    /// <param name="closed">Told whether a purchase was begun.</param>
    public static void ShowStore(StoreCategory? focus = null, Action<bool>? closed = null)
    {
        PurchaseProxy.CurrentPurchasePoint = SceneDictator.IsInGameScene() ? TrackerPurchasePoints.Game_Store : TrackerPurchasePoints.Lobby_Store;
        var store = new GameStoreUI { Focus = focus };
        store.Closed = () => closed?.Invoke(store.HasBought);
        Open(store);
    }

    static void Open(GameStoreUI store)
    {
        if (FeatureScreens.Current is GameStoreUI open)
            open.ScrollTo(store.Focus);
        else
            FeatureScreens.Open(store);
    }
}
