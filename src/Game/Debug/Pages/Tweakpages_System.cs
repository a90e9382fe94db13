/*
 * Shows facts about the build, read from the app's configuration, the assembly and the plugin
 * settings. The entries are for reading only, and the load times open as a text.
 */
using System.Reflection;

namespace Game;

/// <summary>Which build runs here, with what.</summary>
public sealed class Tweakpages_System : BrightmoorTweakpagesParent<Tweakpages_System>
{
    static ApplicationConfig Config => App.Configuration.appConfig;

    [Option("Game", Group = "App Config")]
    public string GameName => Config.gameName;

    public string Built => Config.BuildTime;
    [Option("ENV")] public string Environment => Config.Environment;
    public string Branch => Config.GitBranch;
    public string Client => DeviceIdPlugin.GetClientVersion();
    /// <summary>
    /// Takes what follows the last plus sign: "1.2.0+abc" gives "abc". Without a plus it is the
    /// whole version, and without the attribute it is empty.
    /// </summary>
    public string Commit => typeof(App).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[^1] ?? "";

    public void LoadTimes() => ShowText("Load Times", LoadTimer.GetLoadTimeInfo);

    /// <summary>Of the outside services' libraries.</summary>
    protected override IEnumerable<DebugOption> MoreOptions =>
        PluginsConfig.Instance is { } plugins
            ? typeof(PluginsConfig).GetFields(BindingFlags.Instance | BindingFlags.Public).Select(version => DebugOption.Value(version.Name, () => (string)version.GetValue(plugins)!, group: "SDK Versions"))
            : [];
}
