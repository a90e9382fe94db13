/*
 * GameEcon's field initializers copy many of these values once, when it is constructed, so a later
 * change here doesn't reach a GameEcon that already exists. Knobs then overwrite the copies in
 * GameEcon and leave this record as it was.
 */
namespace Game;

/// <summary>A title's start values of the economy. Knobs override them.</summary>
public class EconConfig
{
    public string NumberFormat = "#,##0";
    /// <summary>
    /// Unlike NumberFormat, which is copied, this one is looked up in the current configuration at
    /// each use. It keeps two decimals, so 0.5 gives "0.50".
    /// </summary>
    public string NumberFormatDecimal = "#,##0.00";
    public int DefaultPlayerCoins = 500;
    public int HintCost = 120;
    public int HintPickerCost = 240;
    public int MegaHintCost = 650;
    /// <summary>
    /// The base that ChapterClearedRewardMultiplier scales; a play mode with a ChapterReward of its
    /// own replaces it.
    /// </summary>
    public int ChapterCompleteBonus = 16;
    public int InitialExtraWordsReq = 10;
    public int ExtraWordsReqInc = 2;
    public int MaxExtraWordsReq = 100;
    public int RewardCoins = 30;
    public int VideoAdRewardCoins = 25;
    public int NoAdsStartCoinAmount = 400;
    public int FacebookConnectBonus = 500;
    public int TimerHours = 24;
    public Dictionary<int, DailyBonusTier> DailyBonusTiers = [];
    public List<int> DailyBonusVideoRewards = [];
    public int RateBonus = 250;
    public int WordCoinBonus = 5;
    /// <summary>
    /// In days, as it fills emailCollectTimeoutDays.
    /// </summary>
    public int EmailPromptFrequency = 14;
    public int EmailPromptUnlockLevel = 51;
    public int IncentivizedEmailPrompt = 150;
    public int VideoAdPlayerLevel = 22;
    public int AdsControlPopup = 27;
    public int AdsControlButtonMaxLevel = 70;
    public int ExtraReqIncrement = 1;
    public int MaxExtraReqLevelsPerChapter = 10;
    public int ExtraRequiredQuantityPerLevel = 2;
    public int ExtraRequiredPostPurchaseLevel = 121;
    public int HintTutorialLevel = 20;
    public int PickerHintTutorialLevel = 34;
    public int MegaHintTutorialLevel = 42;
    public int DiscountSizePercent = 50;
    public bool AdvancedPlayerEnabled = true;
    public int AdvancedPlayerPopupDisplay = 3;
    public int AdvancedPlayerLevelToSkip = 56;
    public bool Waterfall;
    public int WaterfallIntervalDays = 5;
    public int WaterfallDisplayMinutes = 10;
}
