namespace Game;

/// <summary>The level curves and word lists of the running title, and the levels built from them.</summary>
public partial class TKDataParser : MonoSingletonSelfGenerating<TKDataParser>
{
    public static string debug_lastReqResult = "n/a", debug_lastReqDetermination = "n/a";
    public static List<string> debug_extraRequiredWords = [];

    public static bool HasInitialized => false;

    /// <summary>Called after each completed load.</summary>
    public static Action? OnTKDataParseInit { get; set; }

    public string PathToGameResources => WGResources.gameResourcesPath;

    public List<GameLevel>? CurrentLevelCurveGameLevels => null;
    public int MaxPredefinedLevels => 1000;

    public void Initialize() { }
    public void ReInitialize() { }

    /// <summary>Asking for the instance is enough to make it.</summary>
    public void CallEmptyMethod() { }

    public bool IsWordUncommon(string word) => false;
    public int GetAllPossibleWordsCount() => 0;
    public int GetPossibleWordsCount(int numLetters) => 0;

    public GameLevel BuildLevelBasedOnWord(BuildLevelBasedOnWordParams buildParams) => new();
    public GameLevel BuildDynamicLevel(DynamicLevelBuildParams buildParams) => new();
    public GameLevel GetDynamicDailyChallengeLevel(DynamicLevelBuildParams buildParams) => BuildDynamicLevel(buildParams);

    public void SaveWorldData(IReadOnlyList<object?> data) { }
    public void SaveLevelsFromChaptersDict(IReadOnlyList<object?> chapters, string language) => Initialize();
}
