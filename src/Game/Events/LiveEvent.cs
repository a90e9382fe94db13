using SkiaSharp;

namespace Game;

/// <summary>
/// One kind of live event: another way to play the same levels, for a few days at a time. While a run of it goes on it takes part in the game as any
/// feature does.
/// </summary>
public abstract class LiveEvent : Feature
{
    const string Rewarded = "rewarded";
    const float SecondsBetweenTries = 60;

    EventProgress? progress;

    public GameEventV2? Run { get; private set; }

    /// <summary>The one that begins soon.</summary>
    public GameEventV2? NextRun { get; internal set; }

    /// <summary>By which the server knows it, and scripts.</summary>
    public abstract string Type { get; }

    public abstract string Icon { get; }

    /// <summary>Its own, wherever it is shown.</summary>
    public abstract SKColor Color { get; }

    public abstract string Title { get; }

    /// <summary>What is to be done, and what for.</summary>
    public abstract string Explanation { get; }

    /// <summary>Calls new players back while it goes on.</summary>
    public virtual (string Name, string Text)? Reminder => null;

    public abstract int Done { get; }

    /// <summary>0 when there is none to work for; then its <see cref="Note"/> stands in place of the progress.</summary>
    public abstract int Goal { get; }
    public virtual string Note => "";
    public virtual string ProgressText => $"{LocalNumbers.Show(Math.Min(Done, Goal))}/{LocalNumbers.Show(Goal)}";

    /// <summary>How it stands in the level in play.</summary>
    public virtual string LevelText => ProgressText;

    /// <summary>What the player is told of it after a level; null for nothing.</summary>
    public virtual string? Notice => null;

    public virtual EventReward? Reward => null;

    /// <summary>The name under which analytics know that it goes on.</summary>
    public virtual string TrackedAs => Type;

    /// <summary>How the names of its ways in begin.</summary>
    protected virtual string? AccessName => null;

    /// <summary>Why the prize was paid.</summary>
    protected virtual string RewardSource => Type;

    public EventProgress Progress => progress ??= new(Type);
    public bool IsCollected => Progress.IsCollected;
    public virtual bool IsReady => Reward != null && Done >= Goal && !IsCollected && !IsLost;

    /// <summary>Something waits there for the player, usually the prize.</summary>
    public virtual bool HasNews => IsReady;

    /// <summary>Among the events that go on.</summary>
    public virtual bool IsShown => IsOn && !IsCollected;

    /// <summary>Of what is to be done; null when there is time enough.</summary>
    public virtual DateTime? TimeEnd => Run?.timeEnd;

    /// <summary>What the player does now may count.</summary>
    public virtual bool IsInPlay => Goal > 0;

    /// <summary>Also in packs and daily challenges.</summary>
    public virtual bool CountsEverywhere => false;

    /// <summary>The level in play counts for it only if it is complete by then.</summary>
    public virtual TimeSpan? LevelTimeLeft => null;

    /// <summary>The level in play is one of those that it asks more of.</summary>
    public virtual bool HasLevel => LevelTimeLeft != null;

    /// <summary>Over for the player without a prize.</summary>
    public virtual bool IsLost => false;

    /// <summary>The time is up, and the player hasn't seen yet how it ended, whichever way it went. For events that others may win.</summary>
    public virtual bool IsOver => false;

    /// <summary>Players are told of its next run. Offers come unannounced.</summary>
    public virtual bool IsAnnounced => App.Meta.supportsEvents && NextRun?.GetPhase() == GameEventV2.Phase.Advertised;

    /// <summary>What was won can still be collected when the time is up.</summary>
    public override bool IsOn => App.Meta.supportsEvents && Run is { IsOpen: true } run
        && run.GetPhase() is var phase && (phase == GameEventV2.Phase.Running && !IsLost || phase == GameEventV2.Phase.Ended && IsReady);

    protected JsonDictionary Economy => Run?.Economy ?? new();

    /// <summary>What the server tells this player beside the settings.</summary>
    protected JsonDictionary Data => Run?.Data ?? new();

    /// <summary>Counts only in levels of the player's own way, and until the prize is won.</summary>
    protected bool IsCounting => PlayMode.IsNormal && !IsCollected && IsRunning;

    protected bool IsRunning => Run?.GetPhase() == GameEventV2.Phase.Running;

