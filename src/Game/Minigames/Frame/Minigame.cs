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

    bool IPlayable.IsOpen => !IsPaused;
    IEnumerable<string> IPlayable.NextMove(bool wins) => NextMove(wins);

    /// <summary>Deals this level and begins it.</summary>
    protected abstract void StartLevel(int level);

    /// <summary>The player has paid to go on after a lost level. Where the level can go on, it does; else it begins anew.</summary>
    protected virtual void ContinueLevel() => StartLevel(Level);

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
            frame.OnRestartMinigame += () => Begin(Deal);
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
        IsRunning = false;
        MinigameAudioController.Instance?.PlayGameSpecificSound("Win");
        ownLevel++;
        if (Frame?.HandleLevelComplete() != true)
            After(JoySeconds, () => Begin(Deal));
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

    void Deal() => StartLevel(Level);

    void Begin(Action deal)
    {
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
