/*
 * Answers who and where this device is, mostly by asking the native plugin by method name and
 * handing over a fallback value. Ids are fixed texts on iOS and other platforms; on Android they
 * come from the device or from a generated id kept in Preferences. Country and emulator answers
 * are held in static fields until Forget clears them.
 */
namespace Game;

/// <summary>Who this device is to the server, to analytics and to the list of test devices.</summary>
public static class DeviceIdPlugin
{
    public const string UNIDENTIFIABLE_ANDROID_DEVICE = "unidentifiableAndroid", UNIDENTIFIABLE_IOS_MAC = "020000000000";
    public const string DEFAULT_DEVICE_ID = "dummyId", DEFAULT_IOS_DEVICE_ID = "dummyIosId";

    /// <summary>Many devices of one make share this id.</summary>
    const string SharedId = "9774d56d682e549c";
    const string Plugin = nameof(DeviceIdPlugin), GeneratedId = "player_cached_uia";
    const int GeneratedLength = 12;

    /// <summary>
    /// Null means not asked yet. An empty country or a false is a kept answer too, since ??= asks
    /// again only on null.
    /// </summary>
    static string? cachedCountry, cachedCountryFromLocale;
    static bool? isEmulator;

    static bool IsAndroid => NativePlugins.Platform == DevicePlatform.Android;

    /// <summary>
    /// On Android an answer "ab12" gives "an-ab12". An empty one or SharedId can't tell devices
    /// apart, so the result is "uia-" and twelve stored capital letters.
    /// </summary>
    public static string GetDeviceId() => NativePlugins.Platform switch
    {
        DevicePlatform.Ios => DEFAULT_IOS_DEVICE_ID,
        DevicePlatform.Other => DEFAULT_DEVICE_ID,
        _ => NativePlugins.Ask(Plugin, "getDeviceId", "") is var id and not ("" or SharedId) ? "an-" + id : "uia-" + GenerateIDForUnidentifiableAndroid(GeneratedLength),
    };

    /// <summary>Made once and kept with the player's data.</summary>
    public static string GenerateIDForUnidentifiableAndroid(int size)
    {
        // The size counts only when the id is made; later calls return the stored text whatever
        // size they pass.
        if (!Preferences.Has(GeneratedId))
        {
            // GetString throws on a negative length, hence the lower bound of 0.
            Preferences.SetText(GeneratedId, Random.Shared.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ", Math.Max(0, size)));
            // Written out at once, because a lost id would make this device a new one to the
            // server.
            PreferenceSaver.SavePlayerPrefs();
        }
        return Preferences.GetText(GeneratedId);
    }

    public static string GetGoogleAdId()
    {
        // An exception comes back as a sentence in place of the id, so callers get text either
        // way.
        try
        {
            return NativePlugins.Ask("AdIdPlugin", "getGoogleAdId", "NA");
        }
        catch (Exception)
        {
            return "Error: Could not find AdIdPlugin Android Java Class";
        }
    }

    public static string GetIdfa() => NativePlugins.Platform == DevicePlatform.Ios ? DEFAULT_IOS_DEVICE_ID : "";
    public static string GetBusinessToken() => "";
    public static string GetClientVersion() => IsAndroid ? NativePlugins.Ask(Plugin, "getVersionCode", "1.0") : "0.0";
    public static string GetAndroidVersion() => NativePlugins.Ask(Plugin, "getAndroidVersion", "1");
    public static string GetMacAddress() => NativePlugins.Ask(Plugin, "getMacAddress", "");
    public static string GetCountry() => cachedCountry ??= NativePlugins.Ask(Plugin, "getCountry", "");

    /// <summary>Empty when the device names a language only.</summary>
    public static string GetCountryFromLocale() => cachedCountryFromLocale ??= NativePlugins.Ask(Plugin, "getCountryFromLocale", "");

    public static bool IsEmulator() => isEmulator ??= NativePlugins.Ask(Plugin, "isEmulator", false);

    /// <summary>Whole hours from UTC.</summary>
    public static int GetTimeZone() => (int)Math.Round(DateTimeCheat.LocalOffset.TotalHours, MidpointRounding.ToEven);

    /// <summary>Forgets what was asked once for the whole run.</summary>
    internal static void Forget() => (cachedCountry, cachedCountryFromLocale, isEmulator) = (null, null, null);
}
