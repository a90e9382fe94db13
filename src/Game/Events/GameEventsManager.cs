using System.Collections;

namespace Game;

/// <summary>
/// Knows which live events there are: asks the server, keeps the list for starts without one, and gives each event its run. It also is the way to
/// them: a list, and what is due on arrival.
/// </summary>
public sealed class GameEventsManager : Feature
{
    const string ApiUrl = "/api/game_events", VersionString = "8";
    const string prefkey = "GameEventsDataV2", timeCheatStampKey = "GameEventsTimeCheat";
    const float FirstRequestDelay = 2.4f, NoticeDelay = 2.5f;

    static readonly TimeSpan leastSpacing = TimeSpan.FromSeconds(20);

    readonly List<GameEventV2> eventList = [];
    readonly HashSet<LiveEvent> left = [];
    SceneObject? topRow, badge;
    DelayedCall? nextStart;
    DateTime lastRequest;
    TimeSpan serverOffsetTime;
    bool isReady;

    public static GameEventsManager? Instance => Features.Get<GameEventsManager>();

    /// <summary>The clock was set back since the last start: until it has caught up there are no events.</summary>
    public bool cheating { get; private set; }

    public override bool IsOn => App.Meta.supportsEvents;

    /// <summary>Those that go on now or have something to collect, the first to end first.</summary>
    public static List<LiveEvent> Current => [.. Features.All<LiveEvent>().Where(one => one.IsShown).OrderBy(one => one.TimeEnd ?? DateTime.MaxValue)];

    /// <summary>Those that begin soon, the first first.</summary>
    public static List<LiveEvent> Announced => [.. Features.All<LiveEvent>().Where(one => one.IsAnnounced).OrderBy(one => one.NextRun!.timeStart)];

    DateTime ServerTime => DateTimeCheat.UtcNow + serverOffsetTime;

    public override void OnReady() => After(FirstRequestDelay, () =>
    {
        var now = DateTimeCheat.UtcNow;
        if (DateReader.TryParse(Preferences.GetText(timeCheatStampKey), out var last) && last > now)
        {
            cheating = true;
            return;
        }
        isReady = true;
        foreach (var stored in Json.Read(Preferences.GetText(prefkey)) as IList ?? Array.Empty<object>())
            if (GameEventV2.Deserialize(stored as IDictionary) is { } run)
                Add(run);
        HandOut();
        RequestServerEvents();
    });

    /// <summary>Of the events that go on by then.</summary>
    public override IEnumerable<NewPlayerReminder> NewPlayerReminders(DateTime leaving)
    {
        const int hours = 4;
        var time = leaving.AddHours(hours);
        foreach (var one in Features.All<LiveEvent>())
            if (one.Reminder is var (name, text) && eventList.Exists(run => run.type == one.Type && run.IsOpen && run.timeStart <= time && time <= run.timeEnd))
                yield return new(name, hours, text) { Link = ("opens", one.Type) };
    }

    /// <summary>The player's own server stands only after the lobby.</summary>
    public override void OnServerSync() => RequestServerEvents();

    public override void OnSceneLoaded(SceneType scene)
    {
        if (scene is not (SceneType.Lobby or SceneType.Game))
            return;
        if (HasOpened)
            HandOut();
        RequestServerEvents();
    }

    /// <summary>The player has come to a level that opens another event.</summary>
    bool HasOpened => Features.All<LiveEvent>().Any(one => one is { Run: null, NextRun: null } && eventList.Exists(run => run.type == one.Type && run.IsOpen));

    internal bool IsAsking { get; private set; }

    /// <summary>For the debug panel, which moves the clock.</summary>
    internal void AskAgain()
    {
        lastRequest = default;
        RequestServerEvents();
    }

    void RequestServerEvents()
    {
        var now = TimeProvider.System.GetUtcNow().UtcDateTime;
        if (!isReady || now - lastRequest < leastSpacing || !JsonApiRequester.Reachable())
            return;
        (lastRequest, IsAsking) = (now, true);
        App.ApiRequester?.DoGet(ApiUrl, (_, answer) =>
        {
            IsAsking = false;
            Take(answer);
        }, getParams: new Hashtable(Signed([])) { ["bucket"] = App.Player.playerBucket });
    }

    /// <summary>Sends a player's progress in an event. The answer describes the event anew; without one, only what is kept here counts.</summary>
    public void PutUpdate(int eventID, Dictionary<string, object> data, Action<bool>? sent = null) =>
        App.ApiRequester?.DoPut($"{ApiUrl}/{eventID}", Signed(data), (_, answer) =>
        {
            if (answer?["success"] is true && answer.Contains("id"))
                Take(new[] { answer });
            sent?.Invoke(answer?["success"] is true);
        });

    static Dictionary<string, object> Signed(Dictionary<string, object> data) => new(data)
    {
        ["p"] = "a", ["v"] = VersionString, ["client_version"] = DeviceIdPlugin.GetClientVersion(), ["user_id"] = App.Player.id,
    };

