/*
 * Runs the rating dialog as a chain of pages inside one card: Show empties the shared page object
 * and fills it anew for each step. Stars are chosen first, then Submit reports them to
 * ReviewManager and branches to the store, a question for the reason, a request for words or plain
 * thanks. Submit and Leave share didReview, so that one popup reports one rating, whichever way it
 * ends.
 */
using static Game.Look;

namespace Game;

/// <summary>Five stars to choose from. All of them lead to the store and bring coins; fewer lead to the question what is missing, and to what may help.</summary>
public class ReviewPopup : Popup
{
    const float Width = 900, StarSize = 132;
    const int FewStars = 3;

    protected const int MostStars = 5;

    readonly SceneObject page = new("page") { new Column { Spacing = 34 } };
    PushButton? close, submit;
    /// <summary>
    /// 0 until a star is touched, then 1 to 5.
    /// </summary>
    int stars;
    bool didReview;

    /// <summary>
    /// Null when the feature isn't there; the pages then still work, but nothing is recorded, hence
    /// the ?. at its uses.
    /// </summary>
    static ReviewManager? Rules => ReviewManager.Instance;

    /// <summary>In these titles a middling rating isn't questioned.</summary>
    static bool AsksOnlyTheUnhappy => App.Meta.AsksOnlyTheUnhappy;

    static string ThankYou => Localization.Localize("thank_you_e_upper", "THANK YOU!");

    /// <summary>
    /// The closer is kept in a field because Rate hides it later.
    /// </summary>
    protected override SceneObject View() => Card(Width, page, close = Closer(Leave));

    protected override void OnCreated() => AskForStars();

    protected internal override void OnBackKey() => Leave();

    /// <summary>Not to rate is an answer too.</summary>
    void Leave()
    {
        // Leaving before Submit reports null, which ReviewManager tracks as declined and follows
        // with a new request after one day. After Submit, Leave only closes.
        if (!didReview)
            Rules?.HandleReviewSelected(null);
        didReview = true;
        Close();
    }

    /// <summary>
    /// Parts may hold null: AskForReason passes it for a reason that doesn't apply.
    /// </summary>
    void Show(string title, params ReadOnlySpan<SceneObject?> parts)
    {
        page.DestroyChildren();
        page.Add(Heading(string.Format(App.getGameEcon.titleFormat, title)));
        foreach (var part in parts)
            page.Add(part);
    }

    void AskForStars()
    {
        submit = Push("Submit", Localization.Localize("submit_upper", "SUBMIT"), Tone.Forward, Submit);
        // Choose enables the button, so Submit doesn't run with 0 stars.
        submit.Interactable = false;
        Show(Localization.Localize("having_fun_q_upper", "HAVING FUN?"),
            Paragraph(Localization.Localize("review_question", "How do you like #game-name?")),
            Stars(canChoose: true),
            submit);
    }

    /// <summary>
    /// Choose relies on this layout: child i of the row is star i + 1, and the icon is the first
    /// child of its place. Anything added to a place must come after the icon.
    /// </summary>
    SceneObject Stars(bool canChoose)
    {
        var row = new SceneObject("Stars") { new Row { Spacing = 14 } };
        for (var i = 1; i <= MostStars; i++)
        {
            // A copy for the closure: the loop variable is shared by all handlers, and each star
            // would otherwise choose 6.
            var rating = i;
            var star = Icon(i <= stars ? "star" : "star-empty", StarSize, i <= stars ? null : Palette.MistEdge);
            var place = new SceneObject($"Star{i}") { star };
            place.Size = new(StarSize);
            if (canChoose)
            {
                place.Add(new TouchArea());
                place.Add(new PushButton { Clicked = () => Choose(row, rating) });
                place.Add(new ButtonSound());
            }
            row.Add(place);
        }
        return row;
    }

    void Choose(SceneObject row, int rating)
    {
        stars = rating;
        submit!.Interactable = true;
        // A rating of 3 fills indexes 0 to 2, which bounce one after another with delays of 0,
        // 0.04 and 0.08, and empties 3 and 4, so a lower second choice also clears stars.
        for (var i = 0; i < MostStars; i++)
        {
            var (star, isGiven) = (row.Children[i].Children[0].Get<Image>()!, i < rating);
            (star.Sprite, star.Color) = (Resources.Sprite(isGiven ? "icons/star" : "icons/star-empty"), isGiven ? SkiaSharp.SKColors.White : Palette.MistEdge);
            if (isGiven)
                row.Children[i].PunchScale(0.16f, 0.3f).After(0.04f * i);
        }
    }

    void Submit()
    {
        // A second press must not count the rating twice.
        if (didReview)
            return;
        didReview = true;
        // ReviewManager tracks five stars by itself. Lower ratings are forced through where
        // AsksOnlyTheUnhappy holds, because no reason is asked there; elsewhere the buttons of
        // AskForReason call Track with the reason.
        Rules?.HandleReviewSelected(stars, forceTracking: AsksOnlyTheUnhappy);
        // Three stars, for example, lead to AskForReason in ordinary titles but to Thank where
        // only the unhappy are asked; there, one or two lead to AskForWords.
        if (stars == MostStars)
            AskForStore();
        else if (!AsksOnlyTheUnhappy)
            AskForReason();
        else if (stars < FewStars)
            AskForWords();
        else
            Thank();
    }

    void AskForStore() => Show(ThankYou,
        Stars(canChoose: false),
        InColumn(34, Reward()),
        Push("Rate", Localization.Localize("review_rate_upper", "WRITE A REVIEW"), Tone.Action, Rate));

