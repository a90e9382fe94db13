namespace Game;

public sealed class Tweakpages_Ads : FeaturePage<Tweakpages_Ads, AdsUIController>
{
    static AdsManager Rules => AdsManager.Instance!;

    [Option(Group = "Ads")] public bool RemovedAds { get => App.Player.RemovedAds; set => App.Player.RemovedAds = value; }
    public int VideosToday { get => Rules.VideosWatchedToday; set => Rules.VideosWatchedToday = value; }
    public int VideosForNoAds { get => AdsManager.AdsWatched; set => AdsManager.AdsWatched = value; }
    public DateTime NoAdsUntil => AdsManager.AdsCooldownEnd;
    public bool NoVideos { get => Feature.Bridge.hack_noVideoAdsAvailable; set => Feature.Bridge.hack_noVideoAdsAvailable = value; }

    public string AdSegment
    {
        get => AdSegmentation.Segment;
        set
        {
            AdSegmentation.Segment = value;
            ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        }
    }

    public void ShowAd()
    {
        if (!Feature.Bridge.ShowInterstitial(static () => { }))
            throw NotNow("no ad is loaded");
    }

    public void EndNoAds()
    {
        AdsManager.AdsCooldownEnd = App.Player.Properties.NoAdsEndTime = DateTimeCheat.ServerNow;
        AdsManager.noAdsStartLevel = -1;
        RenewScene();
    }
}
