/*
 * Offers extra coins for chapters and videos, and coins and golden currency for daily challenges,
 * while the gala runs. ChapterBonus, ExtraForChallenge and VideoBonus build the offers from
 * amounts in Economy, with defaults for what is missing there. The first two also answer for
 * players without the ticket, marked as not active, and their Explain callback then leads through
 * Offer to the subscription popup. No progress is counted: IsSubscriptionActive decides what a
 * player is shown and whether the bonuses are active.
 */
using System.Collections;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>Who holds the golden ticket gets more coins for chapters and videos. Others see what they miss.</summary>
public sealed class GoldenGalaHandler : LiveEvent
{
    /// <summary>For a daily challenge without a star, and with one to three.</summary>
    static readonly (int Coins, int Golden)[] usualExtras = [(10, 5), (20, 10), (30, 15), (50, 20)];

    public override string Type => "GoldenGala";
    protected override string AccessName => "gg";
    public override string Icon => "ticket-golden";
    public override SKColor Color => Palette.Hex("#D99A1C");
    public override string Title => Localization.Localize("golden_gala_upper", "GOLDEN GALA");

    public override int Done => 0;
    public override int Goal => 0;

    /// <summary>
    /// Keeps the gala out of GameEventsManager.Announced, so neither the list of coming events nor
    /// the timer for the next start takes it into account.
    /// </summary>
    public override bool IsAnnounced => false;
    /// <summary>
    /// Without subscriptions there is no ticket to hold or to sell, so the gala is off as well.
    /// </summary>
    public override bool IsOn => base.IsOn && SubscriptionManager.Instance is { IsOn: true };

    public decimal ChapterCoinReward => Economy.getInt("chapter", 25);
    public decimal AdCoinReward => Economy.getInt("ads", 10);

    /// <summary>
    /// Both must hold: the ticket brings nothing here outside the gala. A missing
    /// SubscriptionManager counts as no ticket, because null is not equal to true.
    /// </summary>
    public bool IsSubscriptionActive => IsRunning && SubscriptionManager.Instance?.hasSubscription(SubscriptionType.GOLDEN_TICKET) == true;

    public override string Note => Localization.Localize("golden_gala_note", "More Coins with the Golden Ticket!");
    public override string Explanation => IsSubscriptionActive
        ? Localization.Localize("golden_gala_holder", "Your Golden Ticket brings you extra rewards until the gala ends!")
        : Localization.Localize("golden_gala_invitation", "Get the Golden Ticket and enjoy extra rewards until the gala ends!");

    public override SceneObject Details()
    {
        // ExtraForChallenge gives null when the event isn't running, and the challenge then shows
        // 0 coins.
        var extras = EventLook.Extras(IsSubscriptionActive, ("trophy", ChapterCoinReward, Localization.Localize("golden_gala_chapter", "each chapter")),
            ("video", AdCoinReward, Localization.Localize("golden_gala_video", "each video")),
            ("sun-face", ExtraForChallenge(DailyChallengeEconomy.MostStars)?.Coins ?? 0, Localization.Localize("golden_gala_challenge", "3-star challenge")));
        if (IsSubscriptionActive)
            return extras;
        return InColumn(34, extras, Push("GoldenTicket", SubscriptionManager.TitleOf(SubscriptionType.GOLDEN_TICKET), Tone.Calm, () =>
        {
            Offer(TrackerPurchasePoints.GT_Golden_Gala_event_popup);
            Popups.Find<EventPopup>()?.Close();
        }));
    }

    static void Offer(TrackerPurchasePoints point, Action? closed = null)
    {
        // Set before the popup opens, so that the entry point is already this one when the popup
        // is up.
        SubscriptionManager.subEntryPoint = point;
        Popups.OpenNext(new SubscriptionPopup { Ticket = SubscriptionType.GOLDEN_TICKET, IsInFront = closed != null, Closed = closed });
    }

    /// <summary>
    /// An amount of zero or less in Economy turns the chapter bonus off for everyone, ticket or
    /// not.
    /// </summary>
    public override ChapterBonus? ChapterBonus => IsRunning && ChapterCoinReward > 0
        ? new("Golden Gala Bonus", Icon, "golden_gala_upper", "GOLDEN GALA", ChapterCoinReward, IsSubscriptionActive) { Explain = joined => Explain(TrackerPurchasePoints.GT_Golden_Gala_chapter_complete, joined) }
        : null;

    void Explain(TrackerPurchasePoints point, Action joined)
    {
        if (IsSubscriptionActive)
            Popups.Open(new EventPopup { Event = this, IsInFront = true });
        else
            Offer(point, joined);
    }

    /// <summary>
    /// The stars index usualExtras, so they must be from 0 to 3; a higher number throws.
    /// </summary>
    public override ChallengeBonus? ExtraForChallenge(int stars)
    {
        if (!IsRunning)
            return null;
        // The list is indexed by stars too. If it is missing or too short, an empty dictionary
        // lets the usual amounts through: three stars then bring 50 coins and 20 golden.
        var own = Economy.getList("dc_s") is { } list && stars < list.Count ? new JsonDictionary(list[stars] as IDictionary) : new();
        var (coins, golden) = usualExtras[stars];
        return new("Golden Gala Bonus", Icon, Title, own.getInt("coins", coins), own.getInt("golden_currency", golden), IsSubscriptionActive)
        {
            Explain = joined => Explain(TrackerPurchasePoints.GT_Golden_Gala_event_popup_post_dc, joined),
        };
    }

    /// <summary>
    /// Unlike the other two bonuses, this one is null without the ticket, so it invites nobody.
    /// </summary>
    public override VideoBonus? VideoBonus(decimal coins) => IsSubscriptionActive ? new(AdCoinReward, "Golden Gala Bonus", Icon) : null;
}
