namespace Game;

/// <summary>One level after another, in chapters and books.</summary>
public sealed class NormalProgression : PlayMode
{
    const int EveryLevelTrackedUntil = 9, LaterLevelsTrackedEvery = 10;

    public override GameplayMode Kind => GameplayMode.NormalProgression;

    public override GameLevel ChooseLevel() => PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: !Features.Any(feature => feature.PlaysHarderLevels));

    public override string LevelName => string.Format(Localization.Localize("level_#", "Level {0}"), App.Meta.PlayerLevel);

    public override bool IsChapterComplete => ChapterManager.ChapterComplete;

    /// <summary>At the end of a book the book is the reward.</summary>
    public override bool PaysChapter => !App.Meta.supportsLibrary || !ChapterBookLogic.ShowBookComplete(App.Player.level);

    public override void Complete()
    {
        var properties = App.Player.Properties;
        if (properties.LevelsPlayedPostPurchase >= 0)
        {
            properties.LevelsPlayedPostPurchase++;
            properties.Save(writePrefs: true);
        }
        PlayingLevel.CompleteLevel(Kind, null);
        App.Meta.PlayerLevel++;
        if (IsChapterComplete)
            GameController.BeginChapter(properties);

        var level = App.Meta.PlayerLevel;
        if (level <= EveryLevelTrackedUntil || level % LaterLevelsTrackedEvery == 0)
            App.Tracker.track($"{Events.LEVEL_REACHED}_{level}");
        ChapterManager.Instance.LevelWasCompleted();
    }
}
