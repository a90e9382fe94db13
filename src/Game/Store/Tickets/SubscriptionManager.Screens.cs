/*
 * Brings the tickets before the player in three places: a lobby button, popups at the start of a
 * session, and the store's shelf. Each of them ends in Open, which shows a SubscriptionPopup for
 * one type, picked by asking which tickets are due, held or on offer. The paths that can end in a
 * sale set subEntryPoint before they open the popup, because TryPurchase copies it into the
 * purchase.
 */
using static Game.Look;

namespace Game;

public sealed partial class SubscriptionManager
{
    /// <summary>
    /// The order counts: golden comes first for collecting and for the lobby icon, while Offered
    /// turns it round to put silver first.
    /// </summary>
    static readonly SubscriptionType[] types = [SubscriptionType.GOLDEN_TICKET, SubscriptionType.SILVER_TICKET];

    /// <summary>In most titles only for who has one: others find them in the store.</summary>
    public override IEnumerable<LobbyButton> LobbyButtons => [new("Ticket", "ticket-golden", "ticket_upper", "TICKET", OpenFromLobby)
    {
        Place = LobbyPlace.Right,
        IsHidden = () => !hasAnySubscription && !(App.Meta.offersTicketInLobby && Offered.Any()),
        HasNews = () => types.Any(canCollectSubscription),
        IconNow = () => IconOf(types.Where(hasSubscription).Concat(Offered).FirstOrDefault()),
    }];

    void OpenFromLobby()
    {
        subEntryPoint = TrackerPurchasePoints.GT_button_lobby;
        // A ticket with a reward due wins over one that is merely held, and that over one for
        // sale. First would throw on an empty list, so IsHidden has to hide the button whenever
        // nothing is held and nothing is offered.
        Open(types.Where(canCollectSubscription).Concat(types.Where(hasSubscription)).Concat(Offered).First());
    }

    public override IEnumerable<StartPopup> StartPopups =>
    [
        new(StartStep.TicketReward, StartKind.Due, _ =>
        {
            // Who holds both tickets with both rewards due gets two popups, golden first.
            foreach (var type in types.Where(canCollectSubscription))
                Open(type);
        }),
        new(StartStep.TicketOffer, StartKind.Request, _ =>
        {
            // The list pattern takes the first offer and fails on an empty list: silver if it is
            // offered, else golden.
            if (!DailyBonusManager.IsComing || hasAnySubscription || Offered.ToList() is not [var type, ..])
                return;
            subEntryPoint = type == SubscriptionType.GOLDEN_TICKET ? TrackerPurchasePoints.GT_Promo_Popup_Daily_Bonus : TrackerPurchasePoints.ST_Promo_Popup_Daily_Bonus;
            Open(type);
        }),
    ];

    /// <summary>Those that the player can buy, the cheaper one first.</summary>
    IEnumerable<SubscriptionType> Offered => Enumerable.Reverse(types).Where(IsOffered);

    public override IEnumerable<StoreOffer> StoreOffers =>
        Offered.Select(type => new StoreOffer(App.Meta.subscriptionGrantsGems ? StoreCategory.Gems : StoreCategory.Coins, store => Item(type, store)) { Below = 1, IsSale = false });

    public static string IconOf(SubscriptionType type) => type == SubscriptionType.GOLDEN_TICKET ? "ticket-golden" : "ticket-silver";

    public static string TitleOf(SubscriptionType type) =>
        type == SubscriptionType.GOLDEN_TICKET ? Localization.Localize("golden_ticket_upper", "GOLDEN TICKET") : Localization.Localize("silver_ticket_upper", "SILVER TICKET");

    public static string PriceOf(SubscriptionType type) => PackageOf(type).LocalPrice + " / " + Localization.Localize("week_upper", "WEEK");

    public static SubscriptionPopup Open(SubscriptionType type) => Popups.Open(new SubscriptionPopup { Ticket = type });

    /// <summary>
    /// silverTicketUnlocked is false for who holds only golden, so silver isn't offered beside it.
    /// The other way round golden can still be offered to who holds silver.
    /// </summary>
    bool IsOffered(SubscriptionType type) => !hasSubscription(type) && (type == SubscriptionType.GOLDEN_TICKET ? App.Meta.canShowGoldenTicketStoreItem : App.Meta.supportsSilverTicketDisplay && silverTicketUnlocked);

    static SceneObject Item(SubscriptionType type, GameStoreUI store)
    {
        var button = Push(PackageOf(type).Id, PriceOf(type), Tone.Action, () =>
        {
            subEntryPoint = type == SubscriptionType.GOLDEN_TICKET ? TrackerPurchasePoints.GT_Promo_Popup_Store : TrackerPurchasePoints.ST_Promo_Popup_Store;
            // The shelf must be built again once the ticket may have been bought.
            // SubscriptionPopup hands Closed on to the popup that follows it, so the refresh waits
            // for the last one.
            Open(type).Closed = store.Refresh;
        }, StoreItem.PriceWidth, 124);
        return StoreItem.Of(Icon(IconOf(type), StoreItem.PictureSize), string.Format(Localization.Localize("x_coins_per_day", "{0}/Day"),
            LocalNumbers.Show(promoDailyCoinsAmount(type))), TitleOf(type), "", button);
    }
}
