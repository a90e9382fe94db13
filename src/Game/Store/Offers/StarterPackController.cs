namespace Game;

/// <summary>One offer of cheap coins for players who have never bought anything. It comes at a certain level and stays for a day.</summary>
public sealed class StarterPackController : Feature
{
    const string PackId = "id_starter_pack", EndKey = "starterPackLastShownAt", PromptedKey = "starterPackPrompted";

    static GameEcon Econ => App.getGameEcon;
    static int Level => App.Meta.PlayerLevel;

    /// <summary>When it is over; absent before it was first seen.</summary>
    public static DateTime? End
    {
        get => SecretPreferences.HasKey(EndKey) ? KeptTime.Until(SecretPreferences.GetTime(EndKey, DateTimeCheat.ServerNow), Econ.starterPackTimeSpan) : null;
        internal set
        {
            if (value is { } end)
                SecretPreferences.SetTime(EndKey, end);
            else
                SecretPreferences.DeleteKey(EndKey);
            SecretPreferences.SetInt(PromptedKey, value == null ? 0 : 1);
            SecretPreferences.Save();
        }
    }

    public static bool HasSeenExpiredStarterPack => End < DateTimeCheat.ServerNow;

    /// <summary>Other sales still wait, for a while after its end.</summary>
    public static bool IsInStarterPackDelay => DateTimeCheat.ServerNow < End + Econ.starterPackTimeSpan + Econ.starterPackWaterfallDelay;

    static TimeSpan TimeLeft => End - DateTimeCheat.ServerNow ?? Econ.starterPackTimeSpan;

    /// <summary>It can be bought now. Who passed its level without seeing it never gets it.</summary>
    public static bool featureRelevant => App.Player.NumPurchase == 0 && Econ.starterPackEnabled
        && (End is { } end ? Level >= Econ.starterPackLevel && DateTimeCheat.ServerNow < end : Level == Econ.starterPackLevel);

    public override IEnumerable<LobbyButton> LobbyButtons => [new("StarterPack", "coins", "starter_pack_upper", "STARTER PACK", () => Open(TrackerPurchasePoints.StarterPackGameplay))
    {
        Place = LobbyPlace.Right,
        IsHidden = () => !featureRelevant,
        Note = () => Countdown.Clock(TimeLeft),
    }];

    /// <summary>It has this one chance.</summary>
    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.StarterPack, StartKind.Due, visit =>
    {
        if (!visit.IsInLevel || !GameEcon.IsEnabledAndLevelMet(Level, Econ.starterPackLevel) || !featureRelevant || SecretPreferences.GetInt(PromptedKey) > 0)
            return;
        Open(TrackerPurchasePoints.StarterPackLevelComplete);
    })];

    public override IEnumerable<StoreOffer> StoreOffers => featureRelevant
        ? [new(StoreCategory.Coins, Item)]
        : [];

    /// <summary>The coins of a standard pack, for less.</summary>
    internal static PurchaseModel Pack
    {
        get
        {
            var package = PackagesManager.GetPackageById(PackId)!;
            return new(package) { TargetSalePrice = PackagesManager.GetPackageById(package.CreditPackage)!.SalePrice };
        }
    }

    internal static string Value => PackagesManager.GetPackageById(PackagesManager.GetPackageById(PackId)!.CreditPackage)!.LocalPrice;

    /// <summary>Who doesn't want it still comes to the store.</summary>
    public override bool OfferCoins(TrackerPurchasePoints point)
    {
        if (!featureRelevant)
            return false;
        Open(TrackerPurchasePoints.StarterPackOOCFlow).Closed = () =>
        {
            if (App.Player.NumPurchase == 0)
                GameStoreManager.ShowStore(StoreCategory.Coins);
        };
        return true;
    }

    /// <summary>From now on its time runs.</summary>
    internal static void Seen()
    {
        End ??= DateTimeCheat.ServerNow + Econ.starterPackTimeSpan;
    }

    static SceneObject Item(GameStoreUI store)
    {
        var item = StoreItem.Of(store, Pack, "coins-hoard", LocalNumbers.Show(Pack.Credits),
            string.Format(Localization.Localize("instead_of_x", "instead of {0}"), Value), Localization.Localize("starter_pack_upper", "STARTER PACK"));
        item.Add(Countdown.View(() => DateTimeCheat.UtcNow + TimeLeft, store.Refresh, 34, Countdown.Clock).At(-150, 0, Anchors.Top));
        return item;
    }

    static StarterPackPopup Open(TrackerPurchasePoints point) => Popups.Open(new StarterPackPopup { From = point });
}