    /// <summary>What telling others brings.</summary>
    protected virtual SceneObject?[] Reward() =>
    [
        Paragraph(Localization.Localize("review_store", "Would you tell others about it? There are coins in it for you.")),
        InRow(20, Icon("coins-pile", 110), Heading("+" + LocalNumbers.Show(App.getGameEcon.ratingReward), 84, Palette.DeepAccent, "amount")),
    ];

    /// <summary>The coins are the player's from here on; the button only lets them fly.</summary>
    protected virtual void Rate()
    {
        // Read once, so that the sum paid, held back, shown and flown is the same.
        var reward = App.getGameEcon.ratingReward;
        Currency.Coins.Pay(reward, Events.WG_RATE_BONUS);
        Currency.Coins.HoldBack(reward, until: this);
        // Collect takes the closer's place. The back key still reaches Leave, which only closes by
        // now.
        close!.Object.Active = false;
        // Declared ahead because its own handler refers to it; the handler runs on a press, when
        // the variable is set.
        PushButton collect = null!;
        var coins = Icon("coins-hoard", 300);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, () =>
        {
            // Disabled on the first press, so the coins fly once.
            collect.Interactable = false;
            Currency.Coins.Fly(coins.Object, reward, Close);
        });
        // The page changes before the store opens, so the player comes back to the coins.
        Show(ThankYou, coins, Heading("+" + LocalNumbers.Show(reward), 84, Palette.DeepAccent, "amount"), Paragraph(Gratitude), collect);
        ReviewManager.ShowInAppReview(stars);
    }

    void AskForReason()
    {
        // Both offers need subscriptions that are switched on: the trial goes to players who can
        // still get one, the days without ads to those who never paid. Someone who has paid and
        // has no trial left gets neither and goes straight to AskForWords.
        var (tickets, hasPaid) = (SubscriptionManager.Instance, App.Player.TotalPurchase > 0);
        var (lacksCoins, seesAds) = (tickets is { IsOn: true, WillGetFreeTrial: true }, tickets is { IsOn: true } && !hasPaid);
        if (!lacksCoins && !seesAds)
        {
            AskForWords();
            return;
        }
        Show(ThankYou,
            Paragraph(Localization.Localize("review_reason", "Could you provide some additional information about your feedback?")),
            seesAds ? Reason("TooManyAds", Localization.Localize("review_ads_upper", "TOO MANY ADS"), "no-ads", GiveTimeWithoutAds) : null,
            lacksCoins ? Reason("MoreCoins", Localization.Localize("review_coins_upper", "NOT ENOUGH COINS"), "coins-pile", GiveTrial) : null,
            Reason("Other", Localization.Localize("review_other_upper", "SOMETHING ELSE"), "speech", () =>
            {
                Rules?.Track("Other");
                Write();
            }));
    }

    /// <summary>
    /// As wide as the card inside its padding on both sides.
    /// </summary>
    static SceneObject Reason(string name, string text, string icon, Action chosen) => Push(name, text, Tone.Calm, chosen, Width - 2 * CardPadding, icon: icon).Object;

    void AskForWords() => Show(ThankYou,
        Paragraph(Localization.Localize("review_suggestion", "What could we do better?")),
        Push("GiveFeedback", Localization.Localize("write_to_us_upper", "WRITE TO US"), Tone.Forward, Write),
        Push("NoThanks", Localization.Localize("no_thanks_upper", "NO, THANKS"), Tone.Quiet, Leave));

    void Write()
    {
        // Thanks come first, so they are what remains when support is closed. Players marked
        // IsTroll see the thanks only.
        Thank();
        if (!App.Player.IsTroll)
            HelpshiftPlugin.ShowSupport();
    }

    void GiveTimeWithoutAds()
    {
        // Granted as soon as the reason is chosen; the Ok button only closes.
        AdsManager.GiveTimeWithoutAds(TimeSpan.FromDays(ReviewManager.FreeNoAdsDays));
        Rules?.Track("Too Many Ads");
        Show(ThankYou,
            Shining("no-ads", 200),
            Paragraph(string.Format(Localization.Localize("review_no_ads", "We’d like to give you {0} days with no ads on us!"), ReviewManager.FreeNoAdsDays)),
            Ok(Leave));
    }

    /// <summary>
    /// Grants nothing itself, unlike GiveTimeWithoutAds: the ticket's own popup is handed to
    /// OpenNext, while this one changes to the announcement.
    /// </summary>
    void GiveTrial()
    {
        Rules?.Track("Not enough Coins");
        SubscriptionManager.subEntryPoint = default;
        Popups.OpenNext(new SubscriptionPopup { Ticket = SubscriptionType.GOLDEN_TICKET });
        Show(ThankYou,
            Shining(SubscriptionManager.IconOf(SubscriptionType.GOLDEN_TICKET), 200),
            Paragraph(string.Format(Localization.Localize("review_trial", "We’d like to give you {0} days with the Golden Ticket. Enjoy the extra coins!"),
                SubscriptionManager.freeTrialDaysCount(SubscriptionType.GOLDEN_TICKET))),
            Ok(Leave));
    }

    void Thank() => Show(ThankYou,
        Icon("heart", 200).Object,
        Paragraph(Gratitude),
        Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Leave));

    /// <summary>
    /// Only the second text is formatted, with the game's name for {0}.
    /// </summary>
    static string Gratitude => App.Meta.isWordGame
        ? Localization.Localize("rfeedback_thanks_popup", "Your feedback helps us make #game-name the best word game!")
        : string.Format(Localization.Localize("wgreviewpopup_feedback_rating", "Your feedback helps make {0} the best game possible!"), App.Configuration.appConfig.gameName);
}
