using Game;

namespace Tessim;

/// <summary>Keeps the game in play, one for each mode, and moves the player on when a level is won.</summary>
public sealed class GameProgressManager : Component
{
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
        if (GamePlay.Instance!.CurrentGameMode == GameMode.Zen)
            ClearProgress(GameMode.Zen);
        else if (success)
            LevelFlow.Complete(StarJoy.Seconds);
        else
        {
            MorvanePlayer.Instance.consecutiveGameFails++;
            SaveGame();
        }
    }
}
