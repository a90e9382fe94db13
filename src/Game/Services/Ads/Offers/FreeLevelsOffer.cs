/*
 * Puts a video button on the level's end; once the video is watched, Begin starts the ad-free
 * levels, hides the button and opens the thanks.
 */
namespace Game;

/// <summary>Some levels without ads for a video.</summary>
static class FreeLevelsOffer
{
    public static SceneObject View() => VideoOffer.Button("FreeLevels",
        string.Format(Localization.Localize("x_levels_no_ads_upper", "{0} LEVELS NO ADS"), App.getGameEcon.postLevelAdsControl_duration), AdPlacementTag.rewarded_ads_control_level_complete, Begin).Object;

    static void Begin(NetworkedButton watch)
    {
        // The ad-free stretch is marked by its starting level, not by a time.
        AdsManager.noAdsStartLevel = App.Player.level;
        watch.Object.Active = false;
        Popups.Open(new FreeAdsControlPopup());
        Currency.Coins.Pay(0, "Ads Control Level Complete");
    }
}
