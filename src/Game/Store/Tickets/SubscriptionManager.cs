/*
 * Keeps which tickets the player holds, when each began and when it last paid, and answers from
 * that what may be sold, collected or boosted. Tickets begin and end in Take alone, which hears
 * from the purchases which subscriptions run; TryPurchase and Cancel only ask the store and leave
 * the state as it is. Collect pays the daily reward and moves the date on. Take and Collect both
 * change the shared dictionary and then call Keep, without which the change would be lost at the
 * next start.
 */
namespace Game;

/// <summary>The golden and the silver ticket: weekly subscriptions with a reward for each day. The golden one also multiplies the golden currency.</summary>
public sealed partial class SubscriptionManager : Feature
{
    const string TicketsKey = "tickets";

    /// <summary>
    /// The wait between two rewards is a full 24 hours, not a change of date: after collecting on
    /// Monday at 18:00, the next is due on Tuesday at 18:00.
    /// </summary>
    static readonly TimeSpan day = TimeSpan.FromDays(1);

    /// <summary>The names are sent to analytics as they stand.</summary>
    enum Trial { Pending, Active, Completed }

    /// <summary>
    /// Remember sets these two and the end of a ticket doesn't clear them, so they tell whether the
    /// player ever had one, not whether it still runs.
    /// </summary>
    [SoftSaved("gt_purchased")] public bool HasSubscribedGoldenTicket;
    [SoftSaved("st_purchased")] public bool HasSubscribedSilverTicket;

    /// <summary>
    /// A type has no entry until Take first finds it held; with nothing kept yet the dictionary
    /// starts empty.
    /// </summary>
    readonly Dictionary<SubscriptionType, HeldTicket> tickets = Json.Read<Dictionary<SubscriptionType, HeldTicket>>(Preferences.GetText(TicketsKey)) ?? [];

    public static SubscriptionManager? Instance => Features.Get<SubscriptionManager>();

    /// <summary>Where the player is, for the next ticket that is bought.</summary>
    public static TrackerPurchasePoints subEntryPoint { get; set; }

    public override bool IsOn => App.Meta.supportsSubscriptions;

    static TicketConfig Config => App.Configuration.ticketConfig;

    /// <summary>In titles where the tickets pay gems, both pay as many.</summary>
    public static Currency Reward => App.Meta.subscriptionGrantsGems ? Currency.Gems : Currency.Coins;

    public bool hasAnySubscription => hasSubscription(SubscriptionType.GOLDEN_TICKET) || hasSubscription(SubscriptionType.SILVER_TICKET);

