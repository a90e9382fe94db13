/*
 * Keeps a board as one array of flag sets, in which a cell's id is its column plus its row times
 * columnCount. Neighbours are found by splitting the id into column and row, stepping, and joining
 * them again, so columnCount must be above 0 by then. What belongs to single cells lies apart, in
 * a list that is searched by cell id.
 */
using Game;

namespace Tessim;

/// <summary>A board row by row: what each cell is, as a set of flags.</summary>
public class GridLayout
{
    [Flags]
    public enum NodeType
    {
        /// <summary>There is no cell.</summary>
        Void = 0,
        BlankSpace = 1,
        Dot = 2,
        Stone = 4,
        ColorFill = 8,
        ColorDot = 16,
        Dart = 32,
        Loop = 64,
        CoinReward = 128,
        LifeReward = 256,
    }

    public enum Direction { None, Up, Right, Down, Left }

    const int ZenSide = 10;

    /// <summary>The flags of what may fill a cell, gone when it is emptied.</summary>
    public const NodeType Blocks = NodeType.ColorFill | NodeType.Stone | NodeType.CoinReward | NodeType.LifeReward;

    public int columnCount;
    public int[] gridData = [];

    /// <summary>Of single cells, such as those of a loop path.</summary>
    public List<GridCellData>? extraGridData;

    public static GridLayout ZenGridLayout => new(ZenSide, [.. Enumerable.Repeat((int)NodeType.BlankSpace, ZenSide * ZenSide)]);

    public GridLayout() { }

    /// <summary>
    /// The numbers are copied, so flags set on this board don't reach the layout it was made from.
    /// extraGridData isn't taken along.
    /// </summary>
    public GridLayout(int columnCount, int[] gridData) => (this.columnCount, this.gridData) = (columnCount, [.. gridData]);

    /// <summary>
    /// Rounds up, so that a last row that isn't full counts: 95 cells in 10 columns are 10 rows.
    /// Without columns it is 0, not a division by zero.
    /// </summary>
    public int rowCount => columnCount > 0 ? (gridData.Length + columnCount - 1) / columnCount : 0;

    /// <summary>
    /// Void is 0 and would pass the mask test on every cell, so the whole number is compared
    /// instead. Several flags at once must all be set: for Blocks, one of them isn't enough.
    /// </summary>
    public bool IsFlagSetOnGridDataNode(int index, NodeType nodeType) =>
        index >= 0 && index < gridData.Length && (nodeType == NodeType.Void ? gridData[index] == 0 : (gridData[index] & (int)nodeType) == (int)nodeType);

    public void SetFlagToGridDataNode(int index, NodeType nodeType)
    {
        if (index < gridData.Length)
            gridData[index] |= (int)nodeType;
    }

    public void RemoveFlagFromGridDataNode(int index, NodeType nodeType)
    {
        if (index < gridData.Length)
            gridData[index] &= ~(int)nodeType;
    }

    public int GetNodeTypeGridCount(NodeType nodeType) => Enumerable.Range(0, gridData.Length).Count(index => IsFlagSetOnGridDataNode(index, nodeType));
    public bool GridContainsNodeType(NodeType nodeType) => GetNodeTypeGridCount(nodeType) > 0;

    public GridCellData? GetExtraGridCellData(int cellId) => extraGridData?.Find(data => data.cellId == cellId);

    public GridCellData GetOrAddExtraGridCellData(int cellId)
    {
        if (GetExtraGridCellData(cellId) is { } known)
            return known;
        var added = new GridCellData { cellId = cellId };
        (extraGridData ??= []).Add(added);
        return added;
    }

    public (int Column, int Row) GetColumnRowIndexFromGridIndex(int id) => (id % columnCount, id / columnCount);

    /// <summary>The cell next to it, or −1 beyond the board's edge.</summary>
    public int GetCellIdTowardsDirection(int id, Direction direction)
    {
        var (column, row) = GetColumnRowIndexFromGridIndex(id);
        (column, row) = direction switch
        {
            Direction.Up => (column, row - 1),
            Direction.Right => (column + 1, row),
            Direction.Down => (column, row + 1),
            Direction.Left => (column - 1, row),
            _ => (column, row),
        };
        // Checked before column and row are joined: with 10 columns, a step right from cell 9
        // gives column 10 of row 0, which would otherwise pass for cell 10, the first of the next
        // row.
        return column >= 0 && column < columnCount && row >= 0 && row < rowCount ? column + row * columnCount : -1;
    }

    /// <summary>
    /// None when the two cells aren't neighbours, as it is the enum's default.
    /// </summary>
    public Direction GetDirectionBetweenCells(int from, int to) =>
        Enum.GetValues<Direction>().Skip(1).FirstOrDefault(direction => GetCellIdTowardsDirection(from, direction) == to);

    public override string ToString() => string.Concat(gridData.Select((node, index) => $"{node}{((index + 1) % columnCount == 0 ? "\n" : ", ")}"));
}

public sealed class GridCellData
{
    public int cellId;

    /// <summary>The cell that follows on the loop path; −1 without one.</summary>
    public int loopNextCell = -1;
}
