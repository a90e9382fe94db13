/*
 * Loads the hand-made chapters into a dictionary by chapter id, which LevelManager asks before it
 * generates anything. LoadData first copies the levels from the resources to the player's folder,
 * then reads that folder, and last fills the gaps from the resources. A failed copy is therefore
 * only a warning.
 */
using System.Text;
using Game;

namespace Tessim;

/// <summary>The chapters that were made by hand. Their files are copied once for each version of the game to the player's data, and read from there.</summary>
public sealed class TessimDataParser : SelfMadeSingleton<TessimDataParser>
{
    const string PP_HasSynched = "PP_123j86_Sync", Source = "game/Tessim/Levels";

    readonly Dictionary<int, ChapterRef> chaptersReference = [];
    bool isInitialized;

    /// <summary>The highest level made by hand.</summary>
    public int TotalPredefinedLevels { get; private set; } = 20;

    /// <summary>
    /// LevelManager numbers generated chapters from this count plus one, so the ids made by hand
    /// must run from 1 without gaps.
    /// </summary>
    public int TotalPredefinedChapters => chaptersReference.Count;

    static string? Folder => Preferences.Folder is { } data ? Path.Combine(data, "levels") : null;

    public void Initialize()
    {
        if (isInitialized)
            return;
        LoadData();
        Object.Keep();
        isInitialized = true;
    }

    public void LoadData()
    {
        try
        {
            LoadFromResources();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The levels can't be copied: {exception.Message}");
        }
        LoadDataIntoMemory();
    }

    /// <summary>
    /// Null tells the caller that no chapter made by hand has this level.
    /// </summary>
    public ChapterRef? GetPredefinedChapterDataFromLevel(int levelId) => chaptersReference.Values.FirstOrDefault(chapter => chapter.Find(levelId) != null);
    public ChapterRef? GetPredefinedChapterFromChapterId(int chapterId) => chaptersReference.GetValueOrDefault(chapterId);

    protected override void OnCreated() => Initialize();

    static void LoadFromResources()
    {
        var version = DeviceIdPlugin.GetClientVersion();
        // Copies again when the version differs or the folder is gone; without a folder for data
        // there is nothing to do.
        if (Folder is not { } folder || Preferences.GetText(PP_HasSynched) == version && Directory.Exists(folder))
            return;
        foreach (var path in Resources.List(Source))
            OwnFiles.Write(Path.Combine(folder, Path.GetFileName(path) + ".txt"), Encoding.UTF8.GetBytes(Resources.Text(path)!));
        // Set only after the last file: if writing throws, the old mark stays and the copying is
        // tried again at the next load.
        Preferences.SetText(PP_HasSynched, version);
        PreferenceSaver.SavePlayerPrefs();
    }

    void LoadDataIntoMemory()
    {
        chaptersReference.Clear();
        // Sorted by name so that the outcome is the same each time: if two files hold the same
        // chapter id, the later one wins.
        if (Folder is { } folder && Directory.Exists(folder))
            foreach (var file in Directory.EnumerateFiles(folder, "*.txt").Order(StringComparer.Ordinal))
                Take(file, OwnFiles.Read(file) is { } bytes ? Encoding.UTF8.GetString(bytes) : "");
        // What was damaged there, or couldn't be copied, is whole in the game itself.
        foreach (var path in Resources.List(Source))
            if (ChapterRef.Parse(Resources.Text(path)!) is { } chapter)
                chaptersReference.TryAdd(chapter.chapterId, chapter);
        // LastLevel can be relied on because Parse refuses chapters without levels and sorts the
        // others. Without chapters this is 0, and generated levels start at 1.
        TotalPredefinedLevels = chaptersReference.Values.Select(chapter => chapter.LastLevel.levelId).DefaultIfEmpty().Max();
    }

    void Take(string file, string text)
    {
        // A chapter whose id isn't above 0 is passed over without a warning.
        if (ChapterRef.Parse(text) is not { } chapter)
            Log.Warning($"{Path.GetFileName(file)} holds no chapter");
        else if (chapter.chapterId > 0)
            chaptersReference[chapter.chapterId] = chapter;
    }
}
