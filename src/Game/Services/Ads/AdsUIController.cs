namespace Game;

/// <summary>Decides at each moment of the game whether an ad comes: the strip below a level, the break between two, and videos that the player asks for.</summary>
public sealed partial class AdsUIController : Feature
{
    /// <summary>Of the screen's height.</summary>
    const float BannerShare = 0.092f;

    readonly ApplovinMaxPlugin bridge = new();

    public static AdsUIController? Instance => Features.Get<AdsUIController>();

    internal ApplovinMaxPlugin Bridge => bridge;

    static AdsManager? Ads => AdsManager.Instance;

    public static bool BannerAdsAllowed => Ads is { } ads && ads.BannerEnabled() && AdsManager.AdsCanShow;
    public static bool VideoAdsAllowed => Ads is { } ads && ads.VideoEnabledAndUnlocked();

    /// <summary>The player may watch one more today.</summary>
    public static bool VideoIsOpen => VideoAdsAllowed && !Ads!.rewardVideoCapReached;

    public override bool HasVideo => VideoIsOpen && bridge.IsVideoAvailable();

    protected override void OnCreated() => Object.Add(bridge);

    public override void ShowVideo(string placement, Action watched) =>
        ShowIncentivizedVideo(Enum.TryParse<AdPlacementTag>(placement, out var tag) ? tag : AdPlacementTag.unknown, adCapExempt: false, watched);

    /// <summary>False when there is none now. The reward belongs to who asked.</summary>
    /// <param name="adCapExempt">Also when the player has watched all of today's.</param>
    /// <param name="watched">Called once, when the video was watched to its end.</param>
    /// <param name="closed">The player is back, watched or not.</param>
    public bool ShowIncentivizedVideo(AdPlacementTag tag, bool adCapExempt, Action watched, Action? closed = null) =>
        (adCapExempt ? VideoAdsAllowed : VideoIsOpen) && bridge.ShowVideo(tag, () =>
        {
            Ads!.CountVideo();
            HelpshiftPlugin.MarkVideoWatcher();
            watched();
        }, closed);

    /// <param name="closed">Called only when one is shown.</param>
    public bool ShowInterstitial(InterstitialContext context, Action closed) =>
        AdsManager.AdsCanShow && AdsManager.AdsAllowedByScene && Ads is { } ads && ads.InterstitialContextEnabled(context) && bridge.ShowInterstitial(closed);

    public override bool ShowBreak(Action then) => ShowInterstitial(InterstitialContext.OnLevelComplete, then);

    /// <summary>The strip has its place from the level's beginning to its end, so that nothing moves when an ad comes or goes.</summary>
    public override void AddTo(LevelScreen screen)
    {
        if (VideoAdsAllowed)
            screen.TopRow.Add(FreeCoinsButton());
        if (!BannerAdsAllowed)
            return;
        var banner = bridge.CreateBanner();
        banner.Add(new FrameSkipper { updateLogic = () => HideWhenOver(banner) });
        if (AdsManager.ShowAdsControlButtons(fromSettings: false))
            banner.Add(NoAdsButton());
        screen.PutBelow(banner, BannerShare);
    }

    /// <summary>The player has bought or earned to be without ads.</summary>
    static void HideWhenOver(SceneObject banner)
    {
        if (!BannerAdsAllowed)
            banner.FadeTo(0, 0.4f).Then(banner.Destroy);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused && TrackingComponent.LastIntent == AppPauseIntent.None && !Pointer.IsPressed && !Popups.AreShown)
            ShowInterstitial(InterstitialContext.OnMinimize, static () => { });
    }

    static SceneObject FreeCoinsButton()
    {
        var button = Look.Disc("FreeCoins", "video", 58);
        button.Clicked = () =>
        {
            AmplitudePluginHelper.LastFeatureAccessPoint = PlayMode.IsNormal ? FeatureAccessPoints.os_gameplay_free_button : FeatureAccessPoints.os_dc_free_button;
            OfferFreeCoins(AdPlacementTag.rewarded_popup_button, Events.AD_SEEN_REW_VID_BUTTON);
        };
        return button.Object;
    }

    static SceneObject NoAdsButton()
    {
        var button = Look.Disc("NoAds", "no-ads", 32, 1.2f);
        button.Clicked = () => OpenAdsControl(AdPlacementTag.rewarded_ads_control_button);
        return button.Object.At(-14, -14, Anchors.TopRight);
    }
}
