/*
 * Checks the rules by which AdsManager allows banners, ads between levels and reward videos,
 * without showing one. The constructor puts one movable clock behind both device and server time,
 * so a test ages the rules by setting clock.Time. Each test then changes the player, the static
 * AdsManager values or the knobs and asks the manager again. Steps within a test build on each
 * other, as earlier answers leave state behind.
 */
namespace Game.Tests;

public sealed class AdRulesTests : TitleWorld
{
    readonly MovableClock clock = new();
    readonly AdsManager ads = new();

    public AdRulesTests()
    {
        DateTimeCheat.Device = clock;
        DateTimeCheat.Server = () => clock.Time.UtcDateTime;
        Features.Create([ads]);
        App.Player.level = 60;
    }

    /// <summary>
    /// At 06:59 the 100 videos still exceed the cap and the next day is one minute off; at 07:00
    /// exactly the count reads 0 again.
    /// </summary>
    [Fact]
    public void The_day_of_the_videos_begins_at_seven()
    {
        ads.VideosWatchedToday = 100;
        Assert.False(ads.rewardVideoCapReached);        // before the server has answered there is no cap
        ads.CalculateCurrentVideoCap();
        clock.Time = new(2030, 5, 7, 6, 59, 0, TimeSpan.Zero);
        Assert.True(ads.rewardVideoCapReached);
        Assert.Equal(clock.Time.UtcDateTime.AddMinutes(1), AdsManager.NextVideoDay);
        clock.Time = clock.Time.AddMinutes(1);
        Assert.False(ads.rewardVideoCapReached);
        Assert.Equal(0, ads.VideosWatchedToday);
    }

    /// <summary>
    /// A single purchase is judged by its price, 0.99 giving 20 and 4.99 the highPurchaserCap of
    /// 30. From the second purchase on the price no longer matters: two at 0.99 give the
    /// repeatPurchaserCap of 40.
    /// </summary>
    [Theory]
    [InlineData(0, 0f, 65)]
    [InlineData(1, 0.99f, 20)]
    [InlineData(1, 4.99f, 30)]
    [InlineData(2, 0.99f, 40)]
    public void Buyers_have_a_cap_of_their_own(int purchases, float price, int cap)
    {
        (App.getGameEcon.highPurchaserCap, App.getGameEcon.repeatPurchaserCap) = (30, 40);
        (App.Player.NumPurchase, App.Player.MaxPurchasePrice) = (purchases, price);
        ads.CalculateCurrentVideoCap();
        Assert.Equal(cap, ads.rewardedVideoCap);
    }

    [Fact]
    public void Times_without_ads_add_up()
    {
        var now = clock.Time.UtcDateTime;
        Assert.True(AdsManager.AdsCanShow);
        AdsManager.HandlePurchase();
        AdsManager.HandlePurchase();
        Assert.Equal(now.AddMonths(2), App.Player.Properties.NoAdsEndTime);
        Assert.False(AdsManager.AdsCanShow);
        // The end itself is no longer free of ads: at exactly two months they show again.
        clock.Time = clock.Time.AddMonths(2);
        Assert.True(AdsManager.AdsCanShow);

        for (var video = 1; video <= AdsManager.RequiredVideos; video++)
        {
            Assert.Equal((video - 1, false), (AdsManager.AdsWatched, AdsManager.isInVideoCooldown));
            // The setter does the work: the video that completes RequiredVideos puts the count
            // back to 0 and starts 24 hours without ads.
            AdsManager.AdsWatched++;
        }
        Assert.Equal((0, TimeSpan.FromHours(24)), (AdsManager.AdsWatched, AdsManager.TimeWithoutAds));
        Assert.True(ads.VideoEnabledAndUnlocked());
    }

    /// <summary>
    /// An allowed request starts the wait, a refused one doesn't: after the refusal at 40 seconds,
    /// 20 more are enough. A counted video starts the wait too, so the last request fails although
    /// an hour has passed.
    /// </summary>
    [Fact]
    public void Ads_after_levels_keep_their_distance()
    {
        Assert.True(ads.InterstitialContextEnabled(InterstitialContext.OnLevelComplete));
        clock.Time = clock.Time.AddSeconds(40);
        Assert.False(ads.InterstitialContextEnabled(InterstitialContext.OnLevelComplete));
        clock.Time = clock.Time.AddSeconds(20);
        Assert.True(ads.InterstitialContextEnabled(InterstitialContext.OnLevelComplete));
        clock.Time = clock.Time.AddHours(1);
        ads.CountVideo();
        Assert.False(ads.InterstitialContextEnabled(InterstitialContext.OnLevelComplete));
    }

    [Fact]
    public void Some_levels_are_free_of_ads()
    {
        AdsManager.noAdsStartLevel = 60;
        // The order matters. Reaching 63 ends the free stretch for good, so the second 60 shows a
        // banner where the first didn't.
        foreach (var (level, isShown) in new[] { (60, false), (62, false), (63, true), (60, true) })
        {
            App.Player.level = level;
            Assert.Equal(isShown, ads.BannerEnabled());
        }
    }

    [Fact]
    public void Knobs_are_read_up_to_the_first_mistake()
    {
        SetUp("""
            "banner_ads": {"level": "31"}, "interstitial_ads": {"on_quit": false, "on_minimize": true, "on_level": {"seconds": 90}},
            "video_ads": {"level": 9}, "video_ads_segment": {"l": {"level": 5}}
            """);
        // 25 is not in the knobs: a missing value keeps what the config had. The "l" segment has
        // no effect yet, as no segmentation is set up.
        Assert.Equal((31, 25, 90, 9), (ads.bannerConfig.UnlockLevel, ads.interstitialConfig.UnlockLevel, ads.interstitialConfig.InterstitialSeconds, ads.videoConfig.UnlockLevel));
        Assert.Equal([InterstitialContext.OnMinimize, InterstitialContext.OnLevelComplete], ads.interstitialConfig.AllowedContext);
        AdSegmentation.SetupAdSegmentation("spring lowval 3");
        SetUp("""
            "banner_ads": {"level": 40}, "interstitial_ads": {"on_quit": "perhaps"}, "video_ads": {"level": 50}
            """);
        // "perhaps" is no boolean and stops the reading there: the banner before it has its new
        // 40, the video level after it keeps 9.
        Assert.Equal((40, 9), (ads.bannerConfig.UnlockLevel, ads.videoConfig.UnlockLevel));
        SetUp("""
            "r_r": 1, "video_ads": {"level": 50}, "video_ads_segment": {"l": {"level": 5}}
            """);
        Assert.Equal(5, ads.videoConfig.UnlockLevel);

        void SetUp(string knobs)
        {
            // The doubled braces are literal ones, so the knobs end up as one JSON object.
            Preferences.SetText("ad_display", $"{{{knobs}}}");
            ads.ReadFromKnobs();
        }
    }
}
