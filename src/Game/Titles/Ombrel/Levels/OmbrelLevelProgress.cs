using System.Text.Json.Serialization;
using Game;

namespace Ombrel;

/// <summary>What was done in the level in play, stored after each change. It belongs to one board at one player's level; that of another one is dropped.</summary>
public sealed class OmbrelLevelProgress
{
    const string LEVEL_PROGRESS_PREF_KEY = "kve_level_status", EXTRA_WORDS_PREF_KEY = "kve_extra_words";

    /// <summary>Of each tile, row by row.</summary>
    [JsonPropertyName("grid_tiles")] public List<Tile> gridTiles = [];

    /// <summary>Of each row of the answers: 1 for a letter that is shown, 0 for a hidden one.</summary>
    [JsonPropertyName("word_region_letters")] public List<string> wordRegionLetters = [];

    [JsonPropertyName("player_level")] public int playerLevel;
    [JsonPropertyName("level_code")] public string levelCode = "";
    [JsonPropertyName("tracking_level_complete")] public OmbrelTrackingLevelComplete tracking = new();

    /// <summary>Words that weren't asked for and have brought their letters: each does so once.</summary>
    [JsonIgnore] public List<string> extraWords = [];

    /// <summary>Begins anew when nothing was stored for this board.</summary>
    public static OmbrelLevelProgress Load(int playerLevel, OmbrelLevel level)
    {
        var saved = Json.Read<OmbrelLevelProgress>(Preferences.GetText(LEVEL_PROGRESS_PREF_KEY));
        if (saved == null || saved.playerLevel != playerLevel || saved.levelCode != level.GetUniqueId || saved.gridTiles.Count != level.Tiles.Count)
            return new() { playerLevel = playerLevel, levelCode = level.GetUniqueId };
        saved.extraWords = [.. PreferenceArrays.GetStringArray(EXTRA_WORDS_PREF_KEY)];
        return saved;
    }

    /// <summary>Brings the board to where it was.</summary>
    public void Restore(OmbrelLevel level)
    {
        foreach (var (tile, saved) in level.Tiles.Zip(gridTiles))
            (tile.fwords, tile.removedRepeated, tile.words) = (saved.fwords, saved.removedRepeated, saved.words);
    }

    public void Save(OmbrelLevel level, IEnumerable<string> rows)
    {
        (gridTiles, wordRegionLetters) = ([.. level.Tiles], [.. rows]);
        Preferences.SetText(LEVEL_PROGRESS_PREF_KEY, Json.Write(this));
        PreferenceArrays.SetStringArray(EXTRA_WORDS_PREF_KEY, [.. extraWords]);
        PreferenceSaver.SavePlayerPrefs();
    }

    public static void Delete() => Preferences.Delete(LEVEL_PROGRESS_PREF_KEY);
}

/// <summary>For the report at the level's end.</summary>
public sealed class OmbrelTrackingLevelComplete
{
    [JsonPropertyName("hints_used")] public int hintsUsed;
    [JsonPropertyName("extra_words_found")] public int extraWordsFound;
    [JsonPropertyName("trial_hints_used")] public int trialHintsUsed;
}
