namespace Game;

/// <summary>The versions of the outside services' libraries, for the debug panel.</summary>
public sealed class PluginsConfig
{
    const string Unset = "1.0.0";

    static PluginsConfig? _instance;

    public string Facebook = Unset, Helpshift = Unset, Bugsnag = Unset, SOOMLA = Unset, Heyzap = Unset, Admob = Unset, Applovin = Unset;
    public string Chartboost = Unset, HalcorAds = Unset, AdColony = Unset, FacebookNetworkAds = Unset;

    public static PluginsConfig? Instance => _instance ??= BuiltInData.Read<PluginsConfig>("prefabs/PluginsConfig");
}
