using System.Collections;

namespace Game;

/// <summary>The files are read on another thread, and only what needs them sooner waits for that.</summary>
public partial class LevelLibrary
{
    /// <summary>The files don't change while the program runs: a new world needn't read them again.</summary>
    static (LevelFiles Files, string Root, Task<LevelData> Data)? latest;

    LevelData data = new();
    Task<LevelData>? loading;
    bool initialized;

    public static bool HasInitialized => InstanceExists && Instance.initialized;

    /// <summary>Called after each completed load.</summary>
    public static Action? OnTKDataParseInit { get; set; }

    /// <summary>Starts the load, once.</summary>
    public void Initialize()
    {
        if (initialized || loading != null)
            return;
        PlayerVars.Load();
        var files = CrosswordTitle.Current.LevelsFor(App.Player.playerBucket, PathToGameResources);
        var language = Language;
        var languages = Localization.GetLanguageNames();
        if (latest is not { } known || known.Files != files || known.Root != Resources.Root)
            latest = (files, Resources.Root, Task.Run(() => Read(files, languages, language)));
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
        Guard.Tell(OnTKDataParseInit, static listener => listener());
    }

    static LevelData Read(LevelFiles files, IReadOnlyList<string> languages, string language)
    {
        var read = LevelData.Read(files, languages, buckets, featureBuckets);
        // The first level takes many times as long to build as later ones: let it be one that nobody waits for.
        if (read.WordsOf(language).Common.OfLength(6).FirstOrDefault() is { } word)
        {
            var (builder, wanted) = (new LevelBuilder(read.WordsOf(language), new(IsCrossword: true), new()), new BuildLevelBasedOnWordParams { levelWord = word, runWordRemoval = true });
            builder.Misfit(wanted);
            builder.CountAnswers(wanted);
            builder.Build(wanted);
        }
        return read;
    }
}
