namespace Game;

public enum DevicePlatform { Android, Ios, Other }

/// <summary>
/// Where the app meets the device: each feature by the name of its class below com.varnholt.plugins. A feature that isn't here is no error,
/// its callers have an answer of their own. What takes time is answered through <see cref="NativeMessages"/>.
/// </summary>
public static class NativePlugins
{
    static Dictionary<string, INativePlugin> present = OnThisComputer();

    /// <summary>Only Android has plug-ins, so this computer passes for one.</summary>
    public static DevicePlatform Platform { get; set; }

    /// <summary>Adds a feature or takes another's place.</summary>
    public static void Add(string name, INativePlugin plugin) => present[name] = plugin;

    public static bool Has(string name) => Find(name) != null;

    public static void Remove(string name) => present.Remove(name);

    /// <summary>Calls a method that answers.</summary>
    /// <param name="otherwise">The answer where the feature is missing, or has none.</param>
    public static T Ask<T>(string name, string method, T otherwise, params object?[] arguments) => Find(name)?.Call(method, arguments) is T answer ? answer : otherwise;

    public static void Tell(string name, string method, params object?[] arguments) => Find(name)?.Call(method, arguments);

    static INativePlugin? Find(string name) => Platform == DevicePlatform.Android ? present.GetValueOrDefault(name) : null;

    static Dictionary<string, INativePlugin> OnThisComputer() => new()
    {
        ["DeviceIdPlugin"] = new ThisComputer(),
        ["DeviceProperties"] = new ThisComputer(),
        ["DeeplinkPlugin"] = OpenedLinks.Instance,
        ["SharePlugin"] = new Sharing(),
        ["InstalledAppsPlugin"] = new InstalledGames(),
        ["HelpshiftPlugin"] = new SupportDesk(),
        ["InAppReviewPlugin"] = new StoreReview(),
        ["LocalNotificationsPlugin"] = new Reminders(),
        ["billing.BillingPlugin"] = new TestStore(),
        ["FacebookPlugin"] = new TestAccount(),
    };

    internal static void Forget()
    {
        OpenedLinks.Forget();
        (present, Platform) = (OnThisComputer(), DevicePlatform.Android);
    }
}
