using System.Collections;

namespace Game;

/// <summary>
/// A level in the morning and one in the evening, each worth three stars, which bring the animal of the month and others over a lifetime. Results are kept
/// here and at the server, and each learns what only the other knows.
/// </summary>
public sealed partial class DailyChallengeManager : Feature
{
    public const int UnlockLevel = 6;

    const string Path = "/api/word/daily_challenges/1", DataReady = "OnDailyChallengeDataReady";
    const int Version = 6;

    /// <summary>A call is given up after ten seconds.</summary>
    const float LongestCall = 11;

    double callEnds;

    /// <summary>An answer got lost: the server may lack a result.</summary>
    bool mustAskAgain;
    Action? answered;

    public static DailyChallengeManager? Instance => Features.Get<DailyChallengeManager>();

    public override bool IsOn => App.Meta.DailyChallengeSupported();

    /// <summary>There are no challenges in Spanish.</summary>
    public static bool IsAvailable => App.Meta.PlayerLevel >= UnlockLevel && IsInLanguage;

    static bool IsInLanguage => App.Meta.GetCurrentLanguage() != "es";

    /// <summary>Null until the server has sent it.</summary>
    public DailyChallengeEconomy? Econ { get; internal set; }

    public DailyChallengeResults History => field ??= new();

    public override void OnAppStarted() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerImportResponded));

    public override void OnServerSync()
    {
        if (Econ == null || mustAskAgain)
            Refresh();
    }

    public override void OnSceneLoaded(SceneType scene)
    {
        PlanReminders();
        if (scene != SceneType.Lobby)
            return;
        if (PlayMode.Current is DailyChallengeMode)
            PlayMode.End();
        Refresh();
    }

    public override void OnNewPlayer()
    {
        History.Clear();
        (Econ, NewTile) = (null, "");
        Tiles.Clear();
        MonthTiles.Clear();
        Save();
        foreach (var kind in kinds)
            DailyChallengeGameLevel.Load(kind)?.Delete();
    }

    /// <summary>Comes with an answer when the player is another one now. Who only signs out keeps their results.</summary>
    void OnServerImportResponded(Notification notification)
    {
        if (notification.data != null)
            OnNewPlayer();
    }

    /// <summary>Asks the server for the month, and sends it the results that it lacks.</summary>
    /// <param name="then">In any case, also without a connection.</param>
    public void Refresh(Action? then = null)
    {
        answered += then;
        if (Clock.RealNow < callEnds)
            return;
        if (!IsAvailable || !NetworkConnectivityPinger.Connected || App.ApiRequester is not { } server || App.Player.id.Trim().Length == 0)
        {
            Answer();
            return;
        }
        callEnds = Clock.RealNow + LongestCall;
        var month = DailyChallenge.Today;
        server.DoGet(Path, (_, reply) =>
        {
            callEnds = 0;
            if (Take(reply, month))
                foreach (var (challenge, stars) in History.Of(month).ToArray())
                    if (stars > StarsIn(reply, challenge))
                        Send(challenge);
            Answer();
        }, getParams: Describe(DailyChallenge.Now));
    }

    void Answer()
    {
        var waiting = answered;
        answered = null;
        waiting?.Invoke();
    }

    void Send(DailyChallenge challenge)
    {
        var body = Describe(challenge);
        body["stars"] = History[challenge];
        body["day"] = challenge.Day.Day;
        if (TileOf(challenge.Day) is { } tile && Tiles.Contains(tile.Name))
            body["current_month_tile"] = tile.Name;
        App.ApiRequester?.DoPut(Path, body, (_, reply) => Take(reply, challenge.Day));
    }

    static OrderedDictionary<string, object?> Describe(DailyChallenge challenge) => new()
    {
        ["user_id"] = App.Player.id,
        ["period"] = challenge.Period,
        ["version"] = Version,
        ["timezone"] = DeviceIdPlugin.GetTimeZone(),
        ["month"] = challenge.Day.ToString("yyyy-MM"),
    };

    /// <summary>False for an answer that is of no use.</summary>
    bool Take(IDictionary? reply, DateOnly month)
    {
        mustAskAgain = JsonRequest.IsLost(reply);
        if (reply?["success"] is not true || (DailyChallengeEconomy.Read(reply["economy"]) ?? Econ) is not { } economy)
        {
            Log.Warning("Daily Challenge Request Failed");
            return false;
        }
        Econ = economy;
        for (var day = 1; day <= DateTime.DaysInMonth(month.Year, month.Month); day++)
            foreach (var isMorning in new[] { true, false })
                if (new DailyChallenge(new(month.Year, month.Month, day), isMorning) is var challenge && StarsIn(reply, challenge) is >= 0 and var stars)
                    History.Add(challenge, Math.Min(stars, DailyChallengeEconomy.MostStars));
        AddTiles(LooseValue.TextsOf((reply["zoo_tile_data"] as IDictionary)?["collection"]) ?? []);
        NotificationCenter.DefaultCenter.PostNotification(this, DataReady);
        return true;
    }

    /// <summary>−1 for none.</summary>
    static int StarsIn(IDictionary? reply, DailyChallenge challenge) =>
        LooseValue.Read(((reply?["month_data"] as IDictionary)?[$"{challenge.Day.Day}"] as IDictionary)?[challenge.Period], -1);
}
