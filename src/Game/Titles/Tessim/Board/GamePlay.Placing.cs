namespace Tessim;

public sealed partial class GamePlay
{
    public GridCell? CellAt(int row, int column) =>
        row >= 0 && column >= 0 && column < Layout.columnCount && row < Layout.rowCount ? cellGrid[row * Layout.columnCount + column] : null;

    /// <summary>The cells that there are in a square.</summary>
    public IEnumerable<GridCell> Around(int row, int column, int radius) =>
        from y in Enumerable.Range(row - radius, 2 * radius + 1)
        from x in Enumerable.Range(column - radius, 2 * radius + 1)
        let cell = CellAt(y, x)
        where cell is { isOn: true }
        select cell;

    /// <summary>The cells that a piece in this turn takes with its upper left corner here; null where it doesn't fit.</summary>
    public List<GridCell>? CheckShapeCanPlace(int row, int column, IEnumerable<(int Row, int Column)> shape)
    {
        var cells = new List<GridCell>();
        foreach (var block in shape)
            if (CellAt(row + block.Row, column + block.Column) is { CanBeFilled: true } cell)
                cells.Add(cell);
            else
                return null;
        return cells;
    }

    /// <summary>The first place for a piece as it lies now.</summary>
    public List<GridCell>? CanPlaceShape(IReadOnlyCollection<(int Row, int Column)> shape)
    {
        for (var row = 0; row < Layout.rowCount; row++)
            for (var column = 0; column < Layout.columnCount; column++)
                if (CheckShapeCanPlace(row, column, shape) is { } cells)
                    return cells;
        return null;
    }
}
