using System.Collections;

namespace Game;

/// <summary>The level curves and word lists of the running title, and the levels made of them. The files are read on another thread.</summary>
public partial class TKDataParser : MonoSingletonSelfGenerating<TKDataParser>
{
    const string English = "en", Spanish = "es";

    /// <summary>Curves of normal progression, and those that a quick player skips levels in.</summary>
    static readonly string[] buckets = ["A", "B"], featureBuckets = ["D", "E"];

    /// <summary>The files don't change while the program runs: a new world needn't read them again.</summary>
    static (LevelFiles Files, string Root, Task<LevelData> Data)? latest;

    readonly Dictionary<string, Dictionary<int, HashSet<string>>> allKnownWords = [];
    readonly List<LevelCurve> knownLevelCurves = [], featureLevelCurves = [];
    LevelData data = new();
    Task<LevelData>? loading;
    bool initialized;
    int maxPredefinedLevels = 1000;

    public static bool HasInitialized => InstanceExists && Instance.initialized;

    /// <summary>Called after each completed load.</summary>
    public static Action? OnTKDataParseInit { get; set; }

    public PlayerVars PlayerVars { get; } = new();

    public static string PathToGameResources => WGResources.gameResourcesPath;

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

    static string Language => App.getBehavior.metaGameBehavior.GetCurrentLanguage();

    WordGroups Words
    {
        get
        {
            AwaitFiles();
            return data.WordsOf(Language);
        }
    }

    /// <summary>Starts the load, once.</summary>
    public void Initialize()
    {
        if (initialized || loading != null)
            return;
        PlayerVars.Load();
        var files = new LevelFiles(App.Game, PathToGameResources, App.Player.playerBucket);
        var languages = App.getBehavior.metaGameBehavior.supportsSpanish ? Localization.GetLanguageNames() : [English];
        if (latest is not { } known || known.Files != files || known.Root != Resources.Root)
            latest = (files, Resources.Root, Task.Run(() => Read(files, languages)));
        loading = latest.Value.Data;
        StartRoutine(FinishLater());
    }

    /// <summary>Loads again, for another group of players.</summary>
    public void ReInitialize()
    {
        if (!initialized)
            return;
        initialized = false;
        Initialize();
    }

    /// <summary>Asking for the instance is enough to make it.</summary>
    public void CallEmptyMethod() { }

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

    protected override void OnCreated() => Object.Keep();

    protected override void OnStarted() => Initialize();

    /// <summary>A world that ends leaves nothing running behind it.</summary>
    protected override void OnDestroyed()
    {
        if (loading != null)
            Task.WaitAny(loading);
    }

    IEnumerator FinishLater()
    {
        yield return Wait.For(() => loading is null or { IsCompleted: true });
        AwaitFiles();
    }

    /// <summary>Holds the frame only when something needs the files before they are read.</summary>
    void AwaitFiles()
    {
        Initialize();
        if (loading == null)
            return;
        data = loading.GetAwaiter().GetResult();
        (loading, initialized) = (null, true);
        knownLevelCurves.Clear();
        knownLevelCurves.AddRange(data.Curves);
        featureLevelCurves.Clear();
        featureLevelCurves.AddRange(data.FeatureCurves);
        foreach (var bucket in featureBuckets.Where(bucket => GetFeatureLevelCurve(Language, bucket) == null))
            Log.Error($"Level Curve failed to load for feature bucket {bucket}");
        OnTKDataParseInit?.Invoke();
    }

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

    static LevelData Read(LevelFiles files, IReadOnlyList<string> languages)
    {
        var read = LevelData.Read(files, languages, buckets, featureBuckets);
        // The first level takes many times as long to build as later ones: let it be one that nobody waits for.
        if (read.WordsOf(English).Common.OfLength(6).FirstOrDefault() is { } word)
            new LevelBuilder(read.WordsOf(English), new(IsCrossword: true), new()).Build(new() { levelWord = word, runWordRemoval = true });
        return read;
    }
}
