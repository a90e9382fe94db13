// The least of what isn't there yet, each answering "absent". A class that arrives takes its stand-in's place: delete it here.

using System.Collections;

namespace Pets
{
    public enum PetName { GOLDIE, PERSIA, COCO, HUSKY, HAMMER, SIMON }

    public class PetInfo
    {
        public PetName Name;
    }

    public class Pet
    {
        public PetInfo Info = new();
        public float CachedValueModifier => 0;
        public bool IsActive() => false;
    }
}

namespace Game
{
    public enum PetsPassiveAbility { DECREASE_HINT_COST = 0, INCREASE_GOLDEN_APPLES_FROM_STREAKS = 2 }

    public class PetsManager
    {
        public static PetsManager? Instance => null;
        public void AppendLevelCompleteData(Dictionary<string, object> properties) { }
        public Dictionary<string, object>? GetGoldenApplesRewardTrackingParametersFromStreaks(GameLevel level) => null;
        public static Pets.Pet? GetPetWithPassiveAbility(PetsPassiveAbility ability) => null;
        public static decimal GetLevelCurveModifier(PetsPassiveAbility ability) => 0;
        public static bool IsFeatureUnlocked() => false;
        public static void Tracking_LifetimeFoodIncreased(int amount) { }
        public static void Tracking_LifetimePotionsIncreased(int amount) { }
    }

    public class Alphabet2Manager
    {
        public static bool IsAvailable => false;
        public static Alphabet2Manager? Instance => null;
        public bool canAddGameplayTile => false;
        public bool IsCurrentLevelWithTile => false;
        public Dictionary<string, object> GetLevelTracking() => [];
        public bool ShouldShowPostLevelAd() => false;
        public int GetAbWordIndex => -1;
        public string GetCurrentRarity => "";
        public string GetCurrentCollectionLetter => "";
    }

    public class DailyChallengeGameLevel
    {
        public int regularHintsUsed, pickerHintsUsed;
    }

    public class DailyChallengeManager
    {
        public DailyChallengeGameLevel? CurrentLevel => null;
        public static bool IsPlaying => false;
        public static DailyChallengeManager? Instance => null;
        public static void StopPlaying() { }
        public string GetLevelForTracking() => "";
        public string GetStageForTracking() => "";
    }

    public class DailyChallengeAnswerBoard : AnswerBoard;

    public class PuzzleCollectionHandler
    {
        public static PuzzleCollectionHandler? Instance => null;
        public bool IsPlayingChallenge => false;
    }

    public static class LevelChallengeHandler
    {
        public static bool InGame => false;
    }

    public class PuzzleCollectionUIController
    {
        public static PuzzleCollectionUIController? Instance => null;
        public int GetPuzzleWordIndex => -1;
    }

    public class ZentivoMysteryChestManager
    {
        public static bool IsFeatureUnlocked => false;
        public static ZentivoMysteryChestManager? Instance => null;
        public int GetWordIndex => -1;
    }

    public class WordGameEventsController
    {
        public static WordGameEventsController? Instance => null;
        public static bool EventsEnabled => false;
        public void OnHintForceEventAnswerRow(List<AnswerRow> lines, ref AnswerRow? word, bool isPickerHint) { }
        public void OnSubmitWordWithHints(string word) { }
        public void OnHintIncompleteWord(string word, Cell hintedCell) { }
        public bool ActivelyPlayingEventGameMode() => false;
        public void OnAppleAwarded(int amount) { }
        public GameLevel? checkEventForGameLevel(GameLevel refLevel) => null;
        public void OnAnswerBoardLoaded() { }
        public void OnValidWordSubmitted(string word, bool isExtra) { }
        public void OnInvalidWordSubmitted() { }
        public void OnGameSceneInit() { }
        public void OnLevelComplete(int levels) { }
        public void AppendLevelCompleteData(Dictionary<string, object> properties) { }
    }

    public class ChallengeController
    {
        public static ChallengeController? Instance => null;
        public int unlockLevel => 25;
        public void OnAnyHintUsed() { }
    }

    public class LightningWordsHandler
    {
        public static LightningWordsHandler? Instance => null;
        public bool IsCoinSpentDuringLightningWord() => false;
    }

    public static class LightningLevelsEventHandler
    {
        public static object? Instance => null;
    }

