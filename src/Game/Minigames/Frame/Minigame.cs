using Game;

namespace QMB.Minigames;

/// <summary>
/// A small game. It deals a level when it is told to, and says whether the level was won or lost. All else — ranks, checkpoints, continues, windows, pause and
/// the way back — belongs to the frame around it.
/// </summary>
public abstract class Minigame<T> : Singleton<T>, IPlayable where T : Minigame<T>
{
    /// <summary>Played without the frame, as in a test.</summary>
    int ownLevel;

    bool isCovered;
    DelayedCall? next;

    /// <summary>From a won level to the next one.</summary>
    protected virtual float JoySeconds => 0.6f;

    /// <summary>Of the catalogue.</summary>
    protected abstract string Id { get; }

    protected MinigameManager? Frame { get; private set; }

    protected int Level => Frame?.GetCurrentPlayerLevel ?? ownLevel;

    /// <summary>A level was dealt and is neither won nor lost.</summary>
    protected bool IsRunning { get; private set; }

    /// <summary>The clock stands still: the level is over, or a window lies over the game.</summary>
    public bool IsPaused => !IsRunning || isCovered;

    /// <summary>The round isn't over, though one waits for the next try.</summary>
    protected virtual bool IsTryingAgain => false;

    bool IPlayable.IsOpen => !isCovered && (IsRunning || IsTryingAgain);
    IEnumerable<string> IPlayable.NextMove(bool wins) => IsPaused ? [] : NextMove(wins);

    /// <summary>Deals this level and begins it.</summary>
    protected abstract void StartLevel(int level);

    /// <summary>The player has paid to go on after a lost level. Where the level can go on, it does; else it begins anew.</summary>
    protected virtual void ContinueLevel() => StartLevel(Level);

    /// <summary>Begins anew at the last flag.</summary>
    protected virtual void RestartLevel() => StartLevel(Level);

    /// <summary>What a player would do next, as lines of a script.</summary>
    protected abstract IEnumerable<string> NextMove(bool wins);

    /// <summary>What analytics learn of a visit beside the usual.</summary>
    protected virtual void Describe(Dictionary<string, object> tracked) { }

    /// <summary>A window of the frame has come over the game, or is gone.</summary>
    protected virtual void OnCovered(bool isCovered) { }

    protected override void OnStarted()
    {
        if (MinigameManager.Instance is { } frame && MinigameManager.CurrentMinigameId == Id)
        {
            Frame = frame;
            frame.OnContinueMinigame += () => Begin(ContinueLevel);
            frame.OnRestartMinigame += () => Begin(RestartLevel);
            frame.OnCheckpointRankUpContinue += () => Begin(Deal);
            frame.OnInjectTracking += Describe;
            frame.TogglePopupWindow += Cover;
        }
        else
            Log.Warning($"{Id} is played without its frame");
        Begin(Deal);
    }

    protected void Win()
    {
        if (!IsRunning)
            return;
        MinigameAudioController.Instance?.PlayGameSpecificSound("Win");
        if (Pass())
            Rest(JoySeconds, Deal);
    }

    /// <summary>A level is won on the way, and play goes on without a stop. False when a flag or a new rank is shown first; another run begins after it.</summary>
    protected bool Pass()
    {
        if (!IsRunning)
            return false;
        ownLevel++;
        IsRunning = Frame?.HandleLevelComplete() != true;
        MinigamesCheckpointSlider.Instance?.UpdateUI();
        return IsRunning;
    }

    /// <summary>Nothing counts for a moment, so that one sees what happened.</summary>
    protected void Rest(float seconds, Action then)
    {
        IsRunning = false;
        next = After(seconds, () => Begin(then));
    }

    protected void Lose()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        MinigameAudioController.Instance?.PlayGameSpecificSound("Lose");
        if (Frame is { } frame)
            frame.HandleLevelFailed();
        else
            Begin(Deal);
    }

    protected void Deal() => StartLevel(Level);

    void Begin(Action deal)
    {
        next?.Cancel();
        IsRunning = true;
        deal();
        MinigamesCheckpointSlider.Instance?.UpdateUI();
    }

    void Cover(bool isShown)
    {
        isCovered = isShown;
        OnCovered(isShown);
    }
}
