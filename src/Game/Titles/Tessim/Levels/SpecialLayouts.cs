using static Tessim.GridLayout;

namespace Tessim;

/// <summary>Tells which stones and loops may lie on which board.</summary>
static class SpecialLayouts
{
    /// <summary>The longest piece must still find a place, in a row and in a column.</summary>
    const int LongestPiece = 5;

    /// <summary>Each row and column keeps a free cell, and one of them room for the longest piece.</summary>
    public static bool CheckEntireRowColumnCompatible(GridLayout board, GridLayout special, NodeType flag)
    {
        if (flag == NodeType.BlankSpace)
            return true;
        var (isOnBoard, isMarked) = (board.gridData.Select(node => node != 0).ToArray(), special.gridData.Select(node => node == 1).ToArray());
        var marked = Enumerable.Range(0, isOnBoard.Length).Where(cell => isMarked[cell]).ToArray();
        if (flag == NodeType.Loop && marked.Any(cell => !isOnBoard[cell]) || !marked.Any(cell => isOnBoard[cell]))
            return false;
        var (columns, rows) = (Enumerable.Range(0, board.columnCount), Enumerable.Range(0, board.rowCount));
        return HaveRoom(rows.Select(row => columns.Select(column => row * board.columnCount + column)))
            && HaveRoom(columns.Select(column => rows.Select(row => row * board.columnCount + column)));

        bool HaveRoom(IEnumerable<IEnumerable<int>> lines)
        {
            var longest = 0;
            foreach (var line in lines)
            {
                var (run, free, cells) = (0, 0, 0);
                foreach (var cell in line)
                {
                    cells += isOnBoard[cell] ? 1 : 0;
                    var isFree = isOnBoard[cell] && !isMarked[cell];
                    (run, free) = isFree ? (run + 1, free + 1) : (0, free);
                    longest = Math.Max(longest, run);
                }
                if (free == 0 && cells > 0)
                    return false;
            }
            return longest >= LongestPiece;
        }
    }
}
