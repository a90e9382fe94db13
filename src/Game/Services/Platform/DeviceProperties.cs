using System.Runtime.InteropServices;

namespace Game;

/// <summary>What this device tells about itself.</summary>
public static class DeviceProperties
{
    public const string Platform = "android";

    public static string DeviceModel => RuntimeInformation.OSArchitecture.ToString();
    public static string OSVersion => RuntimeInformation.OSDescription;
    public static string MacAddress => DeviceIdPlugin.GetMacAddress();
    public static string Idfa => DeviceIdPlugin.GetIdfa();
    public static string LanguageCode => Preferences.GetText("Language");

    /// <summary>Language and region, such as "es-MX"; the program sets it where the environment doesn't say.</summary>
    public static string LocaleFromDevice { get; set; } = ReadLocale();

    /// <summary>The clock was set back behind the last daily coins.</summary>
    public static bool timeTraveler => !CompanyDevices.CompanyDevice() && App.Player.last_daily_credits > DateTimeCheat.UtcNow;

    /// <summary>The device's address for push messages; empty without one.</summary>
    public static string notificationToken => "";

    static string ReadLocale()
    {
        var named = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value));
        var locale = named?.Split('.', '@')[0].Replace('_', '-') ?? "";
        return locale is "" or "C" or "POSIX" ? "en-US" : locale;
    }
}
