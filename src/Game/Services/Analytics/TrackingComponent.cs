/*
 * Sets up the analytics services and reports when sessions start and end. On initialization each
 * service gets its list of events, then the player and the device are made known, and only then
 * does the tracker manager start and release what it held until that moment. Afterwards pauses
 * lead to TrackSession and logins to TrackLogin. Both share the static start time, and the intent
 * set before a trip out of the app is used up by the next session end.
 */
using System.Runtime.InteropServices;

namespace Game;

/// <summary>Connects the game with the analytics services, and follows the player's sessions.</summary>
public sealed class TrackingComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    const string NetworkBonus = "networkbonus", GameOfTheWeek = "gameoftheweek";

    static DateTime started = DateTimeCheat.UtcNow;
    static AppPauseIntent currentIntent;

    /// <summary>Set just before a feature sends the player out of the app, so that the pause isn't taken for leaving the game.</summary>
    public static AppPauseIntent CurrentIntent
    {
        get => currentIntent;
        // Setting writes both, but TrackSession later clears only the current one, so LastIntent
        // can still be read when the player is back.
        set => currentIntent = LastIntent = value;
    }

    /// <summary>The reason of the last trip out of the app; stays until the next one.</summary>
    public static AppPauseIntent LastIntent { get; private set; }

    public override bool RunInMainThread => true;

    public override void initializeOnMainThread()
    {
        Add(new AmplitudePlugin(), EventRoutes.Behavior);
        // Its account has no place for this one.
        Add(new AdjustTracking(), EventRoutes.Milestones.Where(name => name != Events.DAILY_CHALLENGE_BUY_GUESS));
        Add(new FirebasePlugin(), EventRoutes.Milestones);
        App.Tracker.identify(DeviceIdPlugin.GetDeviceId());
        foreach (var (name, value) in DescribeDevice())
            App.Tracker.peopleProperty(name, value);
        // Must stay last: events reported earlier are replayed here, and only to trackers that
        // have been added by now.
        App.Tracker.Start();
    }

    public override void onInitialServerUpdate()
    {
        if (App.Player.isNew)
            App.Tracker.peopleProperty(Events.CURRENT_LEVEL, $"{App.Meta.PlayerLevel}");
    }

    public override void onApplicationPause(bool pauseStatus) => TrackSession(sessionEnded: pauseStatus, quitButton: false);

    /// <summary>
    /// The names go in before the manager gets the tracker, because a tracker drops events it has
    /// no entry for.
    /// </summary>
    static void Add(Tracker tracker, IEnumerable<string> events)
    {
        foreach (var name in events)
            tracker.AddEvent(name);
        App.Tracker.addTracker(tracker);
    }

    /// <summary>
    /// Memory is given in whole mebibytes as text: shifting by 20 bits divides by 1,048,576, so 8
    /// GiB becomes "8192".
    /// </summary>
    static Dictionary<string, object> DescribeDevice() => new()
    {
        [Events.BUCKET] = App.Player.playerBucket,
        [Events.PROCESSOR_TYPE] = $"{RuntimeInformation.ProcessArchitecture}",
        [Events.PROCESSOR_COUNT] = $"{Environment.ProcessorCount}",
        [Events.SYSTEM_MEMORY_SIZE] = $"{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}",
        // OpenGL doesn't tell.
        [Events.GRAPHICS_MEMORY_SIZE] = "0",
        [Events.GRAPHICS_DEVICE_NAME] = GraphicsCard.Name,
        [Events.GRAPHICS_DEVICE_VENDOR] = GraphicsCard.Vendor,
    };

    public static void TrackSession(bool sessionEnded, bool quitButton)
    {
        if (App.IsQuitting)
            return;
        // Coming back sends nothing and only restarts the clock, so the time spent away isn't
        // counted in the next duration.
        if (!sessionEnded)
        {
            started = DateTimeCheat.UtcNow;
            return;
        }

        // The duration is text in whole seconds with grouping, so 3725.4 seconds reads "3,725" in
        // an English culture.
        var properties = new Dictionary<string, object>
        {
            [quitButton ? "Quit Button" : "Minimize App"] = true,
            ["Session Duration"] = (DateTimeCheat.UtcNow - started).TotalSeconds.ToString("##,##0"),
            ["Intent"] = currentIntent.ToString(),
        };
        App.Meta.AddSessionEndProperties(ref properties);
        App.Tracker.track(Events.SESSION_ENDS, properties);
        // Copies None as well: a pause that no feature announced wipes the reason of an earlier
        // trip.
        LastIntent = currentIntent;
        currentIntent = AppPauseIntent.None;
        if (DeeplinkComponent.Instance is { } links)
        {
            links.Consumed = true;
            links.Flush();
        }
    }

    /// <param name="fromDeeplink">What the opened link did; empty without one.</param>
    /// <param name="notificationType">Of the notification that was tapped; empty without one.</param>
    public static void TrackLogin(string fromDeeplink, string notificationType)
    {
        var (trigger, value) = Trigger(fromDeeplink, notificationType);
        // "Time Started" needs the old start time, so the clock may be reset only after this
        // event.
        App.Tracker.track(Events.SESSION_START, new()
        {
            ["local_time"] = DateTimeCheat.Now.ToString(),
            ["login_trigger"] = trigger.ToString(),
            ["login_trigger_value"] = value,
            ["Time Started"] = started.ToString(),
        });
        if (trigger == AppLaunchTriggers.Push_Notification)
            App.Tracker.track(Events.NOTIFICATION_OPEN + value, new() { ["Count"] = 1 });
        DeeplinkComponent.Instance?.Flush();
        started = DateTimeCheat.UtcNow;
    }

    /// <summary>
    /// The first match wins: notification, then link, then referral, then organic. From a referral
    /// the value is whatever follows the keyword, so "networkbonus7" gives "7". Case matters, and
    /// "gameoftheweek" is preferred when both keywords occur.
    /// </summary>
    static (AppLaunchTriggers, string) Trigger(string fromDeeplink, string notificationType)
    {
        if (notificationType.Length > 0)
            return (AppLaunchTriggers.Push_Notification, notificationType);
        if (fromDeeplink.Length > 0)
            return (AppLaunchTriggers.Deeplink, fromDeeplink);
        var referral = DeeplinkPlugin.GetMoreGamesReferral();
        if (referral.LastIndexOf(GameOfTheWeek, StringComparison.Ordinal) is >= 0 and var week)
            return (AppLaunchTriggers.GameOfTheWeek, referral[(week + GameOfTheWeek.Length)..]);
        if (referral.IndexOf(NetworkBonus, StringComparison.Ordinal) is >= 0 and var bonus)
            return (AppLaunchTriggers.MoreGames, referral[(bonus + NetworkBonus.Length)..]);
        return (AppLaunchTriggers.Organic, "");
    }
}