    public class KeyToRichesEventHandler
    {
        public static KeyToRichesEventHandler? Instance => null;
        public bool IsKeyLevel => false;
    }

    public class MinigameManager
    {
        public static MinigameManager? Instance => null;
        public string? CurrentMinigameName => null;
        public string? CurrentRankText => null;
    }

    public class MinigamesAdsController
    {
        public static MinigamesAdsController? Instance => null;
        public AdPlacementTag GetTagForPurchasePoint(TrackerPurchasePoints point) => AdPlacementTag.rewarded_level_complete;
        public string GetFreeCoinsEventForPurchasePoint(TrackerPurchasePoints point) => "";
    }

    public class MinigameAudioController
    {
        public static MinigameAudioController? Instance => null;
        public void PlayCoinCollect() { }
    }

    public class GoldenMultiplierManager
    {
        public static GoldenMultiplierManager? Instance => null;
        public static bool IsAvailable => false;
        public int GetCurrentLevelCompleteBonus => 0;
        public float GetTotalMultipliers() => 1;
    }

    public class GoldenMultiplierPopup : Component;

    public class SubscriptionManager
    {
        public static SubscriptionManager? Instance => null;
        public static TrackerPurchasePoints subEntryPoint { get; set; }
        public Action<bool>? purchaseResult;
    }

    public class MinigamesPopup : Component;

    public class FeatureMenu : Component;

    public class InGameMenuPopup : Component;
    public class SettingsMiniPopup : Component;
    public class HelpMenuPopup : Component;
    public class AdsControlPopup : Component;
    public class LanguageSelectPopup : Component;
    public class Invite : Component;
    public class AdvancedPlayerPopup : Component;

    public class HintPickerController
    {
        public static HintPickerController? Instance => null;
        public static bool IsPickingHint => false;
        public Sprite? TileSpotHighlightDisabled => null;
        public void HintCellPicked(AnswerRow line, Cell cell) { }
        public bool IsGroupActive => false;
        public void OnHintPickButtonClicked(bool free) { }
    }

    public class MegaHintController
    {
        public static MegaHintController? Instance => null;
        public void OnMegaHintPressed(bool freeHint) { }
    }

    public static class HintButtonDemoPopup
    {
        public static bool IsShowing => false;
    }

    public static class HintPickerDemoPopup
    {
        public static bool IsShowing => false;
    }

    public class ServerHandler
    {
        public static ServerHandler? Instance => null;
        public void RequestDataFlush(bool immediate, bool hardReset) { }
        public void AddAward(Award award) { }
    }

    public class HintButton : Component;

    public class NetworkConnectivityPinger : Singleton<NetworkConnectivityPinger>
    {
        public static bool Connected => false;
        public Action<bool>? OnPingDone;
        public void PingGoogle() { }
    }

    public class ContentBundle
    {
        public T? Load<T>(string assetName) where T : class => null;
    }

    public static class DLCManager
    {
        public static bool IsAssetAvailable(string bundleName, int version) => false;
        public static ContentBundle? GetBundle(string bundleName) => null;
    }

    public class HintFeatureManager
    {
        public static HintFeatureManager? Instance => null;
        public static bool PlayerEligibleFreeHint => false;
        public HintButton? hbutton => null;
        public void OnHintUsed(bool wasFree) { }
    }

    public class DifficultySettingManager
    {
        public static DifficultySettingManager? Instance => null;
        public bool IsPlayingChallengingLevels => false;
        public bool DifficultyChangedOnLevelComplete => false;
    }

    public class DifficultySettingPopup : Component;

    public class DifficultySettingManagerGameplay
    {
        public static DifficultySettingManagerGameplay? Instance => null;
        public bool ShouldShowGoldenApplesBonus => false;
        public int GoldenApplesAward => 0;
        public static int ApplesFromDifficulty => 0;
    }

    public class WordIQLevelCompleteDisplayAnim : Component
    {
        public void Setup() { }
        public void Play() { }
    }

    public class ChapterBookLevelCompleteDisplay : Component
    {
        public void Display(int currentPlayerLevel, float secondsBeforeDisplay) { }
    }

    public class CategoryPackCompleteDisplay : Component
    {
        public void Init(LevelCompletePopup popup) { }
        public void Show(bool isChapterComplete, bool isPackComplete) { }
    }

