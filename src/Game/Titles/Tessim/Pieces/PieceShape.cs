namespace Tessim;

/// <summary>The cells that a piece covers, in each of its four turns.</summary>
public static class PieceShape
{
    public const int Turns = 4;

    /// <summary>Quarter turns clockwise, in a box that stays where it is.</summary>
    public static IEnumerable<(int Row, int Column)> Turned(IReadOnlyCollection<(int Row, int Column)> cells, int turn)
    {
        var (height, width) = (cells.Max(cell => cell.Row) + 1, cells.Max(cell => cell.Column) + 1);
        return cells.Select(cell => turn switch
        {
            1 => (cell.Column, height - 1 - cell.Row),
            2 => (height - 1 - cell.Row, width - 1 - cell.Column),
            3 => (width - 1 - cell.Column, cell.Row),
            _ => cell,
        });
    }
}
