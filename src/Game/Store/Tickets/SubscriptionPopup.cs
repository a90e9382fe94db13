/*
 * Shows one ticket in one of four ways, chosen once when View builds the card: the sale, the
 * reward that is due, the wait for the next one, or the explanation. The content isn't changed in
 * place. Each step, such as a purchase, the end of the countdown or the way into the info, opens a
 * new popup for the same ticket through GoOn or LeadTo, and its View reads the state afresh. The
 * buttons call Buy, Collect and AskToCancel, which leave the ticket's state to
 * SubscriptionManager.
 */
using static Game.Look;

namespace Game;

/// <summary>Sells a ticket; for who has it, hands over the day's reward or tells when the next one comes.</summary>
public sealed class SubscriptionPopup : Popup
{
    const float Width = 940, TextWidth = Width - 2 * CardPadding;

    public required SubscriptionType Ticket;

    /// <summary>Explains the ticket that the player has.</summary>
    public bool IsInfo;

    /// <summary>
    /// The main button, set by Terms or Reward while View runs and null in the other two contents.
    /// Buy and Collect are reached only through that button, so they may rely on it.
    /// </summary>
    PushButton? action;

    public static SubscriptionPopup Example() => new() { Ticket = SubscriptionType.GOLDEN_TICKET };

    /// <summary>
    /// Only for paths where the manager exists: a held ticket or a pressed button. The sale content
    /// asks Instance with a null check instead, so it can be built without the feature.
    /// </summary>
    static SubscriptionManager Tickets => SubscriptionManager.Instance!;
    static string GoldenCurrency => App.Meta.GetGoldenCurrencyName();
    static bool BringsGems => SubscriptionManager.Reward == Currency.Gems;
    bool IsGolden => Ticket == SubscriptionType.GOLDEN_TICKET;
    string Daily => LocalNumbers.Show(SubscriptionManager.promoDailyCoinsAmount(Ticket));
    string Price => SubscriptionManager.PackageOf(Ticket).LocalPrice;

    protected override SceneObject View()
    {
        SceneObject[] head = [Heading(SubscriptionManager.TitleOf(Ticket), 80, name: "title"), Shining(SubscriptionManager.IconOf(Ticket), 210)];
        // Holding the ticket is tested first, so IsInfo has no effect for who doesn't have it. For
        // who does, IsInfo goes before a reward that is due.
        return SubscriptionManager.Instance?.hasSubscription(Ticket) == true
            ? Card(Width, [.. head, .. IsInfo ? Info() : Tickets.canCollectSubscription(Ticket) ? Reward() : Status(), Closer(Close)])
            : FoldedCard(Width, [.. head, .. Benefits()], Terms(), Closer(Close));
    }

    SceneObject?[] Benefits()
    {
        // The multiplier as a percentage on top: 2 gives (2 - 1) * 100 = 100, and 1.5 gives 50.
        var apples = LocalNumbers.Show((decimal)(App.Configuration.ticketConfig.PointMultiplier - 1) * 100);
        return
        [
            Benefit(SubscriptionManager.Reward.Icon, string.Format(BringsGems ? Localization.Localize("x_gems_every_day", "{0} Gems Every Day") : Localization.Localize("x_coins_every_day", "{0} Coins Every Day"), Daily)),
            IsGolden ? Benefit(Currency.Golden.Icon, string.Format(Localization.Localize("x_percent_more_y", "{0}% More {1}"), apples, GoldenCurrency)) : null,
            Benefit("no-ads", Localization.Localize("no_ads_upper", "NO ADS")),
        ];
    }

