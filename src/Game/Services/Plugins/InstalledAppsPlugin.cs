using System.Collections;
using Game;

namespace varnholt.plugins;

/// <summary>The maker's other games: the server names them, and the device knows which of them it has.</summary>
public static class InstalledAppsPlugin
{
    const string Plugin = nameof(InstalledAppsPlugin), Address = "/api/network_games", Saved = "InstallApp_SavedGameNetwork", Responded = "OnInstalledAppsResponded";

    static GameApp[]? apps;
    static bool isFetching;

    /// <summary>The server has answered in this run.</summary>
    public static bool Fetched { get; private set; }

    /// <summary>For the debug panel.</summary>
    public static string LastResponse { get; private set; } = "";

    /// <summary>In the server's order. Until it answers, those that it named last time; none before there was a connection.</summary>
    public static IReadOnlyList<GameApp> PackagesToCheck
    {
        get
        {
            Init();
            return apps ?? [];
        }
    }

    /// <summary>Asks the server, once in a run.</summary>
    public static void Init()
    {
        if (!NetworkConnectivityPinger.Connected || App.ApiRequester is not { } server)
            return;
        apps ??= Read(Json.Read(Preferences.GetText(Saved, "[]")));
        if (Fetched || isFetching)
            return;
        isFetching = true;
        server.DoGet(Address, Take);
    }

    /// <summary>Looks again which ones the device has.</summary>
    public static void UpdateInstalledApps()
    {
        Init();
        if (!Fetched)
            return;
        var installed = GetInstalledApps([.. apps!.Select(app => app.PackageName).Where(name => name.Length > 0)]);
        foreach (var app in apps!)
            app.IsInstalled = installed.GetValueOrDefault(app.PackageName);
    }

    public static bool IsInstalled(string package) => package.Length > 0 && GetInstalledApps([package])[package];

    /// <param name="referrer">Tells the other game where its player comes from.</param>
    public static void OpenApp(string package, string referrer) => NativePlugins.Tell(Plugin, "openApp", package, referrer);

    static Dictionary<string, bool> GetInstalledApps(string[] packages)
    {
        var (marks, installed) = (NativePlugins.Ask(Plugin, "checkInstalledApps", "", (object)packages), new Dictionary<string, bool>());
        for (var i = 0; i < packages.Length; i++)
            installed[packages[i]] = i < marks.Length && marks[i] != '0';
        return installed;
    }

    internal static void Take(string path, IDictionary? reply)
    {
        if (reply?["success"] is not true || reply["network_games"] is not IList games)
            return;
        (LastResponse, apps, Fetched, isFetching) = (PrettyPrint.printJSON(reply), Read(games), true, false);
        Preferences.SetText(Saved, Json.Write(games));
        PreferenceSaver.SavePlayerPrefs();
        NotificationCenter.DefaultCenter.PostNotification(null, Responded, new() { ["response"] = reply });
    }

    static GameApp[] Read(object? games) => [.. ((games as IList)?.OfType<IDictionary>() ?? []).Select(GameApp.Read)];

    internal static void Forget() => (apps, isFetching, Fetched, LastResponse) = (null, false, false, "");
}
