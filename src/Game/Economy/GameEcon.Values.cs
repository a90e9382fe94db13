using System.Collections;

namespace Game;

public partial class GameEcon(EconConfig config)
{
    // New players
    public decimal InitialPlayerCoins = config.DefaultPlayerCoins;
    public int InitialPlayerGems = 14;
    public int InitialPlayerGoldenCurrency = 0;
    public bool tutorialTutorialEnabled = true;
    public int newUserTaskUnlock = 3;
    public int definitionTutorialLevel = 3;
    public int goldenTutorialLevel = 6;

    // Formats of amounts
    public string numberFormatInt = config.NumberFormat;
    public static string numberFormatDecimal => App.Configuration.econConfig.NumberFormatDecimal;

    // Hints
    protected internal decimal _HintCost = config.HintCost;
    protected internal decimal _HintPickerCost = config.HintPickerCost;
    protected internal decimal _HintMEGACost = config.MegaHintCost;
    public int hintDiscountSizePercent = config.DiscountSizePercent;
    public int hintTutorialLevel = config.HintTutorialLevel;
    public int hintPickerTutorialLevel = config.PickerHintTutorialLevel;
    public int hintPickerUnlockLevel = 34;
    public int hintMEGATutorialLevel = config.MegaHintTutorialLevel;
    public int hintMeterFreeHints = 1;
    public int freeHintFinalLevel = -1;
    public int freeHintInitialTooltip = 3;
    public int freeHintEndingTooltip = 45;
    public int spHintsPerLevel = 2;
    public int spHintStartLevel = 50;
    public int spHintEndLevel = 120;
    public float spHintConstant = 2.2f;

    // Rewards of play
    protected internal decimal InitialChapterClearedReward = config.ChapterCompleteBonus;
    public float ChapterClearedRewardMultiplier = 1;
    public float extraChapterEventMultiplier = 2;
    public decimal wordCoinBonus = config.WordCoinBonus;
    public decimal ratingReward = config.RateBonus;
    public decimal fbConnectBonus = config.FacebookConnectBonus;

    // Extra words
    public int InitialExtraWordsReq = config.InitialExtraWordsReq;
    public int ExtraWordsIncrement = config.ExtraWordsReqInc;
    public int ExtraWordsMaxReq = config.MaxExtraWordsReq;
    public decimal ExtraWordsReward = config.RewardCoins;
    public int extraReqBeginningChapter = 2;
    public int extraReqDefaultLevelsPerChapter = 1;
    public int extraReqIncrement = config.ExtraReqIncrement;
    public int extraReqMaxLevelsPerChapter = config.MaxExtraReqLevelsPerChapter;
    public int extraReqQuantityPerLevel = config.ExtraRequiredQuantityPerLevel;
    public int extraReqPostPurchaseLvl = config.ExtraRequiredPostPurchaseLevel;
    public int extraReqPostPurchaseMin = 2;
    public int extraReqPostPurchaseMax = 6;

    /// <summary>Fewer hints than these make a chapter count as played without them, by the number of purchases.</summary>
    public int extraReqHintsPerCh_BuyNone = 2, extraReqHintsPerCh_BuyFirst = 3, extraReqHintsPerCh_BuyRepeat = 4;

    // Levels
    public int remLevelWordMax = 24;
    public int remWordRemovalPercentage = 20;
    public int finalForcedLetterLayoutLevel = 12;
    public int maxLevelEasyLetters = 15;
    public List<int> HardLevels = [];
    public bool levelSkipEnabled;
    public int difficultySettingPromptLevel = 105;
    public int difficultySettingHintDiscount = 10;

    // Daily bonus and its games
    public int dailyBonusHours = config.TimerHours;
    public Dictionary<int, DailyBonusTier> dailyBonusTiers = config.DailyBonusTiers;
    public List<int> dailyBonusVideoRewards = config.DailyBonusVideoRewards;
    public int dbTutorialLevel = 6;
    public int dbTutorialCr = 50;
    public int[] bonusGameWheelAwardCoins = [25, 50];
    public int[] bonusGameWheelAwardGoldenCurrency = [100, 250, 500];
    public int[] bonusGameWheelAwardPetFood = [1];
    public int[] bonusGameWheelAwardPetPotions = [500, 1000];
    public int[] bonusGameWheelAwardCoins_NoPets = [25, 50, 75, 100];
    public int[] bonusGameWheelAwardGoldenCurrency_NoPets = [100, 250, 500, 1000];
    public int mysteryGiftUnlockLevel = 25;
    public int mysteryGiftFlyoutLevelInterval = 5;
    public int mysteryGiftReward = 200;
    public IDictionary? goalsHashes;