    SceneObject?[] Terms()
    {
        var hasTrial = SubscriptionManager.Instance?.WillGetFreeTrial == true;
        var days = SubscriptionManager.freeTrialDaysCount(Ticket);
        // With a trial the button doesn't name the price, so the paragraph above it must give both
        // the free days and the weekly price. Without one the button carries the price, and the
        // paragraph sets the week's value against it.
        var subscribe = Push<NetworkedButton>("Subscribe", hasTrial ? Localization.Localize("free_trial_upper", "SUBSCRIBE NOW") : SubscriptionManager.PriceOf(Ticket), Tone.Forward);
        // A NetworkedButton tells its handler whether there is a connection, which is why Buy
        // takes a flag where Collect takes nothing.
        subscribe.OnConnectionClick = Buy;
        action = subscribe;
        return
        [
            IsGolden ? null : Paragraph(string.Format(BringsGems
                ? Localization.Localize("silver_ticket_promo_gems", "With the Silver Ticket, get {0} free gems every day and remove Ads from the game. Automatically renews each week for {1}")
                : Localization.Localize("silver_ticket_promo_popup_text", "With the Silver Ticket, get {0} free coins every day and remove Ads from the game. Automatically renews each week for {1}"), Daily, Price), 40).Object,
            Paragraph(hasTrial
                ? string.Format(Localization.Localize("convert_to_subscription_description", "Start your {0} day free trial, then {1} per week"), days, Price)
                : string.Format(Localization.Localize("instead_of_x", "instead of {0}"), SubscriptionManager.ValueOf(Ticket)), 40).Object,
            subscribe.Object,
            Paragraph(string.Format(Localization.Localize("golden_ticket_subscribe_info", "You may cancel anytime through your cell phone account settings, at least 24 hours before the end of your current period, and your benefits continue through the end of your subscription period. Payments will be charged to your {0} account at confirmation of purchase."),
                Localization.Localize("test_store", "test store")), 30, name: "legal"),
            Choices(30,
                Push("Privacy", Localization.Localize("privacy_policy", "Privacy Policy"), Tone.Quiet, () => SharePlugin.OpenURL(PublicPage.Privacy), 390, 76),
                Push("Terms", Localization.Localize("terms_of_service", "Terms of Service"), Tone.Quiet, () => SharePlugin.OpenURL(PublicPage.Terms), 390, 76)),
        ];
    }