    void Take(IDictionary? answer)
    {
        if (answer?["success"] is not true || answer["game_events"] is not IList descriptions)
            return;
        if (LooseValue.TryRead<decimal>(answer["srv_time"], out var seconds))
            serverOffsetTime = JsonDictionary.ConvertToUTC(seconds) - DateTimeCheat.UtcNow;
        Take(descriptions);
    }

    /// <summary>One that can't be read keeps no other away.</summary>
    internal void Take(IEnumerable descriptions)
    {
        var now = ServerTime;
        foreach (var description in descriptions)
            try
            {
                var told = (IDictionary)description;
                Add(GameEventV2.Read(told, now, known: eventList.Find(run => $"{run.id}" == $"{told["id"]}")));
            }
            catch (Exception exception) when (exception is FormatException or InvalidCastException or OverflowException)
            {
                Log.Warning($"A live event can't be read: {exception.Message}");
            }
        HandOut();
    }

    void Add(GameEventV2 run)
    {
        eventList.RemoveAll(other => other.id == run.id);
        eventList.Add(run);
    }

    void HandOut()
    {
        eventList.RemoveAll(run => run.GetPhase() == GameEventV2.Phase.Remove);
        var runs = eventList.Where(run => run.IsOpen).OrderBy(run => run.timeStart).ToLookup(run => (run.type, run.GetPhase() == GameEventV2.Phase.Advertised));
        foreach (var one in Features.All<LiveEvent>())
        {
            one.NextRun = runs[(one.Type, true)].FirstOrDefault();
            Guard.Run(one, found => found.Take(runs[(found.Type, false)].LastOrDefault()));
        }
        AwaitNextStart();
        Preferences.SetText(prefkey, Json.Write(eventList.ConvertAll(run => run.Serialize())));
        Preferences.SetText(timeCheatStampKey, DateTimeCheat.UtcNow.ToString("yyyy-MM-dd HH:mm:ss"));
        PreferenceSaver.SavePlayerPrefs();
        // The first events may come when the level stands already.
        if (AddBadge())
            TopBar.Instance?.MakeRoom();
    }

    void AwaitNextStart()
    {
        nextStart?.Cancel();
        if (Announced is [var next, ..])
            nextStart = After((float)(next.NextRun!.timeStart - DateTimeCheat.UtcNow).TotalSeconds, HandOut);
    }

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Events", "party", "events_upper", "EVENTS", () => Popups.Open(new EventsListPopup()))
    {
        Place = LobbyPlace.Bar,
        Row = MenuRow.Events,
        UnlockLevel = App.getGameEcon.events_unlockLevel,
        IsHidden = () => !cheating && Current.Count + Announced.Count == 0 && App.Player.level >= App.getGameEcon.events_unlockLevel,
        HasNews = () => Current.Any(one => one.HasNews),
        Teaser = new(2, 13, 25, Localization.Localize("reminder_events", "Keep playing to unlock special Events and earn BIG PRIZES!")),
    }];

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        foreach (var one in Features.All<LiveEvent>())
            tracked[$"EA {one.TrackedAs}"] = one.Run?.GetPhase() == GameEventV2.Phase.Running;
        tracked["Lifetime Puzzles Completed"] = PuzzleCollectionHandler.Album.Length;
    }

    /// <summary>A prize that waits, or else the first event that the player hasn't met.</summary>
    public override IEnumerable<StartPopup> StartPopups =>
    [
        new(StartStep.LiveEvents, StartKind.Due, visit => OpenFirst(visit, IsNewlyReady)),
        new(StartStep.LiveEvents, StartKind.News, visit => OpenFirst(visit, one => !one.Progress.IsSeen)),
    ];

    /// <summary>Who leaves a prize for later isn't sent there again before the next visit.</summary>
    bool IsNewlyReady(LiveEvent one)
    {
        if (one.IsReady)
            return left.Add(one);
        left.Remove(one);
        return false;
    }

    static void OpenFirst(StartVisit visit, Predicate<LiveEvent> isDue)
    {
        if (visit.IsInLevel && PlayMode.IsNormal && !Popups.IsOpen<EventPopup>() && Current.Find(isDue) is { } due)
            due.Open();
    }

    /// <summary>For who looks at the level a little longer. Events with something to tell take turns.</summary>
    public override void AddTo(LevelCompletePopup popup) => popup.After(NoticeDelay, () =>
    {
        if (Current.FindAll(one => one.Notice != null) is { Count: > 0 } events && events[App.Player.level % events.Count] is var one)
            Popups.Open(new EventNotice { Event = one, Text = one.Notice! });
    });

    /// <summary>How the event stands in which the player was last successful.</summary>
    public override void AddTo(LevelScreen screen)
    {
        topRow = screen.TopRow;
        AddBadge();
    }

    bool AddBadge()
    {
        if (!topRow.Exists() || badge.Exists() || (badge = EventBadge.View()) == null)
            return false;
        topRow.Add(badge);
        return true;
    }
}
