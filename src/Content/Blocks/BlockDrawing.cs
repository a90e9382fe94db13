/*
 * Turns rows of text into cells, a grid of ones and zeros, or steps around closed paths, computed
 * anew on each use. Loops numbers cells as row * Side + column, so it needs rows no longer than
 * Side.
 */
namespace Content.Blocks;

/// <summary>A board, a piece or what lies on a board, drawn with a # for each cell.</summary>
sealed record BlockDrawing(string Name, string[] Rows)
{
    public const int Side = 9;

    public IEnumerable<(int Row, int Column)> Cells =>
        from row in Enumerable.Range(0, Rows.Length) from column in Enumerable.Range(0, Rows[row].Length) where Rows[row][column] == '#' select (row, column);

    public IEnumerable<int> Grid => Rows.SelectMany(row => row.Select(cell => cell == '#' ? 1 : 0));

    public bool IsSquare => Rows.Length == Side && Rows.All(row => row.Length == Side);

    /// <summary>Each cell of its closed paths with the one that follows.</summary>
    public List<(int Cell, int Next)> Loops()
    {
        var (steps, open) = (new List<(int Cell, int Next)>(), Cells.Select(cell => cell.Row * Side + cell.Column).ToList());
        while (open.Count > 0)
        {
            var start = open[0];
            // Cells 0, 1, 9 and 10 give 0 to 1, 1 to 10, 10 to 9 and 9 to 0.
            for (var (cell, next) = (start, -1); next != start; cell = next)
            {
                open.Remove(cell);
                // The lowest open neighbour wins and no step is taken back; with none left, the
                // path must return to its start.
                next = open.Where(other => AreNeighbours(other, cell)).DefaultIfEmpty(start).First();
                if (!AreNeighbours(cell, next))
                    throw new ContentException($"{Name}: its path doesn't close");
                steps.Add((cell, next));
            }
        }
        return steps;

        // The row is compared because 8 and 9 differ by one but lie in different rows.
        static bool AreNeighbours(int one, int other) => Math.Abs(one - other) == Side || Math.Abs(one - other) == 1 && one / Side == other / Side;
    }
}
