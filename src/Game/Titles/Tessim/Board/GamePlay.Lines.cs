using Game;

namespace Tessim;

/// <summary>A full row or column.</summary>
public sealed record Line(bool IsRow, IReadOnlyList<GridCell> Cells);

public sealed partial class GamePlay
{
    /// <summary>From one tile to the next, and from one line of a move to the next.</summary>
    public const float StepSeconds = 0.03f, LineSeconds = 0.12f;

    GridLayout Layout => CurrentLevel!.gridLayout;

    IEnumerable<Line> Lines => Enumerable.Range(0, Layout.rowCount).Select(row => new Line(true, [.. cellGrid.Where(cell => cell.rowId == row && cell.isOn)]))
        .Concat(Enumerable.Range(0, Layout.columnCount).Select(column => new Line(false, [.. cellGrid.Where(cell => cell.columnId == column && cell.isOn)])));

    /// <summary>The lines that are full, or would be with these cells.</summary>
    public List<Line> FullLines(IReadOnlyCollection<GridCell>? filled = null) =>
        [.. Lines.Where(line => line.Cells.Count > 0 && line.Cells.All(cell => cell.isFilled || filled?.Contains(cell) == true))];

    /// <param name="origin">Where the piece fell, on the screen: lines break from there outwards.</param>
    public void CheckBoardStatus(Vector2 origin = default)
    {
        if (CurrentLevel == null || IsOver)
            return;
        BreakAllCompletedLines(FullLines(), origin);
        if (CurrentGameMode == GameMode.Challenge && CurrentLevel.goals?.All(goal => goal.IsMet) != false)
        {
            GameOver(true);
            return;
        }
        Tray?.FillShapeContainer();
        GameProgressManager.SaveGame();
    }

    void BreakAllCompletedLines(List<Line> lines, Vector2 origin)
    {
        foreach (var (number, line) in lines.Index())
        {
            UpdateGoalProgress(line.Cells, line);
            var byDistance = line.Cells.OrderBy(cell => Vector2.DistanceSquared(cell.Object.ScreenPosition, origin)).ToArray();
            foreach (var (index, cell) in byDistance.Index())
                cell.ClearCell(Block.FallSeconds + index * StepSeconds + number * LineSeconds);
        }
        OnBlocksCleared?.Invoke(lines);
    }

    /// <summary>Counts what these cells bring, before they are cleared.</summary>
    /// <param name="line">Null for cells that a bomb clears.</param>
    public void UpdateGoalProgress(IReadOnlyCollection<GridCell> cells, Line? line = null)
    {
        var hasChanged = false;
        foreach (var goal in CurrentLevel?.goals ?? [])
        {
            var gain = goal.goalType switch
            {
                Goal.GoalType.ClearRows => line is { IsRow: true } || line?.Cells.Count == 1 ? 1 : 0,
                Goal.GoalType.ClearColumns => line is { IsRow: false } || line?.Cells.Count == 1 ? 1 : 0,
                Goal.GoalType.ClearJellies => cells.Count(cell => cell.hasDot),
                Goal.GoalType.ClearStones => cells.Count(cell => cell is { hasStone: true, blockData.breaksRequired: < GridCell.STONE_BLOCK_BREAK_LIMIT }),
                Goal.GoalType.RemoveBlocks => cells.Count(cell => cell.isFilled && (cell.blockData.fillColorType == BlockColorType.ColorRainbow || cell.blockData.fillColorType == goal.goalColorValue)),
                _ => 0,
            };
            goal.currentValue += gain;
            hasChanged |= gain > 0;
        }
        if (hasChanged)
            OnGoalProgressUpdated?.Invoke();
    }
}