    internal void Take(GameEventV2? run)
    {
        var isNews = (run?.id, run?.serverTimestamp) != (Run?.id, Run?.serverTimestamp);
        Run = run;
        if (run == null)
            return;
        if (Progress.Follow(run.serverTimestamp))
            Begin();
        // Its no may be older than the payment.
        if (Data.getBool(Rewarded))
            Progress.IsCollected = true;
        else if (IsCollected && isNews)
            Tell(new() { [Rewarded] = true });
        OnRunUpdated();
    }

    /// <summary>A new run: the player has done nothing yet.</summary>
    protected virtual void Begin() { }

    /// <summary>The server has told of the run, again or for the first time.</summary>
    protected virtual void OnRunUpdated() { }

    /// <summary>Tells the server of the player's progress.</summary>
    /// <param name="sent">Whether it has taken it.</param>
    protected void Send(Dictionary<string, object> data, Action<bool>? sent = null)
    {
        if (Run != null)
            GameEventsManager.Instance?.PutUpdate(Run.id, data, sent);
    }

    /// <summary>Sends what another device has to know, until the server has taken it: else the same could be won there again.</summary>
    protected void Tell(Dictionary<string, object> data)
    {
        var run = Run?.id;
        Send(data, isTaken =>
        {
            if (!isTaken)
                After(SecondsBetweenTries, () => Again(run, data));
        });
    }

    void Again(int? run, Dictionary<string, object> data)
    {
        if (Run?.id == run)
            Tell(data);
    }

    public virtual void Open() => Open(null);

    public void Open(Action? closed)
    {
        Progress.IsSeen = true;
        AmplitudePluginHelper.LastFeatureAccessPoint = WayIn;
        var popup = MakePopup();
        (popup.Closed, popup.Sound) = (closed, Type);
        Popups.Open(popup);
    }

    /// <summary>Each has its own, wherever it has something to say.</summary>
    internal void PlaySound() => AudioController.Sounds?.PlayGameSpecificSound(Type, 0);

    /// <summary>The lobby is called "home" in some of the names.</summary>
    FeatureAccessPoints WayIn => (SceneDictator.IsInGameScene() ? new[] { "gameplay" } : ["lobby", "home"])
        .Max(place => Enum.TryParse<FeatureAccessPoints>($"{AccessName}_{place}_event_button", out var point) ? point : FeatureAccessPoints.EMPTY);

    /// <summary>What it opens: for events with more to show than a goal and a prize.</summary>
    protected virtual Popup MakePopup() => new EventPopup { Event = this };

    /// <summary>Over a prize that waits.</summary>
    public virtual string WonText => Localization.Localize("event_won", "You've done it! Collect your reward!");

    /// <summary>Between its explanation and its progress.</summary>
    public virtual SceneObject? Details() => null;

    /// <summary>In the list of all events.</summary>
    public virtual SceneObject RowView(float width, float height) => EventLook.Bar(this, width, height);

    /// <summary>Pays what was won, once. A bonus game counts as collected when it has paid.</summary>
    public bool Collect()
    {
        if (!IsReady || Reward is not { } reward)
            return false;
        if (reward.Game != BonusGame.None)
            return Features.Any(feature => feature.Play(reward.Game, RewardSource, OnCollected));
        OnCollected();
        reward.Pay(RewardSource);
        return true;
    }

    /// <summary>The prize is paid, in this frame. Usually that is all there is to win.</summary>
    protected virtual void OnCollected() => Conclude();

    /// <summary>There is nothing more to win in this run, also on the player's other devices.</summary>
    protected void Conclude()
    {
        Progress.IsCollected = true;
        Tell(new() { [Rewarded] = true });
    }

    /// <summary>The player has seen that there is no prize.</summary>
    public void AcceptDefeat()
    {
        if (IsOver && Reward == null)
            Conclude();
    }

    /// <summary>On arrival the player is told how it ended.</summary>
    /// <typeparam name="T">The popup that tells it.</typeparam>
    protected IEnumerable<StartPopup> TellResultIn<T>() where T : Popup => [new(StartStep.LiveEvents, StartKind.News, _ =>
    {
        if (IsOver && !Popups.IsOpen<T>())
            Open();
    })];

    /// <summary>For trying it out: all is done that the goal asks for.</summary>
    public virtual void Win() { }

    /// <summary>Another word or level for the goal.</summary>
    protected void Succeed() => Progress.Succeed();
}