    public class WordIQManagerGameplay
    {
        public static WordIQManagerGameplay? Instance => null;
        public void AppendLevelCompleteData(Dictionary<string, object> properties) { }
    }

    public static class WordStreak
    {
        public static int CurrentStreak => 0;
        public static int ApplesFromStreak => 0;
        public static int ApplesFromStreakSub => 0;
        public static int LargestStreak => 0;
    }

    public class DefinitionManager
    {
        public static DefinitionManager? Instance => null;
        public static void EnsureExists() { }
        public void displayDefinition(string word, bool force) { }
    }

    /// <summary>Accepts the level's extra words. Where they go and what they earn is still to come.</summary>
    public class ExtraWord : SceneInstance<ExtraWord>
    {
        readonly HashSet<string> found = [];
        public bool ProcessWord(string word, List<AnswerRow> lines, bool isWord) => word.Length > 2 && isWord && found.Add(word);
        public void CheckRequiredExtraWord(string word) { }
        public void OnClaimed() { }
        public static int ApplesFromExtra => 0;
        public static bool HasViewedWordList => false;
    }

    public static class TimelineTracker
    {
        public static bool IsLoaded => false;
        public static void LevelStarted(string levelWord, string levelWords, GameController.GameModeForTracking mode, string language) { }
        public static void WordSpelled(string word) { }
        public static void ExtraWordSpelled(string word) { }
        public static void HintUsed() { }
        public static void LevelCompleted() { }
    }

    public static class GenericNotificationsManager
    {
        public static void SendLevelAnswerNotification(string? nextWord, bool force) { }
        public static void CancelLevelAnswerNotification() { }
        public static void SendEngagementNotifications(bool force) { }
    }

    public enum TrackerPurchasePoints
    {
        Game_Hint_OOC = 6,
        Game_Ads_Control_No_Ads = 18,
        StarterPackOOCFlow = 47,
        Post_Level_Rewarded_Offer = 49,
        GT_Golden_Gala_chapter_complete = 65,
    }

    public static class PurchaseProxy
    {
        public static TrackerPurchasePoints CurrentPurchasePoint { get; set; }
    }

    public class PurchaseModel
    {
        public decimal Credits, GoldenCurrency, Gems, PetsFood, PetsPotions;
        public string InternalId = "";
        public float SalePrice;
    }

    public static class StarterPackController
    {
        public static bool featureRelevant => false;
        public static TrackerPurchasePoints setAccessPoint { get; set; }
    }

    public class StarterPackPopup : Component;

    public class InGameStorePopup : Component
    {
        public void Init(bool outOfCredits, Action? onCloseAction) { }
    }

    public class MysteryGiftManager
    {
        public static MysteryGiftManager? Instance => null;
        public void OnGameSceneBegan() { }
        public void OnPlayerLevelUp() { }
    }

    public class VIPPartyEventInfo
    {
        public bool isVIP;
        public decimal reward;
    }

    /// <summary>Runs when a test sets it.</summary>
    public class VIPPartyEventHandler
    {
        public static VIPPartyEventHandler? Instance { get; set; }
        public VIPPartyEventInfo info = new();
        public bool IsEventExpired() => false;
        public VIPPartyEventInfo GetEventInfo() => info;
    }

    public class VipPartyEventInfoPopup : Component
    {
        public void Init(bool levelComplete, Action onCloseAction) { }
    }

    /// <summary>Runs when a test sets it.</summary>
    public class GoldenGalaHandler
    {
        public static GoldenGalaHandler? Instance { get; set; }
        public bool EventCompleted() => false;
        public bool IsSubscriptionActive { get; set; }
        public decimal ChapterCoinReward => 25;
    }

    public class GoldenGalaInfoPopup : Component;
    public class SubscriptionPopup : Component;

    /// <summary>Allows every offer when a test sets it.</summary>
    public class AdsUIController
    {
        public enum Context { OnLevelComplete = 2 }
        public static AdsUIController? Instance { get; set; }
        public void ShowInterstitial(Context context) { }
        public bool CanShowPostLevelOffer() => true;
        public bool CanShowPostLevelRewardedVideo(int playerLevel) => true;
        public bool CanShowPostLevelAdsControlOffer(int playerLevel) => true;
        public void SawPostLevelOffer() { }
        public bool ShowIncentivizedVideo(AdPlacementTag tag, bool adCapExempt) => false;
        public void TryShowPromptVideo(TrackerPurchasePoints point) { }
    }

