namespace Game;

/// <summary>Knows the player's place in chapters and curve, and decides which level is played there.</summary>
public partial class ChapterManager : SelfMadeSingleton<ChapterManager>
{
    const int FirstDynamicLevel = 3;

    /// <summary>Raised when a level's completion is on record.</summary>
    public Action? OnLevelCompleted;

    public static bool ChapterComplete => ChapterBookLogic.ShowChapterComplete(-1);

    /// <summary>The levels of the current curve.</summary>
    public static int MaxPredefinedLevels => LevelLibrary.Instance.CurrentLevelCurveGameLevels?.Count ?? 0;

    /// <summary>From here on, levels are made while playing. The last one of the curve is never reached.</summary>
    public static int BeginDynamicLevels => Math.Max(FirstDynamicLevel, MaxPredefinedLevels);

    public static string CurrentLanguage => App.Meta.GetCurrentLanguage();

    static PlayerVars PlayerVars => LevelLibrary.Instance.PlayerVars;

    public static bool FinishedContent(int toCompare) => MaxPredefinedLevels < toCompare;

    public static int GetCurrentChapter() => ChapterBookLogic.GetCurrentCumulativeChapter(-1);
    public static int GetChapter(int level) => ChapterBookLogic.GetCurrentCumulativeChapter(level);
    public static int GetChapterWithinBook(int level) => ChapterBookLogic.GetCurrentChapter(level);
    public static int GetNumLevelsInCurrentChapter() => ChapterBookLogic.GetLevelsPerChapter(-1);

    /// <summary>Always of the player's own level.</summary>
    public static int GetCurrentLevelWithinChapter(int level) => ChapterBookLogic.GetLevelWithinChapter(-1);

    public static int GetCurrentChapterFirstLevel() => ChapterBookLogic.GetFirstLevelOfChapter(-1);
    public static int GetCurrentChapterLastLevel() => ChapterBookLogic.GetLastLevelOfChapter(-1);

    /// <summary>By its place in the curve, from 0.</summary>
    public GameLevel? GetGameLevel(int playerLevel) => LevelLibrary.Instance.CurrentLevelCurveGameLevels?.ElementAtOrDefault(playerLevel);

    public GameLevel? GetGameLevel(int playerLevel, string language, string bucket) => LevelLibrary.Instance.GetLevels(language, bucket)?.ElementAtOrDefault(playerLevel);

    /// <summary>Call it once the player's level has been raised.</summary>
    public void LevelWasCompleted()
    {
        if (App.Meta.PlayerLevel >= MaxPredefinedLevels)
            PlayerVars.plv_chapterWordLengths.Shuffle(LevelLibrary.Instance.Random);
        SaveData();
        OnLevelCompleted?.Invoke();
    }

    public void SaveData()
    {
        PlayerVars.Store(App.Meta.PlayerLevel >= MaxPredefinedLevels);
        App.Player.SaveState();
    }

    public void Debug_PrintPlayerVars() => Log.Error("word lengths array: " + Json.Write(PlayerVars.plv_chapterWordLengths));

    protected override void OnCreated()
    {
        Object.Keep();
        Object.GetOrAdd<ChapterBookLogic>();
    }
}
