/*
 * Keeps one interstitial and one video ready through HouseAds and reports what happens to them.
 * OnStarted begins both loads; each success sets a flag, and each failure tries again after a
 * growing wait. Showing an ad uses up its flag, and OnClosed loads the next one, gives the music
 * back and only then lets the caller go on. Both kinds share the retry wait and the mark for
 * silenced music. Taps and watched videos raise counts on the player, which are saved at once.
 */
namespace Game;

/// <summary>
/// The only one to talk to the ad service: keeps an ad of each kind loaded, tries again later when there was none, and silences the music while one plays.
/// </summary>
public sealed class ApplovinMaxPlugin : Component
{
    const int LongestRetry = 64;

    static readonly int[] videoMilestones = [5, 10, 15, 20, 25, 50, 100, 250, 500], clickMilestones = [5, 10, 15, 20, 30, 50, 100];

    /// <summary>
    /// A video with one of these tags is reported with "Ads Control" as True.
    /// </summary>
    static readonly AdPlacementTag[] controlTags =
        [AdPlacementTag.rewarded_ads_control_auto, AdPlacementTag.rewarded_ads_control_settings, AdPlacementTag.rewarded_ads_control_button];

    /// <summary>For the debug panel: as if no video were there.</summary>
    public bool hack_noVideoAdsAvailable;

    /// <summary>
    /// Doubled before use, so the waits run 2, 4, 8 and on to 64, where they stay.
    /// </summary>
    int retryWindow = 1;
    bool hasInterstitial, hasVideo, hasSilenced;

    public bool IsVideoAvailable() => hasVideo;
    public bool IsInterstitialAvailable => hasInterstitial;

    /// <summary>What came from the ad service.</summary>
    public DebugTrail Happened { get; } = new();

    protected override void OnStarted()
    {
        // Nothing is loaded on an emulator, so both flags stay false and both Show methods answer
        // false.
        if (DeviceIdPlugin.IsEmulator())
            return;
        Load(isVideo: false);
        Load(isVideo: true);
    }

    /// <summary>Each failure in a row doubles the wait, for both kinds.</summary>
    int RetryLoadAd => retryWindow = Math.Min(LongestRetry, retryWindow * 2);

    void Load(bool isVideo) => HouseAds.Load(isLoaded =>
    {
        // The answer can come after this component is gone; without this check it would go on to
        // set flags or plan another try.
        if (IsDestroyed)
            return;
        Note(isVideo ? "Video" : "Interstitial", isLoaded ? "loaded" : "not there");
        if (!isLoaded)
        {
            // Reading RetryLoadAd changes it, so read it once per failure. When both kinds fail at
            // the start, the first waits 2 and the second 4.
            After(RetryLoadAd, () => Load(isVideo));
            return;
        }
        // A success of either kind shortens the next wait of both.
        retryWindow = 1;
        if (isVideo)
            hasVideo = true;
        else
            hasInterstitial = true;
    });

    /// <summary>False when none is ready.</summary>
    public bool ShowInterstitial(Action closed)
    {
        if (!hasInterstitial)
            return false;
        // Cleared before the ad shows: a second call gets false until OnClosed has loaded another.
        hasInterstitial = false;
        Track(Events.AD_SEEN_ALL, Events.AD_SEEN_NON_REWARDED, Events.AD_SEEN_INT);
        Display("Interstitial");
        SilenceMusic();
        HouseAds.ShowInterstitial(() => OnTapped("Interstitial"), () => OnClosed(isVideo: false, closed));
        return true;
    }

