/*
 * Starts the title once, then announces in steps that it is ready, and passes on each server
 * update. startApp launches AnnounceReady, which waits out the first frames before it tells the
 * notification centre, the features and at last the listeners of DeferredGameUIReadyEvent.
 * OnServerUpdatedData reads the economy anew, tells features and services, and leaves a later call
 * to AnnounceServerData. The progress flags and listeners are static, so they outlive an instance
 * until ForgetStart clears them.
 */
using System.Collections;

namespace Game;

/// <summary>The app as every title runs it: its services, the title's start, and the notice that the first rush is over.</summary>
public class WordApp : App
{
    public const string NATIVE_CALLBACKS = "NativeCallbacks";
    const string ON_DEFERRED_READY = "OnDeferredReady", ON_SERVER_DATA_SYNC = "OnServerSync";
    const int FramesUntilReady = 40;

    static bool initialServerCallDone;

    /// <summary>Called half a second after each server update.</summary>
    public static Action? DeferredServerDataReady { get; set; }

    /// <summary>Raised once, 0.75 s after "OnDeferredReady".</summary>
    public static event Action? DeferredGameUIReadyEvent;

    /// <summary>
    /// Code that subscribes late must look here first, because the event isn't raised again for it.
    /// </summary>
    public static bool DeferredEventHasFired { get; private set; }

    public static string GamePathName => Configuration.appConfig.gamePathName;

    protected override IReadOnlyList<Func<string, string, AppComponent>> GameComponents =>
    [
        (game, receiver) => new PurchasesComponent(game, receiver),
        (game, receiver) => new AdsComponent(game, receiver),
        (game, receiver) => new TrackingComponent(game, receiver),
        (game, receiver) => new DeeplinkComponent(game, receiver),
        (game, receiver) => new LocalNotificationsComponent(game, receiver),
        (game, receiver) => new FacebookComponent(game, receiver),
        (game, receiver) => new ViralComponent(game, receiver),
        (game, receiver) => new UserConsentComponent(game, receiver),
    ];

    /// <summary>The title of exactly this name; the first title for any other text.</summary>
    public static GameNames GetGameEnum(string text) =>
        Enum.GetNames<GameNames>().Contains(text) ? Enum.Parse<GameNames>(text) : GameNames.Tandrel;

    protected override void startApp()
    {
        WordGames.currentGame = Game;
        Localization.SetGameName(Configuration.appConfig.gameName);
        // The game and its name above are set on every call; what follows must run only once, or
        // the ready announcement would come twice.
        if (HasAppStarted)
            return;
        HasAppStarted = true;
        Guard.Run(getGameEcon, static econ => econ.ReadFromKnobs());
        StartRoutine(AnnounceReady());
        After(3, DeeplinkPlugin.SendDeferredLinkToAdjust);
        Logger.Init();
    }

    internal static void ForgetStart() =>
        (initialServerCallDone, DeferredEventHasFired, DeferredGameUIReadyEvent, DeferredServerDataReady) = (false, false, null, null);

    IEnumerator AnnounceReady()
    {
        // Lets 40 frames pass before the first announcement.
        for (var frame = 0; frame < FramesUntilReady; frame++)
            yield return Wait.EndOfFrame;
        NotificationCenter.DefaultCenter.PostNotification(null, ON_DEFERRED_READY);
        Features.Tell(feature => feature.OnReady());
        yield return Wait.Seconds(0.25);
        yield return Wait.Seconds(0.5);
        // Set before the listeners run, so they already see it as true.
        DeferredEventHasFired = true;
        Guard.Tell(DeferredGameUIReadyEvent, static listener => listener());
    }

    protected override void OnServerUpdatedData()
    {
        NotificationCenter.DefaultCenter.PostNotification(null, ON_SERVER_DATA_SYNC);
        // Read before the features and services are told, so that they find the new economy
        // values.
        Guard.Run(getGameEcon, static econ => econ.ReadFromKnobs());
        Features.Tell(feature => feature.OnServerSync());
        StartRoutine(AnnounceServerData());

        // The first update reaches the services as onInitialServerUpdate, later ones as
        // onServerUpdate. The flag changes only after the loop, so it is still false while the
        // services handle the first.
        if (initialServerCallDone)
            ForEachService(service => service.onServerUpdate());
        else
            ForEachService(service => service.onInitialServerUpdate());
        initialServerCallDone = true;
    }

    static IEnumerator AnnounceServerData()
    {
        yield return Wait.Seconds(0.5);
        // The listeners are looked up after the wait, so one set during that half second is called
        // too.
        Guard.Tell(DeferredServerDataReady, static listener => listener());
    }
}