    // Ads
    public decimal videoAdReward = config.VideoAdRewardCoins;
    public int freeHintPopupLevel = config.VideoAdPlayerLevel;
    public int freeHintPostDailyBonus = -1;
    public int adsControlPopupLevel = config.AdsControlPopup;
    public int adsControlButtonLevel_max = config.AdsControlButtonMaxLevel;
    public float postLevelRewardedVideo_freq = 0.5f;
    public float postLevelCollectionTile_freq = 0.4f;
    public float postLevelAdsControl_freq = 0.1f;
    public int postLevelAdsControl_duration = 3;
    public int postLevelAdsControl_minLvl = 28;
    public int postLevelRewardedVideo_Level = 28;
    public int postLevelRewardedVideo_minLevels = 2;
    public int postLevelRewardedVideo_maxLevels = 4;
    public int nonPurchaserCap = 65;
    public int lowPurchaserCap = 20;
    public int highPurchaserCap = 20;
    public int repeatPurchaserCap = 20;
    public decimal nonPurchaserVidReward = config.VideoAdRewardCoins;
    public decimal oneTimePurchaserVidReward = config.VideoAdRewardCoins;
    public decimal repeatPurchaserVidReward = config.VideoAdRewardCoins;
    public decimal videoAdRewardBonusCollect = config.VideoAdRewardCoins * 2;

    // Store
    public int NoAdsStarterPackCoinAmount = config.NoAdsStartCoinAmount;
    public bool starterPackEnabled = true;
    public int starterPackLevel = 24;
    public TimeSpan starterPackTimeSpan = TimeSpan.FromHours(24);
    public TimeSpan starterPackWaterfallDelay = TimeSpan.FromHours(24);
    public float lifetime099SpendLimit = 19.99f;
    public int ltb_unlockLevel = 6;
    public int subscriptionPromoPostDailyBonusLevel = -1;

    // Prompts
    public int emailCollectTimeoutDays = config.EmailPromptFrequency;
    public int emailCollectPopupLevel = config.EmailPromptUnlockLevel;
    public int emailCollectReward = config.IncentivizedEmailPrompt;
    public int storyPopupLevel = -1;
    public int notificationPromptUnlockLevel = 30;
    public int notificationUnlockInterval = 7;

    // Friends and clubs
    public bool FInviterEnabled = true;
    public int FInviterLevelComplete = 10;
    public int FInviterCoinsReward = 240;
    public int FInviterTutorial = 42;
    public int RecLevel = 120;
    public int RecInterval = 7;
    public int RecLimit = 3;
    public int RecDelay = 3;
    public int leaguesUnlockLevel = 6;
    public int caf_unlockLevel = 5;
    public int caf_frequencyShown = 5;
    public decimal caf_reward_coins = 50;

    // Events and minigames
    public int events_unlockLevel = 6;
    public IDictionary? minigameUnlockLevels;

    // Alphabet collection
    public decimal ab_completeCollectionReward = 1000;
    public int ab_minLevelsPerTile = 3;
    public int ab_maxLevelsPerTile = 6;
    public int ab_postLevelTileFreq_Modulo = 4;
    public int ab_unlockLevel = 100;
    public decimal ab_redrawCoinCost = 60;

    // Word IQ
    public float WIQ_BaseIQ = 100;
    public float WIQ_BaseNewWordPoint = 1;
    public float WIQ_LetterPoint = 0.05f;
    public float WIQ_NEWWORDMultiplier = 0.005f;
    public float WIQ_MaxNEWWORDIQCompensation = 33.12f;
    public float WIQ_BaseClearPoints_min = 0.02f;
    public float WIQ_BaseClearPoints_max = 0.04f;
    public float WIQ_HighestComplexity = 0.87f;
    public float WIQ_MaxAdditionalClearPoints = 0.025f;
    public float WIQ_LevelClearIQCompensation_a = 0.034f;
    public float WIQ_LevelClearIQCompensation_b = -1.37f;
    public List<float> WIQ_Milestones = [0, 101, 105, 110, 130, 160, 200, 250, 350, 500];

    // Levels below which the lobby hides a button
    public int storeButtonDisplayLevel;
    public int friendInvButtonDisplayLevel;
    public int alphButtonDisplayLevel;
    public int iqButtonDisplayLevel;
    public int dcButtonDisplayLevel;
    public int leaguesButtonDisplayLevel;
    public int categoriesButtonDisplayLevel = 110;
    public int libraryButtonDisplayLevel = 6;
    public int eventButtonDisplayLevel;

    // Category packs
    public int categoryUnlockLevel = 150;
    public string categoryShowLevelsDisplay = "100";
    public int categoryCompletionGoal = 2;
    public int categoryCompletionCountIncrease = 1;
    public int categoryCompletionGoalMax = 10;
    public int categoryMaxRequiredWords = 15;
    public decimal categoryChapterReward = 30;

    // Golden multiplier
    public bool gm_enabled;
    public float gm_defaultMultiplier = 1;
    public float gm_defaultMultiplierCost = 100;
    public float gm_multiplierIncrement = 0.1f;
    public float gm_costIncrementCoefficient = 1.15f;
    public float gm_maxGoldenMultiplier = 100;

    // Scratch cards
    public int rvkStandardEntryCost;
    public int rvkVideosPerGlimmerbuck;
    public int rvkMinimumCashOutBankBalance;

    /// <summary>The knobs as last read; a later read without any keeps them.</summary>
    public JsonDictionary knobsConfigjs = new();
    public JsonDictionary otherKnobsConfigjs = new();
}
