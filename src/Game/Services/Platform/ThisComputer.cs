using System.Net.NetworkInformation;

namespace Game;

/// <summary>This computer in a phone's place: what it tells about itself.</summary>
public sealed class ThisComputer : INativePlugin
{
    /// <summary>Found on another thread: the network's drivers take their time.</summary>
    static readonly Task<string> macAddress = Task.Run(ReadMacAddress);

    /// <summary>Language and region, such as "es-MX"; the program sets it where the system doesn't tell by the environment.</summary>
    public static string Locale { get; set; } = FromEnvironment();

    public object? Call(string method, params object?[] arguments) => method switch
    {
        // The app makes an id of its own where the device has none.
        "getDeviceId" => "",
        "getVersionCode" => typeof(ThisComputer).Assembly.GetName().Version!.ToString(2),
        "getAndroidVersion" => Environment.OSVersion.Version.Major.ToString(),
        "getMacAddress" => macAddress.Result,
        "getLocaleFromDevice" => Locale,
        "getCountry" or "getCountryFromLocale" => Locale.Split('-') is [_, .., { Length: 2 } country] ? country : "",
        "getMaxMemory" => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes.ToString(),
        "getFreeMemory" => (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes - Environment.WorkingSet).ToString(),
        "isEmulator" or "isDeviceRooted" => false,
        _ => throw new MissingMethodException(nameof(ThisComputer), method),
    };

    static string FromEnvironment()
    {
        var named = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value));
        var locale = named?.Split('.', '@')[0].Replace('_', '-') ?? "";
        return locale is "" or "C" or "POSIX" ? "en-US" : locale;
    }

    static string ReadMacAddress()
    {
        var address = NetworkInterface.GetAllNetworkInterfaces()
            .Where(network => network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
            .Select(network => network.GetPhysicalAddress().GetAddressBytes())
            .FirstOrDefault(bytes => bytes.Length > 0);
        return address == null ? "" : BitConverter.ToString(address).Replace('-', ':');
    }
}
