/*
 * Opens the store from the lobby's button, for a player short of coins, or when other code calls
 * ShowStore. Both OfferCoins and ShowStore first set PurchaseProxy.CurrentPurchasePoint, which a
 * purchase without a point of its own takes over, and then go through Open.
 */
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
        Open(StoreCategory.Coins, lackedCoins: true);
        return true;
    }

    /// <param name="closed">Told whether a purchase was begun.</param>
    /// <param name="point">Where the player comes from, if not by the usual way.</param>
    public static void ShowStore(StoreCategory? focus = null, Action<bool>? closed = null, TrackerPurchasePoints? point = null)
    {
        PurchaseProxy.CurrentPurchasePoint = point ?? (SceneDictator.IsInGameScene() ? TrackerPurchasePoints.Game_Store : TrackerPurchasePoints.Lobby_Store);
        Open(focus, lackedCoins: false, closed);
    }

    static void Open(StoreCategory? focus, bool lackedCoins, Action<bool>? closed = null)
    {
        // A store that is already open is only scrolled: it keeps its own LackedCoins and Closed,
        // so the closed callback given here isn't called.
        if (FeatureScreens.Current is GameStoreUI open)
        {
            open.ScrollTo(focus);
            return;
        }
        var store = new GameStoreUI { Focus = focus, LackedCoins = lackedCoins };
        // Reads HasBought on closing, not now, since it turns true only when a purchase is begun
        // during the visit.
        store.Closed = () =>
        {
            closed?.Invoke(store.HasBought);
            Features.Tell(feature => feature.OnStoreClosed(store.HasBought, lackedCoins));
        };
        FeatureScreens.Open(store);
    }
}
