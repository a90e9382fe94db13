/*
 * Finds the cells where the next word could be pushed in, judged from the word placed last, and
 * reads the letters around them. Put draws among the places from Across and Upright; the push
 * methods then pick positions with Starts and test the surrounding letters with Spells. All of it
 * reads the shared grid without changing it, so an answer holds only until the next push.
 */
namespace Game;

/// <summary>Where the next word could go, and what lies around such a place.</summary>
public sealed partial class CadrellesGridGenerator
{
    /// <summary>Cells in one line, a row or an upright column, that could take the next word.</summary>
    sealed record Place(bool IsUpright, int Line, List<int> Cells)
    {
        /// <summary>Of the word, once it stands there.</summary>
        public int Start, End;
    }

    IEnumerable<Place> Across(Place? last, int length)
    {
        if (last == null)
        {
            for (var start = 0; start <= width - length; start++)
                yield return new(false, 0, [.. Enumerable.Range(start, length)]);
            yield break;
        }

        if (!last.IsUpright)
        {
            // A word in either run covers part of the last word but not one of its ends, and so
            // breaks it. With the last word in columns 2 to 5 and three letters, the runs span at
            // most 0 to 4 and 3 to 7.
            yield return new(false, last.Line, [.. Between(last.Start - length + 1, last.End - 1, width).Reverse().TakeWhile(Hangs).Reverse()]);
            yield return new(false, last.Line, [.. Between(last.Start + 1, last.End + length - 1, width).TakeWhile(Hangs)]);
            yield break;
        }

        for (var row = last.Start + 1; row <= last.End; row++)
        {
            var run = new List<int>();
            // Any stretch of the full length in this window includes last.Line: for column 4 and
            // three letters, 2 to 6. A column needs a letter above to hang from and an empty
            // bottom cell to move into.
            foreach (var column in Between(last.Line - length + 1, last.Line + length - 1, width))
                if (grid[column, row - 1] != null && grid[column, height - 1] == null)
                    run.Add(column);
                else if (run.Count > 0)
                {
                    yield return new(false, row, run);
                    // A new list, since the place just yielded keeps the old one.
                    run = [];
                }
            if (run.Count > 0)
                yield return new(false, row, run);
        }
        yield return new(true, last.Line, [.. Between(last.Start + 1, last.End + length - 1, height)]);

        bool Hangs(int column) => last.Line == 0 || grid[column, last.Line - 1] != null;
    }

    IEnumerable<Place> Upright(Place last, int length)
    {
        var rows = Between(last.Line - length + 1, last.Line + length - 1, height).Where(row => Enumerable.Range(0, width).Any(column => grid[column, row] == null)).ToList();
        for (var column = last.Start + 1; column < last.End; column++)
            yield return new(true, column, rows);
    }

    static IEnumerable<int> Between(int first, int last, int size) => Enumerable.Range(0, size).Where(i => i >= first && i <= last);

    /// <summary>
    /// Gives indexes into Cells, not columns or rows: five cells and three letters try 0, 1 and 2.
    /// </summary>
    static List<int> Starts(Place place, string text, Func<int, bool> fits) => [.. Enumerable.Range(0, place.Cells.Count - text.Length + 1).Where(fits)];

    string Over(int column, int row) => string.Concat(Enumerable.Range(0, row).Select(r => grid[column, r]?.Letter));
    string Under(int column, int row) => Unbroken(Enumerable.Range(row, height - row).Select(r => grid[column, r]));
    string Right(int column, int row) => Unbroken(Enumerable.Range(column, width - column).Select(c => grid[c, row]));
    /// <summary>
    /// Reads outwards from the column, which it leaves out, then mirrors back to reading order.
    /// </summary>
    string Left(int column, int row) => Mirror(Unbroken(Enumerable.Range(0, column).Reverse().Select(c => grid[c, row])));

    static string Unbroken(IEnumerable<Tile?> tiles) => string.Concat(tiles.TakeWhile(tile => tile != null).Select(tile => tile!.Letter));

    /// <summary>Whether a run of at least so many letters, from a letter up to one place to a letter from another on, spells a required word other than this one.</summary>
    bool Spells(string line, int lastStart, int firstEnd, int least, string but)
    {
        // With lastStart 2, firstEnd 2 and least 4, a start of 0 tries ends from 3, a start of 2
        // from 5. Mirror words are in spelt too, so reading one way is enough.
        for (var start = 0; start <= lastStart; start++)
            for (var end = Math.Max(firstEnd, start + least - 1); end < line.Length; end++)
                if (spelt.TryGetValue(line[start..(end + 1)], out var word) && word != but)
                    return true;
        return false;
    }
}
