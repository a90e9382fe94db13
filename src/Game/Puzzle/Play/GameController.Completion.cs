namespace Game;

public partial class GameController
{
    const int EveryLevelTrackedUntil = 9, LaterLevelsTrackedEvery = 10;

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
        TrackLevelComplete(GetLevelWord());

        var pays = Progress();
        WordGameEventsController.Instance?.OnLevelComplete(1);
        onLevelComplete?.Invoke();
        if (pays && IsChapterComplete)
            PayChapterReward();

        Timer.Schedule(this, levelCompleteDelay, () => WindowManager.Instance?.ShowPopup<LevelCompletePopup>(showNext: false)?.ShowWithEffects());
        ClearLevelTrackingProgress();
        GenericNotificationsManager.CancelLevelAnswerNotification();
        MysteryGiftManager.Instance?.OnPlayerLevelUp();
    }

    /// <summary>Moves the player on. True when a chapter that ends here brings coins; at the end of a book the book is the reward.</summary>
    bool Progress()
    {
        if (Packs is { } packs)
        {
            packs.OnLevelComplete();
            return packs.IsChapterCompleted && !packs.IsPackNewlyCompleted;
        }
        AdvanceLevelLogic();
        ChapterManager.Instance.LevelWasCompleted();
        return !App.Meta.supportsLibrary || !ChapterBookLogic.ShowBookComplete(App.Player.level);
    }

    void AdvanceLevelLogic()
    {
        var properties = App.Player.Properties;
        if (properties.LevelsPlayedPostPurchase >= 0)
        {
            properties.LevelsPlayedPostPurchase++;
            properties.Save(writePrefs: true);
        }
        PlayingLevel.CompleteLevel(GameplayMode.NormalProgression, null);
        App.Meta.PlayerLevel++;
        if (IsChapterComplete)
            BeginChapter(properties);

        var level = App.Meta.PlayerLevel;
        if (level <= EveryLevelTrackedUntil || level % LaterLevelsTrackedEvery == 0)
            App.Tracker.track($"level_{level}");
    }

    internal static string ChapterRewardSource => Packs != null ? "Category Chapter Complete" : "Chapter Complete";

    static void PayChapterReward()
    {
        var baseReward = App.getGameEcon.ChapterClearedReward;
        var total = baseReward;
        var parameters = new Dictionary<string, object> { ["Base Reward"] = baseReward };
        foreach (var bonus in new[] { ChapterBonus.OfParty, ChapterBonus.OfGala })
            if (bonus is { IsEarned: true })
            {
                total += bonus.Reward;
                parameters[bonus.TrackedAs] = bonus.Reward;
            }
        App.Player.AddCredits(total, ChapterRewardSource, externalParams: parameters);
    }
}
