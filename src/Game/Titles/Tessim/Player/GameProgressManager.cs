using Game;

namespace Tessim;

/// <summary>Keeps the game in play, one for each mode, and moves the player on when a level is won.</summary>
public sealed class GameProgressManager : Component
{
    const int EveryLevelTrackedUntil = 9, LaterLevelsTrackedEvery = 10;

    static string? GetPrefKeyForMode(GameMode mode) => mode switch { GameMode.Challenge => "hxr_savedlevel", GameMode.Zen => "hxr_savedlevel_zen", _ => null };

    public static bool HasSavedGame(GameMode mode) => GetPrefKeyForMode(mode) is { } key && Preferences.Has(key);

    /// <summary>A game that has ended isn't written back.</summary>
    public static void SaveGame()
    {
        if (GamePlay.Instance is { IsOver: false, CurrentLevel: { } level } && GetPrefKeyForMode(level.gameMode) is { } key)
            Preferences.SetText(key, level.ToString());
        App.Player.SaveState();
    }

    public static Level? LoadSavedGame(GameMode mode) =>
        GetPrefKeyForMode(mode) is { } key && Preferences.GetText(key) is { Length: > 0 } text ? Level.Parse(text) : null;

    public static void ClearProgress(GameMode mode)
    {
        var player = MorvanePlayer.Instance;
        player.levelPowerupUsed.Clear();
        player.levelPowerupFreeUsed = 0;
        if (GetPrefKeyForMode(mode) is { } key)
            Preferences.Delete(key);
        App.Player.SaveState();
    }

    protected override void OnStarted() => GamePlay.Instance!.OnGameOver += OnGameOver;

    protected override void OnPause(bool paused)
    {
        if (paused)
            SaveGame();
    }

    void OnGameOver(bool success)
    {
        var (player, mode) = (MorvanePlayer.Instance, GamePlay.Instance!.CurrentGameMode);
        if (mode == GameMode.Challenge && !success)
        {
            player.consecutiveGameFails++;
            SaveGame();
            return;
        }
        if (mode == GameMode.Challenge)
        {
            player.consecutiveGameFails = 0;
            TrackLevelComplete(GamePlay.Instance.CurrentLevel!);
            AdvanceLevelLogic();
        }
        ClearProgress(mode);
    }

    static void AdvanceLevelLogic()
    {
        var level = ++App.Meta.PlayerLevel;
        if (level <= EveryLevelTrackedUntil || level % LaterLevelsTrackedEvery == 0)
            App.Tracker.track($"{Events.LEVEL_REACHED}_{level}");
    }

    static void TrackLevelComplete(Level level)
    {
        var player = MorvanePlayer.Instance;
        App.Tracker.track("Level Complete", new()
        {
            ["Current Lvl"] = $"{LevelManager.GetChapterIdFromPlayerLevel(level.levelId)}-{level.levelId}",
            ["Free Powerup Used"] = player.levelPowerupFreeUsed > 0 ? "True" : "False",
            ["Mode"] = MorvaneGameEcon.Instance.IsEasyMode() ? "Easy" : "Default",
            ["Powerup Trash Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Trash),
            ["Powerup Bomb Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Bomb),
            ["Powerup Rainbow Used"] = player.GetPowerupAmountUsedThisLevel(PowerUpType.Fill),
            ["Rotations Used"] = player.currentRotationsUsed.GetValueOrDefault(level.gameMode),
            ["Rotation Prompt"] = player.rotationPrompted.GetValueOrDefault(level.gameMode),
        });
    }
}
