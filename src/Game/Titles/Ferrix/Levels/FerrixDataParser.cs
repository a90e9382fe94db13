using System.Collections;
using System.Text;
using Game;

namespace Ferrix;

/// <summary>
/// Gives the level of each number: the first hundred are drawn, a set for each half of the players, all others are made by chance. The drawn ones are
/// copied beside the saved game once; what is read, and what the level editor changes, are these copies.
/// </summary>
public sealed class FerrixDataParser : SelfMadeSingleton<FerrixDataParser>
{
    public const int PREDETERMINED_LEVELS = 100;
    const string PP_SAVED = "PP_SavedDataOnce", First = "Chapter0", Other = "Chapter0_b", LevelNumber = "lvl";

    readonly Dictionary<int, List<IDictionary>> chapterData = [];
    bool initd;

    /// <summary>The half of the players whose levels are loaded.</summary>
    string predefinedLevelBucket = "";

    /// <summary>The file that the present levels were read from.</summary>
    public string? LoadedFile { get; private set; }

    static string Bucket => App.Player.playerBucket.ToUpperInvariant();

    static string BuiltIn => $"game/{GameNames.Ferrix}/Levels/";

    protected override void OnCreated() => Object.Keep();

    protected override void OnStarted() => Init(forceInit: false);

    public void Init(bool forceInit)
    {
        if (initd && !forceInit)
            return;
        initd = true;
        LoadAllData();
    }

    /// <summary>A new one for each call.</summary>
    public FerrixLevelData GetLevelData(int level)
    {
        Init(forceInit: false);
        var data = level > PREDETERMINED_LEVELS ? null : GetPredefinedLevel(level);
        if (data == null && level <= PREDETERMINED_LEVELS)
            Log.Error($"Error retrieving predefined level {level} data.");
        data ??= FerrixLevelData.CreateRandom(level);
        data.InitializeLetterData(FerrixGameUIController.UseEasyLetters);
        return data;
    }

    public FerrixLevelData? GetPredefinedLevel(int level)
    {
        if (predefinedLevelBucket != Bucket)
            Init(forceInit: true);
        return chapterData.Values.Select(levels => levels.Find(stored => IsLevel(stored, level))).FirstOrDefault(found => found != null) is { } record ? new(record) : null;
    }

    public void LoadAllData()
    {
        if (!Preferences.Has(PP_SAVED) && Preferences.Folder != null)
        {
            foreach (var resource in Resources.List(BuiltIn))
                Write(Path.GetFileName(resource), Resources.Text(resource)!);
            Preferences.SetInt(PP_SAVED, 1);
            PreferenceSaver.SavePlayerPrefs();
        }
        LoadLevelsInMemory();
    }

    public void LoadLevelsInMemory()
    {
        chapterData.Clear();
        (predefinedLevelBucket, LoadedFile) = (Bucket, null);
        var (own, other) = predefinedLevelBucket == "B" ? (Other, First) : (First, Other);
        if (TryLoad(own))
            return;
        Log.Error($"FerrixDataParser: Could not find: {FileOf(own)}. Trying alternate.");
        if (!TryLoad(other))
            Log.Error($"FerrixDataParser: Could not find: {FileOf(other)} either. We're screwed?.");
    }

    /// <summary>The first one with this level; 0 when there is none.</summary>
    public int GetChapterForPlayerLevel(int level) => chapterData.FirstOrDefault(chapter => chapter.Value.Exists(stored => IsLevel(stored, level))).Key;

    public List<IDictionary> getLevelChapterData(int level) => chapterData.GetValueOrDefault(GetChapterForPlayerLevel(level)) ?? [];

    internal static bool IsLevel(IDictionary stored, int level) => LooseValue.TryRead<int>(stored[LevelNumber], out var number) && number == level;

    /// <summary>Writes the file whole or not at all, unless this game isn't kept anywhere.</summary>
    internal static void Write(string name, string text)
    {
        if (Preferences.Folder == null)
            return;
        try
        {
            OwnFiles.Write(FileOf(name), Encoding.UTF8.GetBytes(text));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{name} can't be written: {exception.Message}");
        }
    }

    /// <summary>A damaged file counts as missing. A game that isn't kept anywhere plays the built-in levels.</summary>
    bool TryLoad(string name)
    {
        var text = Preferences.Folder == null ? Resources.Text(BuiltIn + name) : OwnFiles.Read(FileOf(name)) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
        if (text == null || Json.Read(text) is not IDictionary chapter || chapter[LevelNumber] is not IList levels)
            return false;
        chapterData[LooseValue.Read(chapter["ch"], 0)] = [.. levels.OfType<IDictionary>()];
        LoadedFile = name;
        return true;
    }

    static string FileOf(string name) => Path.Combine(Preferences.Folder ?? "", name + ".txt");
}
