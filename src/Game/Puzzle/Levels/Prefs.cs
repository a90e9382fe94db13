namespace Game;

public enum GameMode { Normal, Crossword }

/// <summary>Small values about the level in play and the player's hints, each under its own key. Nothing here asks for a save.</summary>
public static class Prefs
{
    public static int currentWorld => 0;

    /// <summary>Counted across books; follows normal progression in every mode.</summary>
    public static int currentChapter => ChapterManager.GetCurrentChapter();

    /// <summary>The place of the player's level within its chapter, from 1.</summary>
    public static int currentLevel => ChapterManager.GetCurrentLevelWithinChapter(-1);

    /// <summary>Progress towards the next reward for extra words.</summary>
    public static int extraProgress { get => SecretPreferences.GetInt("extra_progress"); set => SecretPreferences.SetInt("extra_progress", value); }

    /// <summary>How many extra words earn it.</summary>
    public static int extraTarget { get => SecretPreferences.GetInt("extra_target"); set => SecretPreferences.SetInt("extra_target", value); }

    public static int totalExtraAdded { get => SecretPreferences.GetInt("total_extra_added"); set => SecretPreferences.SetInt("total_extra_added", value); }

    public static GameMode currentGameMode
    {
        get => (GameMode)SecretPreferences.GetInt("current_game_mode");
        set => SecretPreferences.SetInt("current_game_mode", (int)value);
    }

    public static int freePlayLevel { get => SecretPreferences.GetInt("free_play_level", -1); set => SecretPreferences.SetInt("free_play_level", value); }

    public static bool HasUsedHintPicker
    {
        get => Properties.LifetimeHintPickers > 0;
        set => Properties.LifetimeHintPickers = value ? Properties.LifetimeHintPickers + 1 : 0;
    }

    public static bool HasUsedHintMega
    {
        get => Properties.LifetimeMegaHints > 0;
        set => Properties.LifetimeMegaHints = value ? Properties.LifetimeMegaHints + 1 : 0;
    }

    public static bool HasUsedHintCheck
    {
        get => Properties.LifetimeCheckHints > 0;
        set => Properties.LifetimeCheckHints = value ? Properties.LifetimeCheckHints + 1 : 0;
    }

    static PlayerProperties Properties => App.Player.Properties;

    public static int GetNumHint(int world, int subWorld, int level) => Preferences.GetInt($"numhint_used_{world}_{subWorld}_{level}");

    public static void AddToNumHint(int world, int subWorld, int level) =>
        Preferences.SetInt($"numhint_used_{world}_{subWorld}_{level}", GetNumHint(world, subWorld, level) + 1);

    public static void UsedHint(bool free)
    {
        if (free)
            Properties.LifetimeFreeHints++;
        else
            Properties.LifetimeHints++;
    }

    public static bool HasUsedHint() => Properties is { LifetimeHints: > 0 } or { LifetimeFreeHints: > 0 };
}
