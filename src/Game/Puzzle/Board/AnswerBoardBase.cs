using System.Collections;

namespace Game;

/// <summary>Holds the answer rows and fits them into the board's area, in columns of cells of one size.</summary>
public abstract class AnswerBoardBase : Component
{
    /// <summary>Between columns, and above and below a single one; in cells.</summary>
    const float ColumnGap = 0.4f;
    const float WorthAColumn = 1.15f;
    const int MostColumns = 4;

    public SceneObject? safeAreaWithinParent;

    /// <summary>What looks like the board's room. The board stands in its middle, as far as the safe area lets it.</summary>
    public SceneObject? visibleRoom;

    /// <summary>Few short answers don't grow beyond this.</summary>
    public float largestCell = float.PositiveInfinity;

    /// <summary>Few rows don't drift further apart than this; in cells.</summary>
    public float widestRowGap = float.PositiveInfinity;

    /// <summary>The latest word has won a feature's tile: those of others stay where they are.</summary>
    public bool isMovingObjectCollected { get; protected set; }

    public int numWords, numCol, numRow, maxCellInWidth;
    public float cellSize;

    protected readonly List<AnswerRow> lines = [];

    int[] lengths = [];
    float startFirstColX;
    bool hasLongLine;
    Vector2 previousSafeSize;

    public List<AnswerRow> getLines => lines;
    public Box getSafeAreaRect => safeAreaWithinParent.OrNone()?.Box ?? default;

    static float CellGap => App.getBehavior.gameplayBehavior.AnswerRowCellGap();

    /// <summary>The rows that may still carry a feature's tile.</summary>
    public List<int> getAvailableLineIndices => [.. Enumerable.Range(0, lines.Count).Except(Features.Collect(feature => feature.OwnRow is { } row ? [row] : Array.Empty<int>()))];

    /// <summary>For answers ordered by length: they fill the columns from top to bottom, so that each column ends with its longest.</summary>
    protected void SetGrid(IReadOnlyList<string> answers)
    {
        lengths = [.. answers.Select(answer => answer.Length)];
        numWords = answers.Count;
    }

    /// <summary>In the columns that make the cells largest; for little, words aren't torn into more of them.</summary>
    public void RecalculateCellSize()
    {
        cellSize = 0;
        for (var columns = 1; columns <= Math.Clamp(numWords, 1, MostColumns); columns++)
        {
            var rows = (numWords + columns - 1) / columns;
            var widest = lengths.Where((_, index) => index % rows == rows - 1 || index == numWords - 1).Sum();
            var (byWidth, byHeight) = (getSafeAreaRect.Width / WidthUnits(columns, widest), getSafeAreaRect.Height / HeightUnits(columns, rows));
            var size = MathF.Min(MathF.Min(byWidth, byHeight), largestCell);
            if (size > cellSize * WorthAColumn)
                (cellSize, numCol, numRow, maxCellInWidth, hasLongLine) = (size, columns, rows, widest, byWidth < byHeight);
        }
        startFirstColX = (getSafeAreaRect.Width - WidthUnits(numCol, maxCellInWidth) * cellSize) / 2;
    }

    static float WidthUnits(int columns, int cells) => CellGap * (cells - columns) + cells + (columns - 1) * ColumnGap;
    static float HeightUnits(int columns, int rows) => columns == 1 ? CellGap * (rows - 1) + rows + 2 * ColumnGap : CellGap * (rows + 1) + rows;

    /// <summary>Waits for the layout to settle, then places the rows.</summary>
    public IEnumerator ScaleToPositionAndFitLate()
    {
        yield return null;
        SetLinesPosition();
        yield return null;
        ScaleToFit();
    }

    /// <summary>Fits the rows again when the area has changed.</summary>
    public virtual void ScaleToFit()
    {
        if (!safeAreaWithinParent.Exists() || !IsAreaNew())
            return;
        RecalculateCellSize();
        foreach (var line in lines)
        {
            line.cellSize = cellSize;
            line.SetLineWidth();
            line.ReBuild();
        }
        SetLinesPosition();
    }

    public virtual void SetLinesPosition()
    {
        var area = getSafeAreaRect.Size;
        var spread = MathF.Min((area.Y - cellSize * numRow) / (numRow + 1), widestRowGap * cellSize);
        var rowGap = numCol == 1 && !hasLongLine ? CellGap * cellSize : spread;
        var step = cellSize + rowGap;
        var bottom = (area.Y - step * numRow + rowGap) / 2;
        var columnX = numCol == 1 ? (area.X - lines.Max(line => line.lineWidth)) / 2 : startFirstColX;
        Center(step * numRow - rowGap);
        foreach (var column in lines.Chunk(Math.Max(1, numRow)))
        {
            // A single column is a pyramid; the words of several begin on common lines.
            var width = column.Max(line => line.lineWidth);
            foreach (var (row, line) in column.Index())
                line.Object.LocalPosition = new Vector2(columnX + (numCol == 1 ? (width - line.lineWidth) / 2 : 0), bottom + step * (numRow - 1 - row)) - area / 2;
            columnX += width + ColumnGap * cellSize;
        }
    }

    protected void Center(float height)
    {
        if (!visibleRoom.Exists() || !safeAreaWithinParent.Exists())
            return;
        var (area, free) = (safeAreaWithinParent.ScreenBox, MathF.Max(0, (getSafeAreaRect.Height - height) / 2));
        Object.Y = Math.Clamp((visibleRoom.ScreenBox.Center.Y - area.Center.Y) * getSafeAreaRect.Height / area.Height, -free, free);
    }

    /// <summary>Whether the area has another size than when this was last asked.</summary>
    protected bool IsAreaNew()
    {
        var size = getSafeAreaRect.Size;
        if (size == previousSafeSize)
            return false;
        previousSafeSize = size;
        return true;
    }
}
