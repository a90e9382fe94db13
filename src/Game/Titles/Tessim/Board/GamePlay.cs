using System.Collections;
using Game;

namespace Tessim;

/// <summary>The rules of one board: what fits, what a move clears, and when the game is over. Screens listen to its events.</summary>
public sealed partial class GamePlay : Singleton<GamePlay>
{
    /// <summary>Lost tries at the level; a won one ends the count.</summary>
    public static int currentLevelFailCount;

    public List<GridCell> cellGrid = [];

    /// <summary>Above the board, for the piece under the finger.</summary>
    public SceneObject floatingShapesLayer = null!;

    public GameBoardGenerator board = null!;

    public event Action<Level>? OnLevelDataInitialized;

    /// <summary>A piece was placed, thrown away or used up.</summary>
    public event Action<ShapeInfo>? OnShapePlaced;

    public event Action<ShapeInfo>? OnShapeRotated;

    /// <summary>Tells whether one of the pieces fits somewhere, turned or not.</summary>
    public event Action<bool>? OnShapesChecked;

    /// <summary>After every move, also when it cleared nothing.</summary>
    public event Action<IReadOnlyList<Line>>? OnBlocksCleared;

    public event Action? OnGoalProgressUpdated;

    /// <summary>A powerup is being dragged, or no longer is.</summary>
    public event Action<bool>? OnPowerupMode;

    public event Action<PowerUpType>? OnPowerupUsed;

    /// <summary>Won or lost.</summary>
    public event Action<bool>? OnGameOver;

    public Level? CurrentLevel { get; private set; }
    public GameMode CurrentGameMode => CurrentLevel?.gameMode ?? GameMode.None;

    /// <summary>The game has ended, and nothing of it is kept any more.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Pieces may land on the board.</summary>
    public bool GridCellsInteractable { get; set; } = true;

    static BlockShapeSpawner? Tray => BlockShapeSpawner.Instance;

    public void Init(GameMode mode)
    {
        IsOver = false;
        CurrentLevel = GameProgressManager.LoadSavedGame(mode) is { } saved && (mode == GameMode.Zen || saved.levelId == App.Meta.PlayerLevel) ? saved : Begin(mode);
        board.GenerateBoard(CurrentLevel.gridLayout);
        Tray?.Init(CurrentLevel.usableShapeIds);
        GridCellsInteractable = true;
        OnLevelDataInitialized?.Invoke(CurrentLevel);
    }

    static Level Begin(GameMode mode)
    {
        var (player, level) = (MorvanePlayer.Instance, LevelManager.Instance.GetGameLevel(mode)!);
        player.ForgetRotations(mode);
        if (mode == GameMode.Zen)
            (player.zenModeScoreCurrent, player.zenModePiecesPlacedCurrent) = (0, 0);
        else if (level.levelId == 1)
        {
            // Together they fill a row.
            level.SetUsableShapeData(0, 3, BlockColorType.Color1);
            level.SetUsableShapeData(1, 2, BlockColorType.Color4);
            level.SetUsableShapeData(2, 15, BlockColorType.Color2);
        }
        return level;
    }

    public void Restart()
    {
        if (CurrentGameMode == GameMode.None)
            return;
        var mode = CurrentGameMode;
        GameProgressManager.ClearProgress(mode);
        Init(mode);
    }

    public void GameOver(bool success)
    {
        if (success)
            currentLevelFailCount = 0;
        // A lost level can be played on.
        IsOver = success || CurrentGameMode == GameMode.Zen;
        OnGameOver?.Invoke(success);
    }

    public void NotifyShapePlaced(ShapeInfo shape)
    {
        OnShapePlaced?.Invoke(shape);
        StartRoutine(CheckSoon());

        IEnumerator CheckSoon()
        {
            yield return Wait.EndOfFrame;
            CheckBoardStatus(shape.Object.ScreenPosition);
        }
    }

    public void NotifyShapeRotated(ShapeInfo shape)
    {
        Tray?.CheckIfAvailableShapesArePlaceable();
        MorvanePlayer.Instance.IncrementCurrentRotationsUsed(CurrentGameMode);
        OnShapeRotated?.Invoke(shape);
        Tray?.Keep();
        GameProgressManager.SaveGame();
    }

    internal void TellShapesChecked(bool canFit) => OnShapesChecked?.Invoke(canFit);
    internal void TellPowerupMode(bool isEntered) => OnPowerupMode?.Invoke(isEntered);

    public void HackGameOver(bool success) => GameOver(success);

    public void HackQuickGoNextLevel()
    {
        if (CurrentGameMode == GameMode.Challenge)
            App.Meta.PlayerLevel++;
        Restart();
    }
}