    SceneObject[] Reward()
    {
        // Shown only while the reward is due, so Collect can take a refusal as a lost connection.
        action = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect);
        return [InRow(16, Icon(SubscriptionManager.Reward.Icon, 90), Heading(Daily, 110, Palette.DeepAccent, "amount")), action.Object];
    }

    /// <summary>
    /// The countdown needs FromServer because getNextCollectTime is in the server's time. When it
    /// ends, a new popup for the same ticket takes over, and its View finds the reward due; this
    /// card would go on showing the wait.
    /// </summary>
    SceneObject[] Status() =>
    [
        Paragraph(BringsGems
            ? string.Format(Localization.Localize("ticket_status_gems", "Your next {0} free daily gems are coming soon!"), Daily)
            : IsGolden
            ? string.Format(Localization.Localize("golden_ticket_status_popup_text", "Your next {0} free daily coins are coming soon! Don't forget you are earning double {1}"), Daily, GoldenCurrency)
            : string.Format(Localization.Localize("silver_ticket_status_popup_text", "Your next {0} free daily coins are coming soon!"), Daily)),
        Countdown.View(() => DateTimeCheat.FromServer(Tickets.getNextCollectTime(Ticket)), ended: () => GoOn(new() { Ticket = Ticket }), format: Countdown.Clock),
        Push("Info", Localization.Localize("info_upper", "INFO"), Tone.Quiet, () => GoOn(new() { Ticket = Ticket, IsInfo = true }), 420, 120).Object,
    ];

    /// <summary>
    /// Where tickets pay gems both kinds pay the same, so those lines serve golden and silver
    /// alike, and BringsGems is tested before IsGolden. OK leads back to a popup without IsInfo,
    /// which shows the reward or the wait.
    /// </summary>
    SceneObject[] Info() =>
    [
        Line(IsGolden ? Localization.Localize("golden_ticket_info_1", "Golden Ticket is a weekly, automatically renewing subscription")
            : Localization.Localize("silver_ticket_info_1", "Silver Ticket is a weekly, automatically renewing subscription")),
        Line(BringsGems ? Localization.Localize("ticket_info_gems", "While you have the ticket, you're awarded a number of free gems every day")
            : IsGolden ? string.Format(Localization.Localize("golden_ticket_info_2", "While you have a Golden Ticket, you earn double {0} and collect free coins every day"), GoldenCurrency)
            : Localization.Localize("silver_ticket_info_2", "While you have a Silver Ticket, you're awarded a number of free coins every day")),
        Line(BringsGems ? Localization.Localize("ticket_missed_gems", "If you miss a day of free gems, unfortunately they go away")
            : Localization.Localize("golden_ticket_info_3", "If you miss a day of free coins, unfortunately they go away")),
        Line(Localization.Localize("golden_ticket_info_4", "You may cancel anytime through your cell phone account settings, and your benefits continue through the end of your subscription period")),
        Push("CancelTicket", Localization.Localize("cancel_ticket_upper", "CANCEL TICKET"), Tone.Quiet, AskToCancel, 480, 110).Object,
        Ok(() => GoOn(new() { Ticket = Ticket })).Object,
    ];

    static SceneObject Line(string text) => Paragraph(text, 40);

    static SceneObject Benefit(string icon, string text)
    {
        var caption = Heading(text, 52, name: "benefit");
        (caption.Wraps, caption.Align) = (false, Align.Left);
        // The caption starts at 140 to stay clear of the icon, and doesn't wrap because the row
        // has a fixed height.
        var row = new SceneObject("benefit") { Field(), Icon(icon, 84).Object.At(74, 0, Anchors.Left), caption.Object.Fill(140, 10, 30, 10) };
        row.Size = new(TextWidth, 104);
        return row;
    }

    /// <summary>
    /// Each outcome leaves this popup. Without a connection the player gets a message and then the
    /// offer again; a failed purchase goes the same way with its own message.
    /// </summary>
    void Buy(bool isConnected)
    {
        if (!isConnected)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        // Keeps a second tap from starting a second purchase. It needn't be enabled again, as both
        // callbacks lead on to a new popup with a new button.
        action!.Interactable = false;
        // After a purchase the new popup shows what the manager knows by then: the reward if Take
        // has already marked the ticket as held, else the offer.
        Tickets.TryPurchase(Ticket, () => GoOn(Again()), message => LeadTo(message, Again));
    }

    void Collect()
    {
        // This call already pays and keeps the reward; the flight below only shows it. On a
        // refusal nothing has been paid, and the message follows this popup.
        if (!Tickets.Collect(Ticket))
        {
            Popups.OpenNext(Message.InternetRequired());
            Close();
            return;
        }
        // Disabled for as long as the reward flies, since the popup closes only when the flight is
        // over.
        action!.Interactable = false;
        SubscriptionManager.Reward.Fly(action.Object, SubscriptionManager.promoDailyCoinsAmount(Ticket), Close);
    }

    /// <summary>
    /// A yes only asks the store to end the ticket. The popup made by Again then shows whatever
    /// state the manager has reached.
    /// </summary>
    void AskToCancel() => LeadTo(new Message
    {
        Text = Localization.Localize("cancel_ticket_question", "Cancel this ticket? It ends at once, and you pay no more."),
        Answers = { new(Localization.Localize("no_upper", "NO")), new(Localization.Localize("yes_upper", "YES"), () => SubscriptionManager.Cancel(Ticket)) },
    }, Again);

    /// <summary>
    /// IsInfo is left out on purpose of the return: the new popup picks its content from the
    /// ticket's state alone.
    /// </summary>
    SubscriptionPopup Again() => new() { Ticket = Ticket };

    /// <summary>What was to follow this one follows the next.</summary>
    void GoOn(SubscriptionPopup next)
    {
        (next.IsInFront, next.Closed, Closed) = (IsInFront, Closed, null);
        // Closed has been moved to the next popup and cleared here, so closing this one doesn't
        // run it too early. For a popup opened from the store, the shelf is thus refreshed once,
        // after the last of the chain.
        Popups.OpenNext(next);
        Close();
    }
}
