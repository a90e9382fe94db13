namespace Game;

public partial class GameController
{
    /// <summary>The last answer is placed: nothing more is accepted.</summary>
    public bool isGameComplete { get; private set; }

    public bool IsLevelComplete => isGameComplete;

    /// <summary>Acts once in a scene.</summary>
    public virtual void OnComplete()
    {
        if (isGameComplete)
            return;
        isGameComplete = true;

        // The analytics describe the level just played: they come before any progress.
        ChapterManager.Instance.TrackLevelSkipLevelComplete(gameLevel!.avgCompletionTime);
        TrackLevelComplete();

        var mode = PlayMode.Current;
        mode.Complete();
        Features.Tell(feature => feature.OnLevelCompleted(gameLevel));
        Guard.Tell(onLevelComplete, static listener => listener());
        if (mode.IsChapterComplete && mode.PaysChapter)
            PayChapterReward(mode);

        Timer.Schedule(this, levelCompleteDelay, () => Popups.Open(mode.ClearPopup()));
        ClearLevelTrackingProgress();
    }

    void PayChapterReward(PlayMode mode)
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
        Currency.Coins.HoldBack(total, until: this);
    }
}
