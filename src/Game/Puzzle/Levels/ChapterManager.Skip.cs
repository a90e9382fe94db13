namespace Game;

/// <summary>How long levels take, and what quick players are spared for it.</summary>
public partial class ChapterManager
{
    const int LEVEL_SKIP_FIRST_LEVEL = 6, LEVEL_SKIP_LEVEL_LIMIT = 300;

    LevelSkip? levelSkip;
    double? levelStart;
    int levelCompletionInMillis;

    /// <summary>The main word of the level being played.</summary>
    public string levelWord { get; private set; } = "";

    public bool LevelCompletedInLessThanAverage { get; private set; }
    public string DebugFetchFromLevelSkipStatus { get; set; } = "";
    public string DebugLevelsToSkip => LevelSkip.DebugLevelsToSkip;
    public string DebugCurrentLevelSkipStatus => LevelSkip.DebugCurrentLevelSkipStatus;

    LevelSkip LevelSkip => levelSkip ??= new();

    public void TrackLevelSkipLevelStart(string levelWord)
    {
        (this.levelWord, levelStart, LevelCompletedInLessThanAverage) = (levelWord, Clock.RealNow, false);
    }

    /// <param name="averageLevelWordCompletionTime">Seconds; not above 0 when it isn't known.</param>
    public void TrackLevelSkipLevelComplete(float averageLevelWordCompletionTime)
    {
        levelCompletionInMillis = (int)((Clock.RealNow - (levelStart ?? Clock.RealNow)) * 1000);
        LevelCompletedInLessThanAverage = levelStart != null && levelCompletionInMillis < (int)(averageLevelWordCompletionTime * 1000);
        LevelSkip.Complete();
    }

    bool CanSkip(int number)
    {
        var (isPastTutorials, isBelowLimit, isEnglish, isEnabled) =
            (number >= LEVEL_SKIP_FIRST_LEVEL, number < LEVEL_SKIP_LEVEL_LIMIT, CurrentLanguage == "en", App.getGameEcon.levelSkipEnabled);
        var canSkip = isPastTutorials && isBelowLimit && isEnglish && isEnabled;
        DebugFetchFromLevelSkipStatus = $"Are we outside of Tutorial? {isPastTutorials}\nPlayer Level ({number}) is less than {LEVEL_SKIP_LEVEL_LIMIT}? {isBelowLimit}\n"
            + $"Is it in English? {isEnglish}\nlws knob enabled for bucket {App.Player.playerBucket}? {isEnabled}\nDid we fetch from Level Skip? {canSkip}\n";
        return canSkip;
    }

    GameLevel? NextWithSkips(int number, bool checkLevelSkip) =>
        LevelSkip.Next(LevelLibrary.Instance.GetFeatureLevelCurve(App.Player.playerBucket == "A" ? "D" : "E"), number - 1,
            checkLevelSkip && LevelCompletedInLessThanAverage ? levelCompletionInMillis : null);
}
