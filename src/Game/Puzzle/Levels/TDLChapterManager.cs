namespace Game;

/// <summary>Decides which level is played at a player level.</summary>
public partial class TDLChapterManager : MonoSingletonSelfGenerating<TDLChapterManager>
{
    /// <summary>Raised when a level's completion is on record.</summary>
    public Action? OnLevelCompleted;

    public static int GetCurrentChapter() => ChapterBookLogic.GetCurrentCumulativeChapter(-1);
    public static int GetChapter(int level) => ChapterBookLogic.GetCurrentCumulativeChapter(level);
    public static int GetChapterWithinBook(int level) => ChapterBookLogic.GetCurrentChapter(level);
    public static int GetNumLevelsInCurrentChapter() => ChapterBookLogic.GetLevelsPerChapter(-1);

    /// <summary>Always of the player's own level.</summary>
    public static int GetCurrentLevelWithinChapter(int level) => ChapterBookLogic.GetLevelWithinChapter(-1);

    public static int GetCurrentChapterFirstLevel() => ChapterBookLogic.GetFirstLevelOfChapter(-1);
    public static int GetCurrentChapterLastLevel() => ChapterBookLogic.GetLastLevelOfChapter(-1);
    public static bool ChapterComplete => ChapterBookLogic.ShowChapterComplete(-1);

    public GameLevel? GetGameLevel(int playerLevel) => null;

    public GameLevel GetGameLevelForPlayerLevelFromChapter(int playerLevel, bool checkLevelSkip) => new()
    {
        word = "G|A|R|D|E|N", answers = "GEAR|READ|DEAR|RAGED|ANGER|GARDEN", extraWords = "AGE|AND|ARE|DEN|EAR|END|ERA|NAG|RAG|RAN|RED|AGED|DARE|DEAN|EARN|GRAND|GRADE|RANGE",
        coords = "0,0,0|0,3,1|3,1,0|0,1,1|2,4,1|4,0,0", gridSize = "7|7",
    };

    /// <summary>Call it once the player's level has been raised.</summary>
    public void LevelWasCompleted() => OnLevelCompleted?.Invoke();

    public void TrackLevelSkipLevelStart(string levelWord) { }
    public void TrackLevelSkipLevelComplete(float averageLevelWordCompletionTime) { }
    public void SaveData() { }

    protected override void OnCreated()
    {
        Object.Keep();
        Object.GetOrAdd<ChapterBookLogic>();
    }
}