    /// <summary>
    /// Who already holds silver keeps it unlocked, whatever the level or a golden ticket would say.
    /// </summary>
    public bool silverTicketUnlocked => hasSubscription(SubscriptionType.SILVER_TICKET)
        || GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, Config.SilverUnlockLevel) && !hasSubscription(SubscriptionType.GOLDEN_TICKET);

    /// <summary>A first ticket of either kind begins with some days for nothing.</summary>
    public bool WillGetFreeTrial => !hasAnySubscription && !HasSubscribedGoldenTicket && !HasSubscribedSilverTicket && Config is { GoldenTrialDays: > 0, SilverTrialDays: > 0 };

    public override GoldenBoost? GoldenBoost => hasSubscription(SubscriptionType.GOLDEN_TICKET)
        ? new(Config.PointMultiplier, "Golden Ticket", "ticket-golden", Localization.Localize("golden_ticket_boost", "Golden Ticket: {0}X"), IsForAll: true)
        : null;

    /// <summary>
    /// Prices, purchases and the comparison in Take all get their package here, so that the title's
    /// FilterSubscription applies to each alike. Take matches the id of the filtered package, not
    /// the one looked up.
    /// </summary>
    public static Package PackageOf(SubscriptionType type) =>
        App.Meta.FilterSubscription(PackagesManager.GetPackageById(type == SubscriptionType.GOLDEN_TICKET ? "id_golden_ticket_subscription" : "id_silver_ticket_subscription")!);

    public static int freeTrialDaysCount(SubscriptionType type) => type == SubscriptionType.GOLDEN_TICKET ? Config.GoldenTrialDays : Config.SilverTrialDays;

    /// <summary>What a week of it is worth.</summary>
    public static string ValueOf(SubscriptionType type) => type == SubscriptionType.GOLDEN_TICKET ? Config.GoldenValue : Config.SilverValue;

    public static int promoDailyCoinsAmount(SubscriptionType type) =>
        App.Meta.subscriptionGrantsGems ? Config.DailyGems : type == SubscriptionType.GOLDEN_TICKET ? Config.GoldenDailyCoins : Config.SilverDailyCoins;

    public bool hasSubscription(SubscriptionType type) => tickets.GetValueOrDefault(type) is { IsHeld: true };

    /// <summary>
    /// hasSubscription is asked first because an ended ticket keeps its entry and its date, and
    /// would otherwise still come due.
    /// </summary>
    public bool canCollectSubscription(SubscriptionType type) => hasSubscription(type) && DateTimeCheat.ServerNow >= getNextCollectTime(type);

    /// <summary>By the server's clock.</summary>
    public DateTime getNextCollectTime(SubscriptionType type) => tickets.GetValueOrDefault(type) is { } ticket ? KeptTime.Last(ticket.Collected) + day : DateTimeCheat.ServerNow;

    public override void OnAppStarted() => App.Purchases.SubscriptionsChanged += Take;

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        var (golden, silver) = (TrialOf(SubscriptionType.GOLDEN_TICKET, HasSubscribedGoldenTicket), TrialOf(SubscriptionType.SILVER_TICKET, HasSubscribedSilverTicket));
        // A ticket in its free days is reported under the trial entries below and not as an active
        // subscription.
        tracked["Golden Ticket Sub Active"] = hasSubscription(SubscriptionType.GOLDEN_TICKET) && golden != Trial.Active;
        tracked["Silver Ticket Sub Active"] = hasSubscription(SubscriptionType.SILVER_TICKET) && silver != Trial.Active;
        tracked["Golden Ticket Sub Purchases"] = App.Player.Properties.numSubscriptionsPurchased;
        tracked["Silver Ticket Sub Purchases"] = App.Player.Properties.numSubscriptionsPurchased_Silver;
        tracked["Golden Ticket Trial"] = golden;
        tracked["Silver Ticket Trial"] = silver;
    }

    /// <summary>Only the player's very first ticket begins with one.</summary>
    Trial TrialOf(SubscriptionType type, bool hasSubscribed)
    {
        if (!hasSubscribed)
            return Trial.Pending;
        // Both kinds are counted together. Who buys golden and then silver a day later has 1 + 1 =
        // 2, so neither counts as the first and both are Completed, even if free days are left.
        var isFirst = App.Player.Properties.numSubscriptionsPurchased + App.Player.Properties.numSubscriptionsPurchased_Silver == 1;
        // With 3 free days, a first ticket begun on Monday at noon is Active until Thursday at
        // noon. With 0 days it is Completed at once.
        return isFirst && tickets.GetValueOrDefault(type) is { IsHeld: true } ticket && DateTimeCheat.ServerNow < KeptTime.Last(ticket.Started).AddDays(freeTrialDaysCount(type))
            ? Trial.Active : Trial.Completed;
    }

    public void TryPurchase(SubscriptionType type, Action bought, Action<Message> failed)
    {
        var ticket = new PurchaseModel(PackageOf(type)) { TrackerPurchasePoint = subEntryPoint };
        // Both are worked out before the purchase starts, since Remember sets the flags as soon as
        // the new ticket is reported.
        ticket.PurchaseTrackingInfo["1st GT Subscription"] = type == SubscriptionType.GOLDEN_TICKET && !HasSubscribedGoldenTicket;
        ticket.PurchaseTrackingInfo["1st ST Subscription"] = type == SubscriptionType.SILVER_TICKET && !HasSubscribedSilverTicket;
        PurchaseProxy.Purchase(ticket, purchase =>
        {
            purchase.PrePurchaseUserInfo = PurchaseUserInfo.Now;
            TrackingHandler.ProcessPurchase(purchase);
            // Tells only that the purchase went through. The ticket counts as held once Take has
            // run, which may be before or after this.
            bought();
        }, failed);
    }

    /// <summary>The store ends it and tells so.</summary>
    public static void Cancel(SubscriptionType type)
    {
        // Without a product or a sku there is nothing to cancel, and the call ends quietly.
        if (App.Configuration.storeConfig.GetProductByInternalId(PackageOf(type).Id)?.Sku is { } sku)
            TestStore.Cancel(sku);
    }

    /// <summary>Pays the day's reward. False when it isn't due, or when nobody can tell what day it is.</summary>
    public bool Collect(SubscriptionType type)
    {
        if (!canCollectSubscription(type) || !NetworkConnectivityPinger.Connected)
            return false;
        // The date is set and kept before the payment, so a second call finds nothing due. It is
        // the present time and not the time the reward fell due, so missed days are lost: after
        // three days away one reward is paid, not three. The entry must exist, as
        // canCollectSubscription is true only for a held ticket.
        tickets[type].Collected = DateTimeCheat.ServerNow;
        Keep();
        Reward.Pay(promoDailyCoinsAmount(type), $"{(type == SubscriptionType.GOLDEN_TICKET ? "Golden" : "Silver")} Ticket Daily {(Reward == Currency.Gems ? "Gems" : "Coins")}");
        return true;
    }

    /// <summary>Comes after every sync, and asks for another only when something is new: else they would never end.</summary>
    /// <param name="held">The catalogue's ids of all subscriptions that run.</param>
    void Take(IReadOnlySet<string> held)
    {
        var isNew = false;
        foreach (var type in Enum.GetValues<SubscriptionType>())
        {
            var isHeld = held.Contains(PackageOf(type).Id);
            // Only a change between held and not held goes on. A renewal without a gap therefore
            // neither counts as a purchase nor moves Started.
            if (isHeld == hasSubscription(type))
                continue;
            isNew = true;
            // An old entry is used again so that Collected survives the gap between two tickets.
            // Started moves only when a ticket begins; at its end it keeps its value.
            var ticket = tickets[type] = tickets.GetValueOrDefault(type) ?? new();
            (ticket.IsHeld, ticket.Started) = (isHeld, isHeld ? DateTimeCheat.ServerNow : ticket.Started);
            if (isHeld)
                Remember(type);
            else
                StartChain.Rest(StartStep.TicketOffer);
        }
        // Set even when nothing is new, so that the player's properties agree with the kept
        // tickets after each call.
        var properties = App.Player.Properties;
        (properties.has_Active_Subscription, properties.has_Active_Subscription_Silver) = (hasSubscription(SubscriptionType.GOLDEN_TICKET), hasSubscription(SubscriptionType.SILVER_TICKET));
        if (!isNew)
            return;
        // Kept before the flush is asked for and before others hear of the change, so that both
        // find the new state in place.
        Keep();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        NotificationCenter.DefaultCenter.PostNotification(null, "OnGoldenMultiplierUpdate");
    }

    /// <summary>
    /// Runs once for each change from not held to held, so a player who lets a ticket lapse and
    /// buys it again is counted twice. Anything that isn't golden counts as silver.
    /// </summary>
    void Remember(SubscriptionType type)
    {
        if (type == SubscriptionType.GOLDEN_TICKET)
        {
            HasSubscribedGoldenTicket = true;
            App.Player.Properties.numSubscriptionsPurchased++;
        }
        else
        {
            HasSubscribedSilverTicket = true;
            App.Player.Properties.numSubscriptionsPurchased_Silver++;
        }
    }

    void Keep()
    {
        // Keys are written as the names of the enum's members. Their order may change without
        // harm, but renaming one would cut players off from their kept ticket.
        Preferences.SetText(TicketsKey, Json.Write(tickets.ToDictionary(ticket => ticket.Key.ToString(), ticket => ticket.Value)));
        Save();
    }
}
