using System.Collections;

namespace Game;

/// <summary>
/// The level that the player is on, for each way to play. It stays, with its progress, until it is completed, another player level is due, or the
/// language changes, whatever happens to the game in between.
/// </summary>
public static class PlayingLevel
{
    /// <summary>The parameter that names the pack.</summary>
    public const string CategoryId = "catid";

    static readonly Dictionary<GameplayMode, GameLevel> gameLevels = [];
    static readonly Dictionary<string, GameLevel> packLevels = [];

    /// <summary>The world and the entry that the levels were read from.</summary>
    static (int World, string Key)? initialized;

    public static string PP_Data => App.getBehavior.gameplayBehavior.GetCurrentLevelPlayerPrefKey();

    /// <param name="parameters">For category packs, the pack's id as "catid".</param>
    public static GameLevel? GetLevel(GameplayMode currentMode, Dictionary<string, object>? parameters)
    {
        Initialize();
        return currentMode != GameplayMode.CategoryPacks ? gameLevels.GetValueOrDefault(currentMode)
            : PackOf(parameters) is { } pack ? packLevels.GetValueOrDefault(pack)
            : null;
    }

    public static void SetLevel(GameplayMode currentMode, GameLevel level, Dictionary<string, object>? parameters, bool skipSaving)
    {
        Initialize();
        if (level.language.Length == 0)
            level.language = App.Meta.GetCurrentLanguage();
        if (currentMode != GameplayMode.CategoryPacks)
            gameLevels[currentMode] = level;
        else if (PackOf(parameters) is { } pack)
            packLevels[pack] = level;
        else
            Log.Error("[PlayingLevel] No id specified when saving category level.");
        if (!skipSaving)
            Save();
    }

    public static void CompleteLevel(GameplayMode mode, Dictionary<string, object>? parameters)
    {
        if (GetLevel(mode, parameters) is { } level)
            level.completed = true;
        Save();
    }

    public static GameLevel? GetCurrentDailyChallengeLevel() => GetLevel(GameplayMode.DailyChallenges, null);
    public static GameLevel? GetMissedDailyChallengeLevel() => GetLevel(GameplayMode.MissedDailyChallenges, null);

    /// <summary>The level of normal progression, if one was chosen and isn't done with.</summary>
    public static GameLevel? GetUnfinishedLevel() =>
        GetLevel(GameplayMode.NormalProgression, null) is { completed: false } stored && stored.playerLevel == App.Player.level
            && stored.language == App.Meta.GetCurrentLanguage() ? stored : null;

    /// <summary>The level of normal progression; a new one is chosen when there is none to go on with.</summary>
    public static GameLevel GetLevelForPlayerLevel(int levelIndex, bool checkLevelSkip)
    {
        if (GetUnfinishedLevel() is { } stored)
            return stored;
        var level = ChapterManager.Instance.GetGameLevelForPlayerLevelFromChapter(-1, checkLevelSkip);
        level.playerLevel = App.Player.level;
        SetLevel(GameplayMode.NormalProgression, level, null, skipSaving: false);
        return level;
    }

    public static void Save()
    {
        Initialize();
        var stored = gameLevels.ToDictionary(level => level.Key.ToString(), level => level.Value.ToJSON());
        if (packLevels.Count > 0)
            stored[nameof(GameplayMode.CategoryPacks)] = Json.Write(packLevels.ToDictionary(pack => pack.Key, pack => pack.Value.ToJSON()));
        Preferences.SetText(PP_Data, Json.Write(stored));
        PreferenceSaver.SavePlayerPrefs();
    }

    static void Initialize()
    {
        var source = (Loop.Generation, PP_Data);
        if (initialized == source)
            return;
        initialized = source;
        gameLevels.Clear();
        packLevels.Clear();
        foreach (var (name, text) in Entries(Preferences.GetText(PP_Data)))
            if (name == nameof(GameplayMode.CategoryPacks))
                foreach (var (pack, level) in Entries(text))
                    Restore(level, packLevels, pack);
            else if (Enum.TryParse<GameplayMode>(name, out var mode) && Enum.IsDefined(mode))
                Restore(text, gameLevels, mode);
    }

    /// <summary>A text that holds no level, or one that was damaged, is left out: another level takes its place.</summary>
    static void Restore<T>(string text, Dictionary<T, GameLevel> levels, T key) where T : notnull
    {
        var level = new GameLevel();
        level.FromJSON(text);
        if (level.IsSound())
            levels[key] = level;
    }

    static IEnumerable<(string Key, string Text)> Entries(string json) =>
        Json.Read(json) is IDictionary map ? map.Keys.Cast<string>().Select(key => (key, LooseValue.TextOf(map[key]))) : [];

    static string? PackOf(Dictionary<string, object>? parameters) =>
        parameters?.GetValueOrDefault(CategoryId) is { } pack ? LooseValue.TextOf(pack) : null;
}
