/*
 * Offers coins for a video and goes round between two states, offer and thanks. View builds both,
 * SetUp picks the amount and shows the offer, and Refresh keeps the offer's parts in step with the
 * ads state. A watched video leads through Watch to Earn, which pays and shows the thanks; Collect
 * then lets the coins fly and hands over SetUp to bring the offer back. The fields without a value
 * are filled by View, so SetUp and Refresh must not run before it.
 */
using static Game.Look;

namespace Game;

/// <summary>Coins for a video, again and again until the day's videos are used up.</summary>
public sealed class FreeHintPopup : Popup
{
    const float SecondsBetweenLooks = 0.1f;

    public required AdPlacementTag Tag;

    /// <summary>Under which the coins are tracked.</summary>
    public required string Source;

    /// <summary>The first video brings more, as it follows the daily bonus.</summary>
    public bool HasBonusAmount;

    readonly SceneObject offer = InColumn(34), thanks = InColumn(34), noVideo = InColumn(20);
    readonly Label amount = Heading(size: 120, color: Palette.DeepAccent, name: "amount"), explanation = Paragraph(name: "explanation");
    SceneObject picture = null!, close = null!, usual = null!;
    NetworkedButton watch = null!;
    PushButton collect = null!;
    /// <summary>
    /// SetUp replaces this value. It then has to stay the same until the coins have flown, because
    /// the text, the payment and the flight all read it.
    /// </summary>
    VideoCoins coins = VideoCoins.Now;

    public static FreeHintPopup Example() => new() { Tag = AdPlacementTag.rewarded_popup_button, Source = Events.AD_SEEN_REW_VID_BUTTON };

    static AdsUIController? Ads => AdsUIController.Instance;

    protected override SceneObject View()
    {
        watch = Push<NetworkedButton>("Watch", Localization.Localize("get_free_coins_upper", "GET FREE COINS"), Tone.Forward, 700, icon: "video");
        watch.OnConnectionClick = Watch;
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect);
        noVideo.Add(Paragraph(Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time.")));
        // Holds the usual total for comparison. It is built once here, and SetUp decides whether
        // it is seen.
        usual = InRow(0, StruckOut(VideoCoins.Now.Total));
        offer.Add(explanation);
        offer.Add(watch);
        offer.Add(noVideo);
        offer.Add(later = InColumn(20, Paragraph(Localization.Localize("next_ad_available_in", "Next Ad Available in")), Countdown.View(() => DateTimeCheat.FromServer(AdsManager.NextVideoDay), format: Countdown.Clock)));
        thanks.Add(Paragraph(Localization.Localize("thank_you_for_watching", "Thank you for watching!")));
        thanks.Add(collect);
        return Card(880,
            Heading(Localization.Localize("free_coins_upper", "FREE COINS"), name: "title"),
            picture = Shining("coins-pile", 230),
            usual,
            InRow(16, Icon("coin", 96), amount),
            offer,
            thanks,
            close = Closer(Close).Object);
    }

    SceneObject later = null!;

    protected override void OnCreated()
    {
        SetUp();
        Refresh();
    }

    void SetUp()
    {
        coins = HasBonusAmount ? VideoCoins.AfterDailyBonus : VideoCoins.Now;
        // The struck-out amount shows only if the bonus really raises the base. With a usual 25
        // and a bonus of 40 the base is 40, so 25 appears struck out; with a bonus of 20 the base
        // stays 25 and the row is hidden.
        usual.Active = coins.Base > VideoCoins.Now.Base;
        amount.Text = LocalNumbers.Show(coins.Total);
        explanation.Text = string.Format(Localization.Localize("wgfreehintpopup_explanation", "Watch a quick video to receive {0} FREE COINS!"), amount.Text);
        ShowThanks(false);
    }

    /// <summary>A video may be there a moment later, and tomorrow there are new ones.</summary>
    void Refresh()
    {
        // The next look is booked before the early return below; otherwise the first clip to open
        // would end the looking for good.
        After(SecondsBetweenLooks, Refresh);
        // While one plays, there can't be another.
        if (Popups.IsOpen<HouseClip>())
            return;
        // The button and its explanation follow hasVideo alone. The apology needs an open video
        // day without a video, and the countdown shows when the day is closed.
        var (isOpen, hasVideo) = (AdsUIController.VideoIsOpen, Ads?.HasVideo == true);
        watch.Object.Active = explanation.Object.Active = hasVideo;
        noVideo.Active = isOpen && !hasVideo;
        later.Active = !isOpen;
    }

    void Watch(bool isConnected)
    {
        // The message gets a function that builds a new popup with the same three settings, so a
        // bonus not yet used is kept.
        if (!isConnected)
            LeadTo(Message.InternetRequired(), () => new FreeHintPopup { Tag = Tag, Source = Source, HasBonusAmount = HasBonusAmount });
        else
            Ads?.ShowIncentivizedVideo(Tag, adCapExempt: false, Earn);
    }

    void Earn()
    {
        // Pays before anything flies, so leaving the popup early loses nothing. Clearing the bonus
        // flag changes nothing yet: coins keeps its amount until SetUp runs again, and only the
        // next video brings the usual sum.
        coins.Pay(Source, until: this);
        HasBonusAmount = false;
        ShowThanks(true);
    }

    void ShowThanks(bool isEarned)
    {
        (offer.Active, thanks.Active, close.Active) = (!isEarned, isEarned, !isEarned);
        collect.Interactable = isEarned;
    }

    void Collect()
    {
        // Switched off first, so that neither a second tap nor the back key can start another
        // flight while this one runs.
        collect.Interactable = false;
        Currency.Coins.Fly(picture, coins.Total, SetUp);
    }

    /// <summary>What is earned is paid already.</summary>
    protected internal override void OnBackKey()
    {
        if (close.Active)
            Close();
        else if (collect.Interactable)
            Collect();
    }

    protected override void OnDisabled() => AdsUIController.SawFreeHint();

    static SceneObject StruckOut(decimal coins)
    {
        var text = Paragraph(LocalNumbers.Show(coins), 64, name: "usual");
        var line = new SceneObject("line") { new Shape { Fill = Palette.DeepAccent, Radius = Shape.Round } }.Fill(-14, 40, -14, 34);
        text.Object.Add(line);
        return text.Object;
    }
}
