using static Game.Look;

namespace Game;

/// <summary>Some levels without ads for a video, as a button on a level's end.</summary>
static class FreeLevelsOffer
{
    public static SceneObject View()
    {
        var text = string.Format(Localization.Localize("x_levels_no_ads_upper", "{0} LEVELS NO ADS"), App.getGameEcon.postLevelAdsControl_duration);
        var watch = Push<NetworkedButton>("FreeLevels", text, Tone.Calm, 620, 128, "video");
        watch.OnConnectionClick = isConnected =>
        {
            if (!isConnected)
                DynamicToolTip.Show(watch.Object, Localization.Localize("internet_required_upper", "INTERNET REQUIRED"));
            else if (AdsUIController.Instance?.ShowIncentivizedVideo(AdPlacementTag.rewarded_ads_control_level_complete, adCapExempt: false, () => Begin(watch)) != true)
                DynamicToolTip.Show(watch.Object, Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."));
        };
        return watch.Object;
    }

    static void Begin(NetworkedButton watch)
    {
        AdsManager.noAdsStartLevel = App.Player.level;
        watch.Object.Active = false;
        Popups.Open(new FreeAdsControlPopup());
        Currency.Coins.Pay(0, "Ads Control Level Complete");
    }
}
