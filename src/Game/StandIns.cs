// The least of what isn't there yet, each answering "absent". A class that arrives takes its stand-in's place: delete it here.

using System.Collections;

namespace TDLPets
{
    public enum TDLPetName { GOLDIE, PERSIA, COCO, HUSKY, HAMMER, SIMON }

    public class TDLPetInfo
    {
        public TDLPetName Name;
    }

    public class TDLPet
    {
        public TDLPetInfo Info = new();
    }
}

namespace Game
{
    public static class TDLPetsManager
    {
        public static bool IsFeatureUnlocked() => false;
        public static void Tracking_LifetimeFoodIncreased(int amount) { }
        public static void Tracking_LifetimePotionsIncreased(int amount) { }
    }

    public class Alphabet2Manager
    {
        public static bool IsAvailable => false;
        public static Alphabet2Manager? Instance => null;
        public string GetCurrentRarity => "";
        public string GetCurrentCollectionLetter => "";
    }

    public class WGDailyChallengeManager
    {
        public static bool IsPlaying => false;
        public static WGDailyChallengeManager? Instance => null;
        public static void StopPlaying() { }
        public string GetLevelForTracking() => "";
        public string GetStageForTracking() => "";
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

    public class MinigamesPopup : Component;

    public class WGFeatureMenu : Component;

    public class InGameMenuPopup : Component;

    public class FTUXDemoWindow : Component;

    public class HintPickerController
    {
        public static HintPickerController? Instance => null;
        public bool IsGroupActive => false;
        public void OnHintPickButtonClicked(bool free) { }
    }

    public class WGMegaHintController
    {
        public static WGMegaHintController? Instance => null;
        public void OnMegaHintPressed(bool freeHint) { }
    }

    public static class WGHintButtonDemoPopup
    {
        public static bool IsShowing => false;
    }

    public static class WGHintPickerDemoPopup
    {
        public static bool IsShowing => false;
    }

    public class ServerHandler
    {
        public static ServerHandler? Instance => null;
        public void RequestDataFlush(bool immediate, bool hardReset) { }
    }

    public class Cell : Component;

    public class LetterTile : Component;

    public class WordRegion : Component
    {
        public static WordRegion? instance => null;
        public void HintClick(bool isFreeOne) { }
        public void OnHintDemoDisable() { }
        public string Debug_GetExtraRequiredWordsInfo() => "";
    }

    public class MainController : Component
    {
        public static MainController? instance => null;
        public int HintsUsed => 0;
    }

    public static partial class Prefs
    {
        public static int currentChapter => 0;
        public static int currentLevel => 0;
    }

    public class GameLevel
    {
        public string word = "";
    }

    public static class PlayingLevel
    {
        public static GameLevel? GetCategoryLevel(int categoryPackId) => null;
        public static GameLevel? GetLevelForPlayerLevel(int levelIndex, bool checkLevelSkip) => null;
    }

    public class TDLChapterManager
    {
        public static TDLChapterManager Instance { get; } = new();
        public GameLevel? GetGameLevel(int playerLevel) => null;
    }

    public class TKDataParser : MonoSingletonSelfGenerating<TKDataParser>
    {
        public static bool HasInitialized => false;
        public static Action? OnTKDataParseInit { get; set; }
        public void CallEmptyMethod() { }
        public void SaveLevelsFromChaptersDict(IReadOnlyList<object?> chapters, string language) { }
        public void SaveWorldData(IReadOnlyList<object?> response) { }
    }

    public static partial class ChapterBookLogic
    {
        public static int GetCurrentCumulativeChapter(int level) => 1;
        public static int GetLevelWithinChapter(int level) => 4;
        public static int GetLevelsPerChapter(int level) => 5;
    }

    public static partial class TheLibraryLogic
    {
        public static void InitializePlayerData() { }
        public static void TrackSessionEnd(ref Dictionary<string, object> properties) { }
    }

    public partial class CategoryPacksManager
    {
        public static CategoryPacksManager? Instance => null;
        public int PackNewlyPurchased => 0;
    }

    public class MinigamesConfig
    {
        public List<string> minigames = [];
    }

    public partial class AppConfigs
    {
        public MinigamesConfig minigamesConfig = new();
    }

    public class DeeplinkComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
    {
        public override bool RunInMainThread => true;
        public void Flush() { }
    }

    /// <summary>Lets the app leave its first scene.</summary>
    public class DeeplinkDelegate : Component
    {
        protected override void OnStarted()
        {
            NotificationCenter.DefaultCenter.PostNotification(this, "UnlockSceneLoading");
            After(0.1f, () => Bootstrapper.Instance?.HandleNoDeeplinkMinigame());
        }
    }

    public class UserConsentComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName);

    public static class LeaguesManager
    {
        public static void ShowGoldenCurrency(int stars) { }
    }

    public static class AdsManager
    {
        public static DateTime AdsCooldownEnd => DateTime.MinValue;
        public static int getNonClickerThreshold => int.MaxValue;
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

    public static class WGMoreGamesManager
    {
        public static void DigestMoreGamesKnobs(IDictionary knobs) { }
    }

    public static class PackagesManager
    {
        public static IReadOnlyList<object> GetPackages(string packageType) => [];
        public static float GetPriceByIndex(string packageType, int index) => 1;
        public static decimal GetCreditsAmountByIndex(string packageType, int index) => 0;
    }
}
