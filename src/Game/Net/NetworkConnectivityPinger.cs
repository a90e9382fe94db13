using System.Collections;

namespace Game;

/// <summary>Finds out once a minute, and whenever a feature asks, whether there is a connection.</summary>
public sealed class NetworkConnectivityPinger : Singleton<NetworkConnectivityPinger>
{
    const string NOTIF_NETWORK_CONNECT_RESPONSE = "OnNetworkConnectivityResponse";
    const float time_between_pings = 60, time_out = 10;

    float time_accum = time_between_pings;
    Routine? routine;

    /// <summary>Called after every ping, with its result.</summary>
    public Action<bool>? OnPingDone;

    /// <summary>What the last finished ping found.</summary>
    public static bool Connected { get; internal set; }

    /// <summary>The page that tells is the game server's own: without it a connection is of no use.</summary>
    public static string Page => App.ApiRequester?.ServerURL ?? "";

    public override void InitMonoSingleton() => Connected = false;

    /// <summary>While a ping runs, its answer serves this one too.</summary>
    public void PingGoogle()
    {
        time_accum = 0;
        routine ??= StartRoutine(Ping());
    }

    protected override void OnFrame()
    {
        time_accum += Clock.RealDelta;
        if (time_accum >= time_between_pings)
            PingGoogle();
    }

    protected override void OnPause(bool paused)
    {
        routine?.Stop();
        routine = null;
        if (!paused)
            PingGoogle();
    }

    IEnumerator Ping()
    {
        // Without a server there is nothing to wait for.
        var page = Page.Length > 0 ? new Download(Page) : null;
        var started = Clock.RealNow;
        yield return Wait.For(() => page is null or { IsFinished: true } || Clock.RealNow - started >= time_out);
        Connected = page is { IsFinished: true, Bytes: not null };
        routine = null;
        NotificationCenter.DefaultCenter?.PostNotification(this, NOTIF_NETWORK_CONNECT_RESPONSE);
        OnPingDone?.Invoke(Connected);
    }
}
