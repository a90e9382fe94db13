/*
 * Keeps action times, yes-or-no facts, version texts and counters in SecretPreferences under fixed
 * text keys, some of them completed by an action, page or scene name. Cooldowns store the moment
 * of an action in seconds since 1970 and compare it with DateTimeCheat's clock. Setter and getter
 * of a fact must use the same key, and changing a key loses sight of what players have already
 * stored.
 */
namespace Game;

/// <summary>Cooldowns and small facts that the app remembers, enciphered.</summary>
public static partial class Tools
{
    public static double GetCurrentTime() => SinceUnixZero.TotalSeconds;
    public static double GetCurrentTimeInDays() => SinceUnixZero.TotalDays;
    public static double GetCurrentTimeInMills() => SinceUnixZero.TotalMilliseconds;

    /// <summary>
    /// The one clock behind the three units above and the cooldowns, so a shift in
    /// DateTimeCheat.Now moves them all together.
    /// </summary>
    static TimeSpan SinceUnixZero => DateTimeCheat.Now - DateTime.UnixEpoch;

    /// <summary>Whether so many seconds have passed since the action. Asked for the first time, it may start the cooldown instead.</summary>
    public static bool IsActionAvailable(string action, int time, bool availableFirstTime = true)
    {
        // The fraction is cut off before comparing: with a time of 60, 59.9 seconds count as 59
        // and the action still waits.
        if (SecretPreferences.HasKey(action + "_time"))
            return (int)GetActionDeltaTime(action) >= time;
        // Stamping now makes the next call find the key and measure from here. When the first use
        // is allowed nothing is stored, so the action stays available until the caller calls
        // SetActionTime.
        if (!availableFirstTime)
            SetActionTime(action);
        return availableFirstTime;
    }

    /// <summary>
    /// A stored time of 0 counts as no time at all and gives 0 seconds, not the whole span since
    /// 1970. The result is negative if the clock has gone back behind the stored time.
    /// </summary>
    public static double GetActionDeltaTime(string action) =>
        GetActionTime(action) is var time and not 0 ? GetCurrentTime() - time : 0;

    public static double GetActionTime(string action) => SecretPreferences.GetDouble(action + "_time");
    public static void SetActionTime(string action) => SetActionTime(action, GetCurrentTime());
    public static void SetActionTime(string action, double time) => SecretPreferences.SetDouble(action + "_time", time);

    public static void SetLoggedInFb() => SecretPreferences.SetBool("logged_in_fb", true);
    public static bool IsLoggedInFb() => SecretPreferences.GetBool("logged_in_fb", false);
    public static void SetBuyItem() => SecretPreferences.SetBool("buy_item", true);
    public static bool IsBuyItem() => SecretPreferences.GetBool("buy_item", false);
    /// <summary>
    /// Takes a value, so unlike the neighbouring facts, which can only be set to true here, this
    /// one can be withdrawn.
    /// </summary>
    public static void SetRemoveAds(bool value) => SecretPreferences.SetBool("remove_ads", value);
    public static bool IsAdsRemoved() => SecretPreferences.GetBool("remove_ads", false);
    public static void SetRateGame() => SecretPreferences.SetBool("rate_game", true);
    public static bool IsGameRated() => SecretPreferences.GetBool("rate_game", false);
    public static void SetLikeFbPage(string id) => SecretPreferences.SetBool("like_page_" + id, true);
    public static bool IsLikedFbPage(string id) => SecretPreferences.GetBool("like_page_" + id, false);
    public static void SetInitGame() => SecretPreferences.SetBool("init_game", true);
    public static bool IsGameInitialized() => SecretPreferences.GetBool("init_game", false);

    public static void SetAndroidVersion(string version) => SecretPreferences.SetString("android_version", version);
    public static string GetAndroidVersion() => SecretPreferences.GetString("android_version", "1.0");
    public static void SetIOSVersion(string version) => SecretPreferences.SetString("ios_version", version);
    public static string GetIOSVersion() => SecretPreferences.GetString("ios_version", "1.0");
    public static void SetWindowsPhoneVersion(string version) => SecretPreferences.SetString("wp_version", version);
    public static string GetWindowsPhoneVersion() => SecretPreferences.GetString("wp_version", "1.0");

    public static void SetVersionCode(int versionCode) => SecretPreferences.SetInt("game_version_code", versionCode);
    public static int GetVersionCode() => SecretPreferences.GetInt("game_version_code");
    public static void SetNumofEnterScene(string sceneName, int value) => SecretPreferences.SetInt("numof_enter_scene_" + sceneName, value);
    /// <summary>
    /// Reads, adds one and writes back, with a separate count for each scene name.
    /// </summary>
    public static void IncreaseNumofEnterScene(string sceneName) => SetNumofEnterScene(sceneName, GetNumofEnterScene(sceneName) + 1);
    public static int GetNumofEnterScene(string sceneName) => SecretPreferences.GetInt("numof_enter_scene_" + sceneName);
    public static void SetAutoSigninGPS(int value) => SecretPreferences.SetInt("auto_sign_in_gps", value);
    public static int GetAutoSigninGPS() => SecretPreferences.GetInt("auto_sign_in_gps");
}
