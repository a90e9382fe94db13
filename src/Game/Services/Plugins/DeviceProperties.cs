using System.Runtime.InteropServices;

namespace Game;

/// <summary>What this device tells about itself.</summary>
public static class DeviceProperties
{
    public const string Platform = "android", LoadingTime = "0";

    const string Plugin = nameof(DeviceProperties);

    static string System => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    public static string DeviceModel => "PC " + RuntimeInformation.OSArchitecture;

    /// <summary>The system, the letters OS and the release, on which the server relies.</summary>
    public static string OSVersion => $"{System} OS {Environment.OSVersion.Version}";

    public static string SimpleDeviceModel => DeviceModel.Split(' ')[^1];
    public static string SimpleOSVersion => OSVersion.Split(' ')[2];
    public static string MacAddress => DeviceIdPlugin.GetMacAddress();
    public static string Idfa => DeviceIdPlugin.GetIdfa();
    public static string LanguageCode => Preferences.GetText("Language");
    public static string LocaleFromDevice => NativePlugins.Ask(Plugin, "getLocaleFromDevice", "en-US");
    public static string FreeMemory => NativePlugins.Ask(Plugin, "getFreeMemory", "");
    public static string MaxMemory => NativePlugins.Ask(Plugin, "getMaxMemory", "");
    public static bool isJailbroken => NativePlugins.Ask(Plugin, "isDeviceRooted", false);

    /// <summary>The device's address for push messages; empty without one.</summary>
    public static string notificationToken => NativePlugins.Ask("gcm.RemoteNotificationPlugin", "getRegistrationToken", "");

    /// <summary>The clock was set back behind the last daily coins.</summary>
    public static bool timeTraveler => !CompanyDevices.CompanyDevice() && App.Player.last_daily_coins > DateTimeCheat.UtcNow;
}
