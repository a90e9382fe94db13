namespace Game;

/// <summary>
/// A level's way from its first move to the next level, the same in every title: it tells features and analytics, moves the player on, pays a finished
/// chapter and opens what shows how it went. Each level's scene has one.
/// </summary>
public sealed class LevelFlow : SceneInstance<LevelFlow>
{
    PlayedLevel? level;
    bool isOver;

    Action? begun;

    /// <summary>Until the level's end is shown.</summary>
    DelayedCall? joy;

    /// <summary>The level is over: by its last move, or because another one takes its place.</summary>
    public event Action? Ended;

    /// <summary>The level in play, or just played; null outside levels.</summary>
    public static PlayedLevel? Current => instance?.level;

    /// <summary>The level is won, lost or left: nothing more is accepted.</summary>
    public static bool IsOver => instance is { isOver: true };

    /// <summary>A level is being played: notices and requests choose their moment.</summary>
    public static bool IsBusy => instance is { level: not null, isOver: false };

    /// <summary>The level stands and answers to the player.</summary>
    public static void Begin(PlayedLevel level)
    {
        var flow = instance ?? throw new InvalidOperationException("A level needs a scene with its flow");
        (flow.level, flow.isOver) = (level, false);
        Track(level, isComplete: false);
        Features.Tell(feature => feature.OnLevelBegun(level));
        var waiting = flow.begun;
        flow.begun = null;
        Guard.Tell(waiting, static listener => listener());
    }

    /// <summary>At once in a level that has begun.</summary>
    public void WhenBegun(Action then)
    {
        if (level != null)
            then();
        else
            begun += then;
    }

    /// <summary>The level is won: the player moves on and is paid. Acts once.</summary>
    /// <param name="delay">Seconds that belong to the title's own joy, before the level's end is shown.</param>
    public static void Complete(float delay)
    {
        if (instance is not { isOver: false, level: { } level } flow)
            return;
        flow.isOver = true;
        // Analytics describe the level just played: they come before any progress.
        Track(level, isComplete: true);
        Features.Tell(feature => feature.OnLevelReported(level));

        var mode = PlayMode.Current;
        mode.Complete();
        Features.Tell(feature => feature.OnLevelCompleted(level));
        Guard.Tell(flow.Ended, static listener => listener());
        if (mode.IsChapterComplete && mode.PaysChapter)
            PayChapter(mode, until: flow);
        flow.joy = flow.After(delay, ShowEnd);
    }

    /// <summary>Shows the level's end at once.</summary>
    public static void SkipJoy()
    {
        if (instance?.joy is not { IsPending: true } joy)
            return;
        joy.Cancel();
        ShowEnd();
    }

    static void ShowEnd() => Popups.Open(App.Meta.LevelEnd(PlayMode.Current));

    /// <summary>The level is lost, or another one takes its place: nothing is paid.</summary>
    public static void Leave()
    {
        if (instance is not { isOver: false } flow)
            return;
        flow.isOver = true;
        Guard.Tell(flow.Ended, static listener => listener());
    }

    /// <summary>From the level's end to the next level, with a break between them where a feature has one.</summary>
    public static void GoOn()
    {
        if (!Features.Any(feature => feature.ShowBreak(Next)))
            Next();
    }

    /// <summary>As <see cref="GoOn"/>, after a look at the new chapter's landscape.</summary>
    public static void GoOnToNextChapter()
    {
        AudioController.Instance?.music?.PlayRandomMusicTrack(MusicType.Gameplay);
        if (instance is { } flow)
            NewLandscape.Show(flow, then: GoOn);
        else
            GoOn();
    }

    static void Next()
    {
        PlayMode.Current.GoOn();
        Features.Tell(feature => feature.OnLevelClosed());
    }

    static void Track(PlayedLevel level, bool isComplete)
    {
        var tracked = new Dictionary<string, object>();
        PlayMode.Current.Describe(tracked, isComplete);
        Features.Tell(feature => feature.Describe(level, isComplete, tracked));
        if (isComplete && !PlayMode.Current.IsApart)
            tracked["Hard"] = PlayMode.Current.IsHard;
        App.Tracker.track(isComplete ? Events.WG_LEVEL_COMPLETE : Events.WG_LEVEL_START, tracked);
    }

    static void PayChapter(PlayMode mode, LevelFlow until)
    {
        var baseReward = App.getGameEcon.ChapterClearedReward;
        var total = baseReward;
        var parameters = new Dictionary<string, object> { ["Base Reward"] = baseReward };
        foreach (var bonus in ChapterBonus.All.Where(bonus => bonus.IsEarned))
        {
            total += bonus.Reward;
            parameters[bonus.TrackedAs] = bonus.Reward;
        }
        Currency.Coins.Pay(total, mode.ChapterRewardSource, details: parameters);
        Currency.Coins.HoldBack(total, until);
    }
}