    /// <summary>False when none is ready.</summary>
    /// <param name="watched">Called once, when the video was watched to its end.</param>
    public bool ShowVideo(AdPlacementTag tag, Action watched, Action? closed = null)
    {
        if (hack_noVideoAdsAvailable || !hasVideo)
            return false;
        hasVideo = false;
        SilenceMusic();
        Track(Events.AD_SEEN_ALL);
        Display("Video", ("Ads Control", controlTags.Contains(tag) ? "True" : "False"), ("Entry_Point", tag.ToString()));
        // Watched and closed are separate signals. The reward hangs on the first, while the next
        // load and the music hang on the second, which a video broken off needs as well.
        HouseAds.ShowVideo(() => OnWatched(watched), () => OnTapped("Video", ("Entry_Point", tag.ToString())), () => OnClosed(isVideo: true, closed));
        return true;
    }

    /// <summary>A strip for the screen's lower edge.</summary>
    public SceneObject CreateBanner() => HouseBanner.View(new()
    {
        Loaded = () =>
        {
            // Counted when the strip reports an ad loaded, not when the strip is created.
            Track(Events.AD_SEEN_NON_REWARDED, Events.AD_SEEN_ALL, Events.AD_SEEN_BANNER);
            Display("Banner");
        },
        Tapped = () => OnTapped("Banner"),
    });

    void OnWatched(Action watched)
    {
        Note("Video", "watched");
        // The reward comes before the count and the save, so that SaveState runs after both have
        // changed the player. If the reward throws, the video isn't counted.
        watched();
        Track(Events.AD_SEEN_REW_VID);
        var count = ++App.Player.Properties.incentivisedVideosWatched;
        // The format pads to two digits: 5 gives rewarded_video_05, and 100 gives
        // rewarded_video_100.
        if (videoMilestones.Contains(count))
            Track($"rewarded_video_{count:00}");
        App.Player.SaveState();
    }

    void OnClosed(bool isVideo, Action? closed)
    {
        Note(isVideo ? "Video" : "Interstitial", "closed");
        // The next load starts before the caller goes on, which leaves it the most time to finish.
        Load(isVideo);
        if (hasSilenced)
            AudioController.Instance?.music?.ToggleMusic(false);
        hasSilenced = false;
        closed?.Invoke();
    }

    void OnTapped(string type, params ReadOnlySpan<(string, string)> details)
    {
        Note(type, "tapped");
        // AdsUIController shows an ad on return to the game only when the last intent was None;
        // this marks the absence as caused by an ad.
        TrackingComponent.CurrentIntent = AppPauseIntent.Ads;
        GenericNotificationsManager.Instance?.SendPostAdNotification();
        var clicks = ++App.Player.NumAdClicks;
        if (App.Player.TotalPurchase <= 0)
            Preferences.SetInt("altPayer", 1);
        if (clickMilestones.Contains(clicks))
            Track($"ad_clicked_{clicks:00}");
        App.Tracker.track(Events.WG_AD_CLICK, Describe(type, details));
        App.Player.SaveState();
    }

    /// <summary>Silenced once, and given back only if it was playing.</summary>
    void SilenceMusic()
    {
        // Music that is already off leaves hasSilenced false, so OnClosed won't switch it on.
        if (AudioController.Instance is not { } audio || !audio.IsMusicPlaying())
            return;
        // True silences and false gives back, as OnClosed does.
        audio.ToggleMusic(true);
        hasSilenced = true;
    }

    void Display(string type, params ReadOnlySpan<(string, string)> details)
    {
        Note(type, "shown");
        App.Tracker.track(Events.WG_AD_DISPLAY, Describe(type, details));
    }

    void Note(string type, string what) => Happened.Add($"{DateTimeCheat.Now:HH:mm:ss} {type} {what}");

    static Dictionary<string, object> Describe(string type, ReadOnlySpan<(string Name, string Value)> details)
    {
        var properties = new Dictionary<string, object> { ["TYPE"] = type };
        // A detail named TYPE would replace the type set above.
        foreach (var (name, value) in details)
            properties[name] = value;
        return properties;
    }

    static void Track(params ReadOnlySpan<string> events)
    {
        foreach (var name in events)
            App.Tracker.track(name);
    }
}
