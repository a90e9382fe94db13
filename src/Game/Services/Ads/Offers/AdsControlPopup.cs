/*
 * Lets the player earn time without ads by watching videos, or buy a pack that removes them. View
 * builds the card and must run before ShowTime, which fills in the texts and calls itself again
 * every second. A press on the video button goes through Watch to AdsUIController, and a video
 * watched to its end comes back to Count. AdsManager keeps the number of videos and grants the
 * time, so this popup only shows them.
 */
using static Game.Look;
using static Game.TrackerPurchasePoints;

namespace Game;

/// <summary>Two ways to be without ads: some videos for a day, or a pack of coins for ever.</summary>
public sealed class AdsControlPopup : PackPopup
{
    const float ButtonWidth = 740;

    /// <summary>Where the player came from.</summary>
    public required AdPlacementTag Tag;

    readonly SceneObject picture = Shining("no-ads", 190);
    readonly Label left = Paragraph(size: 40, name: "left"), trouble = Paragraph(size: 40, color: Palette.DeepAccent, name: "trouble");
    /// <summary>
    /// Null until View has set it; ShowTime and its texts rely on that.
    /// </summary>
    NetworkedButton watch = null!;

    public static AdsControlPopup Example() => new() { Tag = AdPlacementTag.rewarded_ads_control_button };

    /// <summary>What the pack brings beside.</summary>
    static Currency Sold => App.Meta.subscriptionGrantsGems ? Currency.Gems : Currency.Coins;

    /// <summary>Null in titles that don't sell one.</summary>
    static PurchaseModel? Pack =>
        PackagesManager.GetPackages(Sold).FirstOrDefault(pack => pack.Id.Contains("removeAds")) is { } pack ? new(pack) : null;

    /// <summary>
    /// Tells purchases apart by where the popup was opened. A tag not listed keeps the purchase
    /// point that is already current.
    /// </summary>
    protected override TrackerPurchasePoints Point => Tag switch
    {
        AdPlacementTag.rewarded_ads_control_auto => Auto_Ads_Control_No_Ads,
        AdPlacementTag.rewarded_ads_control_settings => Settings_Ads_Control_No_Ads,
        AdPlacementTag.rewarded_ads_control_button => Game_Ads_Control_No_Ads,
        AdPlacementTag.rewarded_ads_control_pause => Pause_Ads_Control_No_Ads,
        AdPlacementTag.qzt_question_complete => Post_Question_No_Ads,
        _ => PurchaseProxy.CurrentPurchasePoint,
    };

    protected override SceneObject View()
    {
        watch = Push<NetworkedButton>("Watch", "", Tone.Action, ButtonWidth, icon: "video");
        watch.OnConnectionClick = Watch;
        // Each read of Pack searches again and builds a new model, so one is kept for the price,
        // the reward and the purchase. When it is null, the card leaves out the whole lower half
        // and buy is not set here.
        var pack = Pack;
        if (pack != null)
        {
            buy = Push<NetworkedButton>(pack.InternalId, pack.LocalPrice, Tone.Forward, ButtonWidth);
            buy.OnConnectionClick = isConnected => Buy(pack, isConnected, picture);
        }
        // Hidden until a try to show a video fails.
        trouble.Object.Active = false;
        return Card(900,
            picture,
            Heading(string.Format(Localization.Localize("#_hours_no_ads_upper", "{0} HOURS NO ADS"), AdsManager.CooldownHours), 66, name: "hours"),
            watch.Object,
            trouble.Object,
            left.Object,
            pack == null ? null : Heading(Localization.Localize("no_ads_forever_upper", "NO ADS FOREVER!"), 66, name: "forever"),
            pack == null ? null : InRow(14, Icon(Sold.Icon, 70), Heading($"{LocalNumbers.Show(pack.Reward(Sold))} + {Localization.Localize("no_ads_upper", "NO ADS")}", 54, Palette.DeepAccent, "pack")),
            pack == null ? null : buy.Object,
            Closer(Close));
    }

    protected override void OnCreated() => ShowTime();

    /// <summary>The texts of every second.</summary>
    void ShowTime()
    {
        // Read afresh each second, so a watched video shows without a call from Count. After the
        // fifth the text goes back to 0/5.
        LabelOf(watch.Object).Text = string.Format(Localization.Localize("watch_videos_#/#_upper", "WATCH VIDEOS {0}/{1}"), AdsManager.AdsWatched, AdsManager.RequiredVideos);
        var time = AdsManager.TimeWithoutAds;
        left.Object.Active = time > TimeSpan.Zero;
        left.Text = string.Format(Localization.Localize("time_without_ads", "No ads for {0}"), Countdown.Short(time));
        // Plans the next round itself, so one call is enough; a second call from elsewhere would
        // start a second round beside it.
        After(1, ShowTime);
    }

    void Watch(bool isConnected)
    {
        if (!isConnected)
        {
            // Without a connection no video is asked for. Again supplies a new popup with the same
            // tag, so the origin isn't lost on the way back.
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        // The daily cap doesn't stop these videos, though each one watched still counts towards
        // it. The comparison with true makes a missing controller count as not shown.
        var isShown = AdsUIController.Instance?.ShowIncentivizedVideo(Tag, adCapExempt: true, Count) == true;
        // Set after each try, so a video that does show takes away the message of an earlier
        // failure.
        trouble.Object.Active = !isShown;
        trouble.Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time.");
    }

    void Count()
    {
        AdsManager.AdsWatched++;
        // The setter turns the last video into time and stores 0: from 4, the increment passes 5
        // and the next read gives 0. After any earlier video the read gives 1 to 4, so 0 means
        // that the time was just granted.
        if (AdsManager.AdsWatched == 0)
        {
            // The amount is 0, so no coins are added; the call only carries the event.
            Currency.Coins.Pay(0, Events.WG_ADS_CONTROL_TIME_FROM_ADS);
            ParticleEffects.StarBurst.PlayOn(picture);
        }
    }

    protected override Popup Again() => new AdsControlPopup { Tag = Tag };
}
