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
        public Dictionary<string, object>? GetGoldenCurrencyTrackingFromStreaks(GameLevel level) => null;
        public static Pets.Pet? GetPetWithPassiveAbility(PetsPassiveAbility ability) => null;
        public static decimal GetLevelCurveModifier(PetsPassiveAbility ability) => 0;
        public static bool IsFeatureUnlocked() => false;
        public static void Tracking_LifetimeFoodIncreased(int amount) { }
        public static void Tracking_LifetimePotionsIncreased(int amount) { }
    }

    public class MinigameAudioController
    {
        public static MinigameAudioController? Instance => null;
        public void PlayCoinCollect() { }
    }

    public static partial class TheLibraryLogic
    {
        public static void InitializePlayerData() { }
        public static void GrantTargetBook() { }
        public static void TrackSessionEnd(ref Dictionary<string, object> properties) { }
    }

    public static class FacebookPlugin
    {
        public enum FBTasks { TASK_NONE, TASK_LOGIN }
        public static bool IsLoggedIn { get; internal set; }
        internal static bool CanLogIn;
        public static bool TaskAvailable(FBTasks task) => CanLogIn && !IsLoggedIn;
        public static void PerformTask(FBTasks task) { }
    }

    public static class Screenshotter
    {
        public static void ShareDefault() { }
    }

    public class MinigamesConfig
    {
        public List<string> minigames = [];
    }

    public partial class AppConfigs
    {
        public MinigamesConfig minigamesConfig = new();
    }
}