    public enum AdPlacementTag { rewarded_level_complete = 12, rewarded_ads_control_level_complete = 24 }
    public enum CurrencyRewardType { Coins }

    public class FreeAdsControlPopup : Component;

    public class FreeHintPopup : Component
    {
        public void InitWithTag(AdPlacementTag tag, string eventName, CurrencyRewardType rewardType) { }
    }

    public static class CategoryPacksMenuUI
    {
        public static void ShowMainScreen() { }
    }

    public static partial class TheLibraryLogic
    {
        public static void InitializePlayerData() { }
        public static void GrantTargetBook() { }
        public static void TrackSessionEnd(ref Dictionary<string, object> properties) { }
    }

    public class CategoryPackWordBank
    {
        public int Size => 0;
    }

    public partial class CategoryPacksManager
    {
        public static CategoryPacksManager? Instance => null;
        public int PackNewlyPurchased => 0;
        public CategoryPackInfo? CurrentCategoryPackInfo => null;
        public int GetPackProgress(int packId) => 0;
        public string? GetWordFromPack(int packId) => null;
        public CategoryPackWordBank GetWordBank(int packId) => new();
        public bool IsPackCompleted(int packId) => false;
        public void HACKSetPackLastLevelOfChapterProgress() { }
        public bool IsCurrentLevelLastWithinChapter => false;
        public bool IsChapterCompleted => false;
        public bool IsPackNewlyCompleted => false;
        public void OnLevelComplete() { }
        public string LevelProgressPrefKey => "";
        public string LevelExtraRequiredWordsProgressPrefKey => "";
    }

    public class MinigamesConfig
    {
        public List<string> minigames = [];
    }

    public partial class AppConfigs
    {
        public MinigamesConfig minigamesConfig = new();
    }

    public class UpdatePromptPopup : Component
    {
        public void Setup(string url, bool mustUpdate) { }
    }

    public static class HelpshiftPlugin
    {
        public static void ShowSupport(string prefillText) { }
    }

    public static class InviteManager
    {
        public static void SafeSaveAndSend(string installCodeParam) { }
    }

    public class ChallengeFriendController
    {
        public static ChallengeFriendController? Instance => null;
        public void HandleLinkerAppDeeplink(string payload) { }
    }

    public static class RaidAttackManager
    {
        public static void HandleDeeplinkShowNews() { }
    }

    public class Award;

    public class AwardController
    {
        public static AwardController? Instance => null;
        public static Award GenerateAwardFromPair(ConsumableAmountPair cap) => new();
        public bool FetchAwards() => true;
    }

    public class Guild
    {
        public int ServerId;
    }

    public class LeaguesBenefitsWindow : Component;

    public class LeaguesDataController
    {
        public Guild? MyGuild => null;
        public void UpdateMyProfileInfo(bool force) { }
    }

    public static class LeaguesManager
    {
        public static LeaguesDataController? DAO => null;
        public static void ShowGoldenCurrency(int stars) { }
    }

    public class AdsManager
    {
        public static AdsManager? Instance => null;
        public static int noAdsStartLevel { get; set; }
        public bool rewardVideoCapReached => false;
        public static DateTime AdsCooldownEnd => DateTime.MinValue;
        public static int getNonClickerThreshold => int.MaxValue;
        public static void AddNoAdsCooldown(double seconds) { }
        public static void AddAdsWatchedFromVersionUpdate() { }
        public static void AddPurchaseCooldownFromVersionUpdate() { }
    }

    public static class LocalNotificationsPlugin
    {
        public static bool IsInitialized => false;
        public static bool IsNotificationEnabled => false;
    }

    public static class LimitedTimeBundlesManager
    {
        public static void DigestBundleKnobs(IDictionary knobs) { }
    }

    public static class MoreGamesManager
    {
        public static void DigestMoreGamesKnobs(IDictionary knobs) { }
    }

    public static class PackagesManager
    {
        public static IDictionary? GetPackageById(string id) => null;
        public static decimal GetTotalAmountByPackage(IDictionary package, string packageType) => 0;
        public static IReadOnlyList<object> GetPackages(string packageType) => [];
        public static float GetPriceByIndex(string packageType, int index) => 1;
        public static decimal GetCreditsAmountByIndex(string packageType, int index) => 0;
    }
}
