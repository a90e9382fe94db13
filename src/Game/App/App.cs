using System.Collections;

namespace Game;

/// <summary>
/// The root of the running app, created once from the title's template and kept across scenes. It owns the services and the player,
/// and its statics are how every subsystem reaches them.
/// </summary>
public abstract partial class App : Component
{
    static SceneObject? objectContainer;
    static AppConfigs? config;
    static GameBehavior? myBehavior;
    static GameEcon? myGameEcon;
    static Player? player;
    static StorageManager? storageManager;
    static JsonApiRequester? networkManager;
    static List<AppComponent>? components;

    public AppConfigs appConfigs = null!;

    bool isFistSceneLoad = true;

    /// <summary>The running title, set before its template is created.</summary>
    public static GameNames Game { get; set; }

    public static bool HasAppStarted { get; protected set; }

    /// <summary>Set when the program is ending: singletons no longer create themselves.</summary>
    public static bool IsQuitting { get; internal set; }

    /// <summary>The live player, loaded or created on first use. Read it only after the title's template exists.</summary>
    public static Player Player => player ??= LoadPlayer();

    public static GameBehavior getBehavior => myBehavior ??= new GameBehavior(Game);

    /// <summary>The running title's answers outside the board.</summary>
    public static MetaGameBehavior Meta => getBehavior.metaGameBehavior;

    public static GameEcon getGameEcon => myGameEcon ??= Title.Running.CreateEconomy();

    public static AppConfigs Configuration
    {
        get
        {
            if (!config.Exists())
                config = Scenes.Find<App>()?.appConfigs;
            if (!config.Exists())
                Log.Error("Dashit?");
            return config!;
        }
    }

    /// <summary>The title's built-in knobs and those that the server sent.</summary>
    public static StorageManager Storage => storageManager ??= OpenStorage();

    /// <summary>Client of the game server; absent before the start.</summary>
    public static JsonApiRequester? ApiRequester => networkManager;

    public static InAppPurchasesManager Purchases => InAppPurchasesManager.Instance;

    public static DLCManager? DLC => DLCManager.Instance;

    public static TrackerManager Tracker => TrackerManager.Instance;

    /// <summary>Absent in titles without themes.</summary>
    public static ThemesHandler? ThemesHandler =>
        global::Game.ThemesHandler.Instance is { } handler && Configuration.gameConfig.themesEnabled ? handler : null;

    /// <summary>Starts over, as a new process would.</summary>
    internal static void Forget()
    {
        (objectContainer, config, myBehavior, myGameEcon, player, storageManager, networkManager, components) = (null, null, null, null, null, null, null, null);
        (IsQuitting, HasAppStarted) = (false, false);
        PlayMode.Forget();
        Features.Forget();
        WordApp.ForgetStart();
        DateTimeCheat.Forget();
        DeviceKeypressManager.Forget();
        NativePlugins.Forget();
        LocalNotificationsPlugin.Forget();
        DeviceIdPlugin.Forget();
        InstalledAppsPlugin.Forget();
        DeeplinkComponent.Forget();
        PackagesManager.Forget();
        InAppPurchasesManager.Forget();
        TrackerManager.Forget();
    }

    /// <summary>The economy as the title's own class; replaces one of another class.</summary>
    public static T GetGameSpecificEcon<T>() where T : GameEcon, new()
    {
        if (myGameEcon is T own)
            return own;
        var created = new T();
        myGameEcon = created;
        return created;
    }

    public static T? GetComponent<T>() where T : AppComponent
    {
        if (components is not { Count: > 0 })
        {
            ClientErrors.Report("", DFilters.DEFAULT, null, "App :: Components are null");
            return null;
        }
        if (components.OfType<T>().FirstOrDefault() is { } found)
            return found;
        ClientErrors.Report("", DFilters.DEFAULT, null, $"App :: Component {typeof(T).Name} not found.");
        return null;
    }

    public static void Quit()
    {
        TrackingComponent.TrackSession(sessionEnded: true, quitButton: true);
        IsQuitting = true;
        Loop.Quit();
    }

