namespace Game;

public sealed record AllowedDevice(string id, string description);

/// <summary>The maker's own test devices: on them the clock can be moved, errors are reported and the debug panel opens.</summary>
public sealed class CompanyDevices
{
    static CompanyDevices? _instance;

    public List<AllowedDevice> deviceIds = [], allowedAddresses = [], allowedIDFAs = [];
    public List<string> allowedEmails = [], lowEndDevices = [];

    public static bool TrackingAllowed { get; private set; }

    /// <summary>Without the resource no device is a test device.</summary>
    public static CompanyDevices Instance => _instance ??= BuiltInData.Read<CompanyDevices>("data/Company_Devices") ?? new();

    public static string AllowedId => CompanyDevice() ? $"AllowedId: mac {DeviceIdPlugin.GetMacAddress().ToUpperInvariant()}" : "AllowedId: None";

    /// <summary>Worked out once; the answer holds for the whole run.</summary>
    public static bool CompanyDevice()
    {
        if (!CompanyDevicesHelper.cached)
        {
            CompanyDevicesHelper.cachedValue = Instance.Allows(DeviceIdPlugin.GetDeviceId(), DeviceIdPlugin.GetMacAddress());
            CompanyDevicesHelper.cached = true;
        }
        return CompanyDevicesHelper.cachedValue;
    }

    /// <summary>For this run, as whoever starts the program has asked. Nothing that comes from outside may call it.</summary>
    public static void MakeTestDevice() => (CompanyDevicesHelper.cached, CompanyDevicesHelper.cachedValue) = (true, true);

    public static bool isLowEndDevice() => Instance.lowEndDevices.Contains(DeviceProperties.DeviceModel);
    public static bool isRunningOutOfMemory() => false;
    public static void SwitchDevice() => TrackingAllowed = !TrackingAllowed;

    internal bool Allows(string deviceId, string macAddress) =>
        deviceIds.Exists(device => device.id == deviceId) || allowedAddresses.Exists(device => device.id == macAddress.ToUpperInvariant());
}
