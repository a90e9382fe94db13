/*
 * Connects one title to the program: the constructor settles title and server from the options,
 * and Start sets up clock, locale, server and scene source before it loads the first scene. The
 * game's own server is started through a delegate in ServerAddress, or at once in a headless run.
 * From a window, other titles can be started as processes of their own.
 */
using System.ComponentModel;
using System.Diagnostics;
using Engine;
using Game;
using SkiaSharp;
using varnholt.Autopilot;
using varnholt.net;
using GameNames = Game.WordGames.GameNames;

namespace Desktop;

/// <summary>One title of the family in the program's window.</summary>
sealed class TitleGame : IGame
{
    readonly GameNames title;

    readonly string server, data;
    readonly bool isHeadless, isTestDevice;
    readonly double? visit;

    public TitleGame(Options options)
    {
        (isHeadless, isTestDevice, visit) = (options.IsHeadless, options.IsTestDevice, options.Visit);
        data = options.Data;
        title = options.Title is { } name ? Find(name) : WordApp.GetGameEnum(Resources.Text("perGameConfigs/currentGame") ?? "");
        // Without --server, a headless title that needs no server plays without one; otherwise the
        // game gets its own.
        server = options.Server ?? (options.IsHeadless && !global::Game.Title.Of(title).NeedsServer ? Options.NoServer : Options.OwnServer);
    }

    /// <summary>By the code's name, or by that which players see: for that, all titles are read.</summary>
    static GameNames Find(string name)
    {
        // A title that isn't playable is passed over here, so its code name can match below just
        // as a shown name.
        foreach (var title in Enum.GetValues<GameNames>())
            if (name.Equals($"{title}", StringComparison.OrdinalIgnoreCase) && Game.Title.Of(title).IsPlayable)
                return title;
        return FamilyTitle.All.FirstOrDefault(title => name.Equals(title.Shown, StringComparison.OrdinalIgnoreCase))?.Name
            ?? throw new StartException($"There is no title '{name}'. Choose one of these:\n{string.Join('\n', FamilyTitle.All.Select(title => $"  {title.Shown,-10} {title.English}"))}");
    }

    public string Title => title.ToString();

    public IReadOnlyDictionary<string, ScriptStep> Steps => GameSteps.All;

    public ScriptSource? Player { get; private set; }

    public bool AwaitsAnswer => NetworkThreadingHandler.Count + Download.Count > 0 || Awaited.IsAny;

    public SKImage? Icon => Resources.Sprite(IconPath)?.Image;

    string IconPath => $"game/{title}/icon";

    public void Start(string dataFolder, TimeProvider clock)
    {
        Resources.Preload(IconPath);
        DateTimeCheat.Device = clock;
        // Find gives null on Linux or when the system names no locale; the present one stays then.
        ThisComputer.Locale = SystemLocale.Find() ?? ThisComputer.Locale;
        if (!isHeadless)
            FamilyTitle.Start = StartBeside;
        if (isTestDevice)
            CompanyDevices.MakeTestDevice();
        AppLoader.RequestedTitle = Title;
        // Null stands for the own server and an empty text for none; an address goes through
        // unchanged.
        ServerAddress.Chosen = server switch { Options.OwnServer => null, Options.NoServer => "", _ => server };
        if (server == Options.OwnServer)
            UseOwnServer(Path.Combine(dataFolder, "server"), clock);
        Scenes.Source = TitleScenes.Find;
        Scenes.Load("Bootstrap");
        // Left null unless --visit was given. Launcher reads it after the host is built and makes
        // a script of it.
        if (visit is { } seconds)
            Player = AutopilotManager.Begin(AutomaticPlay.FolderIn(dataFolder), seconds);
    }

    /// <summary>Another title, in a process and a window of its own. One that runs already comes to the front.</summary>
    void StartBeside(GameNames other, string referrer)
    {
        try
        {
            // The same data folder and server choice go along, and the title's own folder is made
            // below the former. Dispose lets go of the handle; the new process runs on.
            Process.Start(new ProcessStartInfo(OwnServer.Runtime, [typeof(TitleGame).Assembly.Location, "--title", $"{other}", "--data", data, "--server", server, OpenedLinks.To(other, referrer)]))?.Dispose();
        }
        catch (Win32Exception exception)
        {
            Log.Warning($"{other} can't be started: {exception.Message}");
        }
    }

    /// <summary>
    /// Here data is the server's folder within the title's, not the field of that name.
    /// </summary>
    void UseOwnServer(string data, TimeProvider clock)
    {
        ServerAddress.Mailbox = Path.Combine(data, "mail");
        ServerAddress.StartOwn = () => OwnServer.Start(data, clock);
        if (!isHeadless)
            return;
        // A script's clock races: its game would be over before the server is there.
        var started = OwnServer.Start(data, clock);
        // Blocks until the server has told its address or couldn't be started. The delegate then
        // hands out this finished task, so asking again launches no second server.
        started.Wait();
        ServerAddress.StartOwn = () => started;
    }

    public void Open(string link) => OpenedLinks.Instance.Open(link);
}
