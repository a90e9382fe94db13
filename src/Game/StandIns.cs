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
    public partial class App
    {
        static GameEcon? myGameEcon;
        static Player? player;
        static StorageManager? storageManager;

        public static GameBehavior getBehavior { get; } = new();
        public static GameEcon getGameEcon => myGameEcon ??= new();
        public static Player Player => player ?? LoadPlayer();
        public static TrackerManager Tracker => TrackerManager.Instance;
        public static ThemesHandler? ThemesHandler => Configuration.gameConfig.themesEnabled ? Scenes.Find<ThemesHandler>() : null;
        public static bool HasAppStarted => player != null;

        public static StorageManager Storage
        {
            get
            {
                if (storageManager == null)
                {
                    storageManager = new($"{Configuration.appConfig.ResourcesDataPath}/{Configuration.appConfig.gamePathName}");
                    storageManager.initialize(new() { ["knobs"] = typeof(KnobsModel) });
                }
                return storageManager;
            }
        }

        public static void StartSceneLoadingTimer() { }

        /// <summary>Starts over, as a new process would.</summary>
        internal static void Forget() => (config, myGameEcon, player, storageManager) = (null, null, null, null);

        static Player LoadPlayer()
        {
            // Loading reads App.Player again.
            player = new WordPlayer();
            player.Initialize();
            return player;
        }
    }

    public class GameBehavior
    {
        public GameplayBehavior gameplayBehavior { get; } = new();
        public MetaGameBehavior metaGameBehavior { get; } = new();
    }

    public class GameplayBehavior
    {
        public virtual string GetDifficultyForTracking() => "";
        public virtual string GetProgressForTracking() => "";
        public virtual string GetProgressTypeForTracking() => "";
    }

    public class MetaGameBehavior
    {
        public virtual bool supportsAlphabet => false;
        public virtual bool DailyChallengeSupported() => false;
        public virtual string GetTitleFormat() => "{0}";
        public virtual string GetLevelForTracking() => "";
        public virtual string GetLevelNameForTracking() => "";
        public virtual decimal PlayerInitialCoins => App.getGameEcon.InitialPlayerCoins;
        public virtual int PlayerInitialGems => App.getGameEcon.InitialPlayerGems;
        public string GetCurrentLanguage() => Localization.instance?.currentLanguage ?? "en";

        public virtual void TrackCreditsSpent(decimal amount, string source, decimal previousBalance, IReadOnlyDictionary<string, object>? extraParams = null) =>
            App.Tracker.track("Coins Spent", new() { ["Source"] = source, ["Coins Spent"] = amount });

        public virtual void TrackGemsSpent(int amount, string source, int previousBalance) =>
            App.Tracker.track("Gems Spent", new() { ["Source"] = source, ["Gems Spent"] = amount });
    }

    public class ScreenFaderV2 : MonoSingleton<ScreenFaderV2>
    {
        public bool isFading, isLoadingScene;
        public void GotoScene(string sceneName) => Scenes.Load(sceneName);
    }

    public class UITheme
    {
        public Themes themeType;
    }

    public class ThemesHandler : Component
    {
        public UITheme CurrentTheme { get; set; } = new();
        public static string SceneName(string baseName) => baseName;
    }

    public static class TDLPetsManager
    {
        public static bool IsFeatureUnlocked() => false;
        public static void Tracking_LifetimeFoodIncreased(int amount) { }
        public static void Tracking_LifetimePotionsIncreased(int amount) { }
    }

    public class Alphabet2Manager
    {
        public static Alphabet2Manager? Instance => null;
        public string GetCurrentRarity => "";
    }

    public static class WGDailyChallengeManager
    {
        public static bool IsPlaying => false;
    }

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