    /// <summary>The services' classes, created in this order.</summary>
    protected virtual IReadOnlyList<Func<string, string, AppComponent>> GameComponents => [];

    protected virtual void startApp() { }
    protected virtual void OnServerUpdatedData() { }

    protected override void OnCreated()
    {
        if (objectContainer.Exists())
        {
            if (Object != objectContainer)
                Object.Destroy();
            return;
        }
        objectContainer = Object;
        Object.Keep();
        NotificationCenter.DefaultCenter.AddObserver(this, "OnServerResponded");
        Scenes.Loaded += SceneLoaded;
    }

    protected override void OnStarted()
    {
        if (Player == null)
            Log.Info("error creating Player");
        // The first scene shows it in this frame.
        Background.Preload();
        initMainModules();
        awakeApp();
        Features.Create(Title.Running.CreateFeatures());
        startApp();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
    }

    protected override void OnDestroyed() => Scenes.Loaded -= SceneLoaded;

    void initMainModules()
    {
        StartRoutine(FindServer());
        _ = Storage;
        Object.Add(new ThemesHandler());
    }

    /// <summary>Nobody waits for it: a server that has to be started first gives way to the lobby.</summary>
    static IEnumerator FindServer()
    {
        var settings = Configuration.appConfig;
        networkManager = new("", settings.GetAdminURL()) { UserAgent = $"{Game}/{DeviceIdPlugin.GetClientVersion()}", IsAwaitingServer = true };
        networkManager.responseTracker += (call, answer) => ServerHandler.Instance?.Hear(call.url, answer);
        var server = ServerAddress.Named(settings.GetServerURL());
        if (server == null && ServerAddress.StartOwn is { } start)
        {
            yield return Wait.For(() => WordApp.DeferredEventHasFired);
            var started = Task.Run(start);
            yield return Wait.For(() => started.IsCompleted);
            server = started.Result is { } url ? new("own", url) : null;
        }
        server?.Use(networkManager, Player);
        networkManager.IsAwaitingServer = false;
        if (server == null)
            yield break;
        NetworkConnectivityPinger.Instance?.PingGoogle();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
    }

    static StorageManager OpenStorage()
    {
        var app = Configuration.appConfig;
        var storage = new StorageManager($"{app.ResourcesDataPath}/{app.gamePathName}");
        storage.initialize(new() { ["knobs"] = typeof(KnobsModel) });
        return storage;
    }

    static Player LoadPlayer()
    {
        var fresh = Title.Running.CreatePlayer();
        // Loading reads App.Player again.
        player = fresh;
        fresh.Initialize();
        return fresh;
    }

    void OnServerResponded(Notification notification) => OnServerUpdatedData();

    /// <summary>The settings have changed without the server.</summary>
    internal static void TakeKnobs() => Scenes.Find<App>()?.OnServerUpdatedData();

    /// <summary>The first scene that loads after the app's creation is the one it was created in.</summary>
    void SceneLoaded(Scene scene, bool additive)
    {
        if (isFistSceneLoad)
        {
            isFistSceneLoad = false;
            return;
        }
        Player.SaveState();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        LoadTimer.StopTimer(scene.Name);
        var type = Meta.GetSceneTypeFromSceneName(scene.Name);
        Features.Tell(feature => feature.OnSceneLoaded(type));
    }

    protected override void OnPause(bool paused)
    {
        if (!HasAppStarted)
            return;
        if (paused)
        {
            Player.Properties.LastSeenDateString = DateTimeCheat.UtcNow.ToString("yyyy-MM-dd HH:mm:ss");
            Player.SaveState();
        }
        else
            ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        ForEachService(service => service.onApplicationPause(paused));
        if (!paused)
            Player.isNew = false;
    }

    protected override void OnQuit()
    {
        if (!IsQuitting)
            TrackingComponent.TrackSession(sessionEnded: true, quitButton: false);
        Player.SaveState();
        IsQuitting = true;
    }
}
