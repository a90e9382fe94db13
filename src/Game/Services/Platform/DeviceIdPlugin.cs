using System.Net.NetworkInformation;

namespace Game;

/// <summary>Who this device is to the server, to analytics and to the list of test devices.</summary>
public static class DeviceIdPlugin
{
    public const string UNIDENTIFIABLE_ANDROID_DEVICE = "unidentifiableAndroid";
    const string GeneratedId = "player_cached_uia";
    const int IdLength = 12;

    static readonly Random random = new();
    static string? macAddress;

    /// <summary>Made once and kept with the player's data, since this kind of device has no id of its own.</summary>
    public static string GetDeviceId()
    {
        if (!Preferences.Has(GeneratedId))
        {
            Preferences.SetText(GeneratedId, string.Concat(random.GetItems("ABCDEFGHIJKLMNOPQRSTUVWXYZ".AsSpan(), IdLength)));
            PrefsSerializationManager.SavePlayerPrefs();
        }
        return "uia-" + Preferences.GetText(GeneratedId);
    }

    public static string GetGoogleAdId() => "NA";
    public static string GetIdfa() => "";
    public static bool IsEmulator() => false;
    public static string GetClientVersion() => typeof(DeviceIdPlugin).Assembly.GetName().Version!.ToString(2);

    public static string GetMacAddress() => macAddress ??= ReadMacAddress();

    public static string GetCountry() => GetCountryFromLocale();

    /// <summary>Empty when the device names a language only.</summary>
    public static string GetCountryFromLocale() => DeviceProperties.LocaleFromDevice.Split('-') is [_, var country, ..] ? country : "";

    /// <summary>Whole hours from UTC.</summary>
    public static int GetTimeZone() => (int)Math.Round((DateTimeCheat.Now - DateTimeCheat.UtcNow).TotalHours, MidpointRounding.ToEven);

    static string ReadMacAddress()
    {
        var address = NetworkInterface.GetAllNetworkInterfaces()
            .Where(network => network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
            .Select(network => network.GetPhysicalAddress().GetAddressBytes())
            .FirstOrDefault(bytes => bytes.Length > 0);
        return address == null ? "" : BitConverter.ToString(address).Replace('-', ':');
    }
}
