/*
 * Holds the numbers that steer ad offers, rewards and daily caps, with a starting value for each.
 * The table ties outer names to fields by reference, so a value found under a name can be written
 * straight into the field of the GameEcon at hand. AdsUIController reads the levels and weights,
 * and AdsManager reads the caps and the length of free levels.
 */
using static Game.KnobRule;

namespace Game;

/// <summary>When ads are offered, and what they pay.</summary>
public partial class GameEcon
{
    public decimal videoAdReward = config.VideoAdRewardCoins;
    public int freeHintPopupLevel = config.VideoAdPlayerLevel;
    public int freeHintPostDailyBonus = -1;
    public int adsControlPopupLevel = config.AdsControlPopup;
    public int adsControlButtonLevel_max = config.AdsControlButtonMaxLevel;
    /// <summary>
    /// The weights of offers at a level's end. Only the offers present at that moment are drawn
    /// from, so these needn't add up to 1, and steps finer than 0.01 are lost.
    /// </summary>
    public float postLevelRewardedVideo_freq = 0.5f;
    public float postLevelCollectionTile_freq = 0.4f;
    public float postLevelAdsControl_freq = 0.1f;
    /// <summary>
    /// Counted from the start level, which is included: begun at 30, a length of 3 frees levels 30,
    /// 31 and 32.
    /// </summary>
    public int postLevelAdsControl_duration = 3;
    public int postLevelAdsControl_minLvl = 28;
    public int postLevelRewardedVideo_Level = 28;
    /// <summary>
    /// Levels between two such offers, both bounds included.
    /// </summary>
    public int postLevelRewardedVideo_minLevels = 2;
    public int postLevelRewardedVideo_maxLevels = 4;
    /// <summary>
    /// Videos per day, chosen by the number of purchases: none takes this one, a single one takes
    /// low or high, and more take repeat. A single purchase at 4.99 already counts as high, since
    /// low is strictly below it.
    /// </summary>
    public int nonPurchaserCap = 65;
    public int lowPurchaserCap = 20;
    public int highPurchaserCap = 20;
    public int repeatPurchaserCap = 20;
    public decimal nonPurchaserVidReward = config.VideoAdRewardCoins;
    public decimal oneTimePurchaserVidReward = config.VideoAdRewardCoins;
    public decimal repeatPurchaserVidReward = config.VideoAdRewardCoins;
    public decimal videoAdRewardBonusCollect = config.VideoAdRewardCoins * 2;

    /// <summary>
    /// The strings are what values are looked up by: a field can be renamed freely, its string
    /// can't. Fields without an entry, such as the caps, are out of this table's reach.
    /// </summary>
    static readonly KnobTable<GameEcon> adKnobs = new()
    {
        { "video_ad_reward", econ => ref econ.videoAdReward },
        { "fh_l", econ => ref econ.freeHintPopupLevel, Segmented },
        { "fh_db_l", econ => ref econ.freeHintPostDailyBonus, Segmented },
        { "ac_l", econ => ref econ.adsControlPopupLevel, Segmented },
        { "acb_mx", econ => ref econ.adsControlButtonLevel_max },
        { "plop.ow.rv", econ => ref econ.postLevelRewardedVideo_freq, Segmented },
        { "plop.ow.ct", econ => ref econ.postLevelCollectionTile_freq, Segmented },
        { "plop.ow.ac", econ => ref econ.postLevelAdsControl_freq, Segmented },
        { "plop.ac.dur", econ => ref econ.postLevelAdsControl_duration, Segmented },
        { "plop.ac.lvl", econ => ref econ.postLevelAdsControl_minLvl, Segmented },
        { "pl_l", econ => ref econ.postLevelRewardedVideo_Level, Segmented },
        { "pl_mn", econ => ref econ.postLevelRewardedVideo_minLevels, Segmented },
        { "pl_mx", econ => ref econ.postLevelRewardedVideo_maxLevels, Segmented },
    };
}
