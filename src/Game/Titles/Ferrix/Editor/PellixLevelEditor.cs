using System.Collections;
using Game;

namespace Ferrix;

/// <summary>
/// For those who draw levels, on test devices: changes the level on the board, plays it, and writes it back into the level file that the game reads. Each
/// level begins in edit mode while it is on.
/// </summary>
public static class PellixLevelEditor
{
    /// <summary>Levels open to be changed.</summary>
    public static bool levelEditEnabled { get; private set; }

    /// <summary>The level is tried out.</summary>
    public static bool isInPlayMode { get; private set; }

    public static bool isInEditMode => levelEditEnabled && !isInPlayMode;

    /// <summary>The level being changed. Nothing of it is kept before it is saved.</summary>
    public static FerrixLevelData? curData { get; set; }

    public static void QAHack_ToggleEditMode()
    {
        levelEditEnabled = !levelEditEnabled;
        (isInPlayMode, curData) = (false, null);
    }

    public static void SwitchToEditMode() => Restart(playing: false);
    public static void SwitchToPlayMode() => Restart(playing: true);

    /// <summary>Another level opens.</summary>
    public static void ChangeLevel(int level)
    {
        if (level < 1)
            return;
        App.Meta.PlayerLevel = level;
        App.Player.SaveState();
        ResetLevelData();
    }

    /// <summary>As it is stored.</summary>
    public static void ResetLevelData()
    {
        curData = FerrixDataParser.Instance.GetLevelData(App.Meta.PlayerLevel);
        SwitchToEditMode();
    }

    /// <summary>The board shows the changed level.</summary>
    static void Restart(bool playing)
    {
        isInPlayMode = playing;
        if (FerrixController.Instance is not { } controller || FerrixGameUIController.Instance is not { } board)
            return;
        curData ??= FerrixDataParser.Instance.GetLevelData(App.Meta.PlayerLevel);
        var level = new FerrixLevelData(curData) { level = App.Meta.PlayerLevel };
        level.InitializeLetterData(FerrixGameUIController.UseEasyLetters);
        controller.currentGame.Begin(level);
        board.Init(level);
    }

    /// <summary>A copy of the last column, or a first one.</summary>
    public static void AddCol()
    {
        const int height = 4;
        if (curData is not { } level || level.colData.Count >= FerrixGameUIController.MAX_COLUMNS)
            return;
        level.colData.Add(level.colData.Count > 0 ? new(level.colData[^1]) { Id = level.colData.Count } : new(0, new Dictionary<string, object> { ["mch"] = height }));
        SwitchToEditMode();
    }

    public static void DeleteCol(ColData column)
    {
        if (curData is not { } level || !level.colData.Remove(column))
            return;
        for (var i = 0; i < level.colData.Count; i++)
            level.colData[i].Id = i;
    }

    /// <summary>What differs from the stored level, a line for each.</summary>
    public static string getDiff()
    {
        if (curData is not { } edited || FerrixDataParser.Instance.GetPredefinedLevel(App.Meta.PlayerLevel) is not { } stored)
            return "";
        var lines = new List<string>();
        if (edited.petsRequired != stored.petsRequired)
            lines.Add($"Pets Required changed from {stored.petsRequired} to {edited.petsRequired}");
        if (edited.colData.Count != stored.colData.Count)
            lines.Add($"Total cols {(edited.colData.Count < stored.colData.Count ? "reduced" : "increased")}! from {stored.colData.Count} to {edited.colData.Count}");
        foreach (var (index, (before, now)) in stored.colData.Zip(edited.colData).Index())
        {
            if (before.initialPet != now.initialPet)
                lines.Add($"Col {index + 1} initial pet was {before.initialPet} but now it is {now.initialPet}");
            if (Tiles(before) != Tiles(now))
                lines.Add($"Col {index + 1} tile data was {Tiles(before)} but now it is {Tiles(now)}");
        }
        return string.Concat(lines.Select(line => line + "\n"));

        static string Tiles(ColData column) => string.IsNullOrEmpty(column.letters) ? ColData.InitializeTilePropertyData(column.maxHeight) : column.letters;
    }

    /// <summary>Into the file that the levels were read from, with all that a level has. Levels without a record there stay as they are.</summary>
    public static bool UpdateLevelData(int level, FerrixLevelData data)
    {
        var parser = FerrixDataParser.Instance;
        var levels = parser.getLevelChapterData(level);
        var index = levels.FindIndex(stored => FerrixDataParser.IsLevel(stored, level));
        if (index < 0 || parser.LoadedFile is not { } file)
            return false;
        var record = new FerrixLevelData(data) { level = level }.ToSerializableDictionary();
        record["prq"] = data.petsRequired;
        // Letters that were drawn by chance are drawn anew each time.
        foreach (var column in ((IEnumerable)record["c"]!).OfType<IDictionary>())
            column.Remove("ldt");
        levels[index] = record;
        WriteCachedData(file, new() { ["ch"] = $"{parser.GetChapterForPlayerLevel(level)}", ["lvl"] = levels });
        return true;
    }

    static void WriteCachedData(string file, Dictionary<string, object> chapter)
    {
        FerrixDataParser.Write(file, Json.Write(chapter));
        Log.Info($"writing new data of:\n{file}");
    }
}
