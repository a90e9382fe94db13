/*
 * Reads the remote settings for ads into the configurations for banners, interstitials and videos,
 * and a few into the player, the economy and the review popup. ReadFromKnobs fetches the
 * dictionary and Read goes through it from top to bottom. Loose tolerates odd values, while Strict
 * and the checks for required keys throw a FormatException, which ends the reading. Whatever was
 * assigned before that stays, so the order of the steps in Read matters.
 */
using System.Collections;

namespace Game;

public partial class AdsManager
{
    const int UnlockLevel = 25, SecondsBetween = 60;

    int nonClickerThreshold = 6;

    /// <summary>Takes the knob "ad_display". What it leaves out stays as it is; a value that can't be read ends it there.</summary>
    public void ReadFromKnobs()
    {
        // A dictionary with fewer than two entries is ignored as a whole, like a missing one.
        if (App.Storage.getKnobs().getAdDisplay() is not { Count: >= 2 } knobs)
            return;
        try
        {
            Read(knobs);
        }
        catch (FormatException mistake)
        {
            Log.Warning($"The settings of the ads can't be read further: {mistake.Message}");
        }
    }

    void Read(IDictionary knobs)
    {
        playerLevel_gotd = Loose(knobs, "android_playerLevel_gotw", playerLevel_gotd);
        nonClickerThreshold = Loose(knobs, "android_non_clicker_threshold", nonClickerThreshold);
        // Both values are read before either is assigned, so an unreadable "level" leaves Enabled
        // untouched too. A key missing from a section that exists sets the default, not the former
        // value.
        if (Section("banner_ads") is { } banner)
            (bannerConfig.Enabled, bannerConfig.UnlockLevel) = (Strict(banner, "enabled", true), Strict(banner, "level", UnlockLevel));
        if (Section("interstitial_ads") is { } interstitial)
            ReadInterstitial(interstitial);
        if (Section("video_ads") is { } video)
            ReadVideo(video);
        App.Player.adExcludedNetworkPurchaser = Loose(knobs, "x_nw_p", App.Player.adExcludedNetworkPurchaser);
        ReviewManager.ReviewPopupLevel = Loose(knobs, "android_app_rating_level", ReviewManager.ReviewPopupLevel);

        // For a player in "highval", "banner_ads" is looked up first as entry "h" of
        // "banner_ads_segment", then as plain "banner_ads". Anything but a dictionary counts as no
        // section.
        IDictionary? Section(string key) => AdSegmentation.GetSegmentedConfig(key, knobs) as IDictionary;
    }

    void ReadInterstitial(IDictionary section)
    {
        var (onQuit, onMinimize) = (Strict(section, "on_quit", true), Strict(section, "on_minimize", true));
        var onLevel = section["on_level"] as IDictionary ?? throw new FormatException("on_level is missing");
        var afterLevels = Strict(onLevel, "enabled", true);
        (interstitialConfig.UnlockLevel, interstitialConfig.InterstitialSeconds) = (Strict(onLevel, "level", UnlockLevel), Strict(onLevel, "seconds", SecondsBetween));
        // The list is built anew each time; with all three switches off it is empty.
        interstitialConfig.AllowedContext =
        [
            .. onQuit ? [InterstitialContext.OnAppQuit] : Array.Empty<InterstitialContext>(),
            .. onMinimize ? [InterstitialContext.OnMinimize] : Array.Empty<InterstitialContext>(),
            .. afterLevels ? [InterstitialContext.OnLevelComplete] : Array.Empty<InterstitialContext>(),
        ];
    }

    void ReadVideo(IDictionary section)
    {
        (videoConfig.Enabled, videoConfig.UnlockLevel) = (Strict(section, "enabled", true), Strict(section, "level", UnlockLevel));
        // Without "ad_cap" the caps stay as they are. If it is there, all four keys are required:
        // a missing "high_p" throws after the first two caps were already set.
        if (section["ad_cap"] is not IDictionary caps)
            return;
        var econ = App.getGameEcon;
        econ.nonPurchaserCap = Cap("no_p");
        econ.lowPurchaserCap = Cap("low_p");
        econ.highPurchaserCap = Cap("high_p");
        econ.repeatPurchaserCap = Cap("rep");

        int Cap(string key) => caps.Contains(key) ? LooseValue.Read(caps[key], 0) : throw new FormatException($"ad_cap has no {key}");
    }

    /// <summary>
    /// The fallback serves an absent key only; for one that is present, LooseValue.Read is given
    /// default(T), which is 0 for an int.
    /// </summary>
    static T Loose<T>(IDictionary knobs, string key, T otherwise) where T : struct, IParsable<T> => knobs.Contains(key) ? LooseValue.Read(knobs[key], default(T)) : otherwise;

    /// <summary>
    /// Null counts as left out and gives the fallback. A "level" of "abc" throws "level is abc",
    /// which ReadFromKnobs logs.
    /// </summary>
    static T Strict<T>(IDictionary section, string key, T otherwise) where T : IParsable<T> =>
        section[key] is not { } value ? otherwise : LooseValue.TryRead<T>(value, out var read) ? read : throw new FormatException($"{key} is {value}");
}
