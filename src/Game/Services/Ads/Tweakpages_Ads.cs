/*
 * Lets a tester read and change the ads state while the game runs: removed ads, counters, ad-free
 * time and segment. Most entries pass straight through to the player, AdsManager or the feature's
 * bridge, and those that change whether ads show also renew the scene where needed.
 */
namespace Game;

public sealed class Tweakpages_Ads : FeaturePage<Tweakpages_Ads, AdsUIController>
{
    /// <summary>
    /// Members that use this need a living AdsManager.
    /// </summary>
    static AdsManager Rules => AdsManager.Instance!;

    [Option(Group = "Ads")] public bool RemovedAds { get => App.Player.RemovedAds; set => App.Player.RemovedAds = value; }
    public int VideosToday { get => Rules.VideosWatchedToday; set => Rules.VideosWatchedToday = value; }
    public int VideosForNoAds { get => AdsManager.AdsWatched; set => AdsManager.AdsWatched = value; }

    /// <summary>By the server's clock.</summary>
    public DateTime NoAdsUntil
    {
        get => AdsManager.AdsCooldownEnd;
        set
        {
            AdsManager.AdsCooldownEnd = value;
            RenewScene();
        }
    }

    public bool NoVideos { get => Feature.Bridge.hack_noVideoAdsAvailable; set => Feature.Bridge.hack_noVideoAdsAvailable = value; }

    public string AdSegment
    {
        get => AdSegmentation.Segment;
        set
        {
            // The new segment is set first, then a flush that is not immediate is requested from
            // the server handler, if there is one.
            AdSegmentation.Segment = value;
            ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        }
    }

    public void ShowAd()
    {
        // The result tells whether an ad could be shown; the callback is empty as nothing has to
        // follow it.
        if (!Feature.Bridge.ShowInterstitial(static () => { }))
            throw NotNow("no ad is loaded");
    }

    public void EndNoAds()
    {
        // One server time goes to both the running cooldown and the player's properties. The
        // ad-free levels are a separate mark, so they are ended on their own with -1.
        AdsManager.AdsCooldownEnd = App.Player.Properties.NoAdsEndTime = DateTimeCheat.ServerNow;
        AdsManager.noAdsStartLevel = -1;
        RenewScene();
    }

    [Option(Group = "Texts")] public void AdsInfo() => ShowText("Ads Info HUD", Describe);
    public void AdEvents() => ShowText("Ads API Events", Feature.Bridge.Happened.ToString);

    /// <summary>
    /// A cap below zero is left out of the last line: 3 watched with a cap of 10 reads "3 of 10",
    /// with a cap of -1 just "3".
    /// </summary>
    static string Describe() => $"""
        <b>State:</b> {(AdsManager.AdsCanShow ? "Ads will show" : "No Ads")}
        <b>AdsPurchaseCooldown:</b> {AdsManager.isInPurchaseCooldown}
        <b>AdsVideoCooldown:</b> {AdsManager.isInVideoCooldown}
        <b>AdsNetworkPurchaser:</b> {App.Player.networkPurchaserExcludedFromAds}
        <b>Time without ads:</b> {AdsManager.TimeWithoutAds:d\.hh\:mm\:ss}

        <b>Banner</b>
        Allowed: {AdsUIController.BannerAdsAllowed}

        <b>Interstitial</b>
        Allowed: {Rules.InterstitialEnabled()}
        Is one available? {Feature.Bridge.IsInterstitialAvailable}

        <b>Video Ads:</b>
        Allowed: {AdsUIController.VideoAdsAllowed}
        Is Video Available? {Feature.Bridge.IsVideoAvailable()}
        Watched today: {Rules.VideosWatchedToday}{(Rules.rewardedVideoCap is >= 0 and var most ? $" of {most}" : "")}
        """;
}
