namespace Game;

/// <summary>Reads the links that open the app or bring it back, and queues what they ask for until <see cref="DeeplinkDelegate"/> acts on it.</summary>
public sealed class DeeplinkComponent : AppComponent
{
    readonly DeeplinkComponentHelper helper = new();
    readonly DeeplinkDelegate listener;

    public DeeplinkComponent(string gameName, string gameObjectName) : base(gameName, gameObjectName)
    {
        Instance = this;
        listener = new() { DeeplinkComponent = this };
        Scenes.Create(nameof(DeeplinkDelegate), listener);
    }

    public static DeeplinkComponent? Instance { get; private set; }

    /// <summary>For the debug panel: takes the place of the link that the device holds.</summary>
    public static string HACK_actionString { get; set; } = "";

    public override bool RunInMainThread => true;

    /// <summary>The app is too old to go on: the update prompt comes in place of the links.</summary>
    public bool MustUpdate { get; set; }

    /// <summary>The device has been asked for a link at least once.</summary>
    public bool HasLooked { get; private set; }

    public DeeplinkPayload Current => helper.Current;
    public bool HasWaiting => helper.HasWaiting;
    public bool Consumed { get => helper.Consumed; set => helper.Consumed = value; }

    public override void initializeOnMainThread() => PerformAction();

    public override void onApplicationPause(bool pauseStatus)
    {
        if (!pauseStatus)
            PerformAction();
    }

    public void PerformAction()
    {
        HasLooked = true;
        var action = HACK_actionString.Length > 0 ? new DeeplinkAction(HACK_actionString) : DeeplinkPlugin.GetAction();
        var source = DeeplinkSource.PlainDeeplink;
        if (!action.IsValidAction && DeeplinkPlugin.GetNotificationData() is { Length: > 0 } data)
        {
            action = new("");
            action.ForceJson(data);
            source = DeeplinkSource.LPNs;
        }
        ParseDeeplink(action, source);
    }

    /// <summary>For links that other services bring. Only web links and those of the title's own scheme count.</summary>
    public void CheckForDeeplinkUrl(string url, DeeplinkSource source)
    {
        var (link, scheme) = (new DeeplinkUri(url), App.Configuration.appConfig.deeplinkScheme);
        if (link.Host.Length > 0 && (link.IsWeb || scheme.Length > 0 && link.Scheme.Contains(scheme)))
            ParseDeeplink(new(link.Action), source);
    }

    public void ParseDeeplink(DeeplinkAction action, DeeplinkSource source)
    {
        if (action.IsValidAction)
        {
            helper.EnqueueAction(action, source);
            listener.QueryDeeplinkComponent();
        }
        else if (action.Identifier.Length > 0)
            DeeplinkPlugin.NotifyActionConsumed(action.Identifier);
    }

    public bool DequeueDeeplinkAction() => helper.DequeueAction();
    public void TrackDeeplinkParsed() => helper.TrackDeeplinkParsed();

    /// <summary>Forgets what the last link asked for, once it is consumed.</summary>
    public void Flush()
    {
        if (Consumed)
            helper.Cleanup();
    }

    internal static void Forget() => (Instance, HACK_actionString) = (null, "");
}
