using Game;

namespace varnholt.plugins;

/// <summary>Tells the device's search that the game is played, so that it is found there.</summary>
public static class AppIndexingPlugin
{
    const string Plugin = nameof(AppIndexingPlugin);

    public static void LogStartSession()
    {
        var app = App.Configuration.appConfig;
        NativePlugins.Tell(Plugin, "IndexAndLogAction", "Play " + app.gameName, $"https://{app.deeplinkScheme}.{app.domainName}", App.Configuration.gameConfig.appIndexDescription);
    }
}
