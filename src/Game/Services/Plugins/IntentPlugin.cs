using Game;

namespace varnholt.plugins;

/// <summary>Other apps on the device that take a text or a picture.</summary>
public static class IntentPlugin
{
    public enum Network { TWITTER = 0, GOOGLE_PLUS = 1, CALENDAR = 2 }

    public enum Goal { POST_A_TWEET = 0 }

    const string Plugin = nameof(IntentPlugin);
    static readonly List<Goal> availableTask = [Goal.POST_A_TWEET];

    public static bool isTaskAvailable(Goal goal) => availableTask.Contains(goal);
    public static bool isAppInstalledInDevice(Network network) => network == Network.TWITTER && NativePlugins.Ask(Plugin, "isTwitterInstalled", false);

    /// <param name="intentParams">Not passed on.</param>
    public static void showIntent(Network network, string text, string filePath, IReadOnlyDictionary<string, string>? intentParams = null) =>
        NativePlugins.Tell(Plugin, "showIntent", network.ToString(), text, filePath);

    /// <summary>Makes a saved picture show in the gallery.</summary>
    public static void mediaScanIntent(string filePath) => NativePlugins.Tell(Plugin, "mediaScanIntent", filePath);
}
