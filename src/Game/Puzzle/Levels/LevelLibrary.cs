using System.Collections;

namespace Game;

/// <summary>The level curves and word lists of the running title, and the levels made of them.</summary>
public partial class LevelLibrary : SelfMadeSingleton<LevelLibrary>
{
    const string English = "en", Spanish = "es";

    /// <summary>Curves of normal progression, and those that a quick player skips levels in.</summary>
    static readonly string[] buckets = ["A", "B"], featureBuckets = ["D", "E"];

    readonly Dictionary<string, Dictionary<int, HashSet<string>>> allKnownWords = [];
    readonly List<LevelCurve> knownLevelCurves = [], featureLevelCurves = [];
    int maxPredefinedLevels = 1000;

    public PlayerVars PlayerVars { get; } = new();

    public static string PathToGameResources => GameResources.gameResourcesPath;

    public int MaxPredefinedLevels
    {
        get => Language == Spanish ? 1000 : maxPredefinedLevels;
        set => maxPredefinedLevels = value;
    }

    /// <summary>The curve of the player's language and group.</summary>
    public List<GameLevel>? CurrentLevelCurveGameLevels
    {
        get => GetLevels(Language, App.Player.playerBucket);
        set => SetLevels(Language, App.Player.playerBucket, value ?? []);
    }

    static string Language => App.Meta.GetCurrentLanguage();

    internal WordGroups Words
    {
        get
        {
            AwaitFiles();
            return data.WordsOf(Language);
        }
    }

    public List<GameLevel>? GetLevels(string language, string bucket)
    {
        if (GetLevelCurve(language, bucket) is { } curve)
            return curve.Levels;
        Log.Error($"Could not find chapter data for language {language} bucket {bucket}");
        return null;
    }

    public void SetLevels(string language, string bucket, IEnumerable<GameLevel> levels) => AddOrUpdateKnownLevelCurve(new(language, bucket, [.. levels]));

    public List<GameLevel> GetFeatureLevelCurve(string bucket)
    {
        if (GetFeatureLevelCurve(Language, bucket) is { } curve)
            return curve.Levels;
        Log.Error($"Could not find feature level curve for language {Language} bucket {bucket}");
        return [];
    }

    public LevelCurve? GetLevelCurve(string lang, string bucket) => Find(knownLevelCurves, lang, bucket);
    public LevelCurve? GetFeatureLevelCurve(string lang, string bucket) => Find(featureLevelCurves, lang, bucket);
    public void AddOrUpdateKnownLevelCurve(LevelCurve curve) => AddOrUpdate(knownLevelCurves, curve);
    public void AddOrUpdateFeatureLevelCurve(LevelCurve curve) => AddOrUpdate(featureLevelCurves, curve);

    public static GameLevel ParseLevel(IDictionary record) => LevelFiles.ParseLevel(record, Language);

    /// <summary>The levels of all chapters, by their index.</summary>
    public static List<GameLevel> FlattenLevels(IDictionary chapters) =>
        [.. chapters.Values.OfType<IDictionary>().SelectMany(chapter => LevelFiles.ParseLevels(chapter, Language)).OrderBy(level => level.levelIndex)];

    public bool IsWordUncommon(string word) => Words.Uncommon.Contains(word.Replace("|", ""));

    /// <summary>The words that the player may be asked for, by their length.</summary>
    public IReadOnlyDictionary<int, HashSet<string>> AllKnownWords
    {
        get
        {
            if (!allKnownWords.TryGetValue(Language, out var known))
                allKnownWords[Language] = known = (CurrentLevelCurveGameLevels ?? []).Take(1..MaxPredefinedLevels)
                    .SelectMany(level => GameLevel.WordsOf(level.answers)).Concat(Words.Common.Lengths.SelectMany(Words.Common.OfLength))
                    .GroupBy(word => word.Length).ToDictionary(words => words.Key, words => words.ToHashSet());
            return known;
        }
    }

    public int GetAllPossibleWordsCount() => AllKnownWords.Values.Sum(words => words.Count);
    public int GetPossibleWordsCount(int numLetters) => AllKnownWords.GetValueOrDefault(numLetters)?.Count ?? 0;

    /// <summary>Where a level beyond the predefined ones lies.</summary>
    public LevelDefinition TranslateLevel(int playerLevel)
    {
        const int builtInChapters = 103, levelsPerChapter = 20;
        var level = playerLevel < 1 ? App.Player.level : playerLevel;
        var beyond = level - MaxPredefinedLevels - 1;
        return beyond < 0 || Language == Spanish ? new()
            : new() { Level = level, Chapter = builtInChapters + beyond / levelsPerChapter + 1, ChapterLevel = beyond % levelsPerChapter + 1 };
    }

    /// <summary>Levels come with the game; those of the server aren't kept.</summary>
    public void SaveWorldData(IReadOnlyList<object?> data) { }

    /// <inheritdoc cref="SaveWorldData"/>
    public void SaveLevelsFromChaptersDict(IReadOnlyList<object?> chapters, string language) => Initialize();

    LevelCurve? Find(List<LevelCurve> curves, string language, string bucket)
    {
        AwaitFiles();
        return curves.Find(curve => curve.Language == language && curve.Bucket == bucket);
    }

    void AddOrUpdate(List<LevelCurve> curves, LevelCurve curve)
    {
        AwaitFiles();
        curves.RemoveAll(known => known.Language == curve.Language && known.Bucket == curve.Bucket);
        curves.Add(curve);
    }
}
