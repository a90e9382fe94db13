namespace Content.Words;

/// <summary>Places words across and down so that all of them hang together.</summary>
public sealed class CrosswordLayout
{
    /// <summary>The largest width and height that the board shows well.</summary>
    public const int MaxSize = 12;

    const int Tries = 12;
    const char Empty = '\0';

    // Words may grow from the middle in any direction, with an empty border.
    const int GridSize = 2 * MaxSize + 3, Middle = GridSize / 2;

    readonly char[,] grid = new char[GridSize, GridSize];
    readonly Placement?[] placements;
    int top = Middle, left = Middle, bottom = Middle, right = Middle;

    public readonly record struct Placement(int Row, int Column, bool IsDown);

    CrosswordLayout(int words) => placements = new Placement?[words];

    public int Rows => bottom - top + 1;
    public int Columns => right - left + 1;

    /// <summary>In the order of the words, from the top left corner.</summary>
    public IEnumerable<Placement> Placements =>
        placements.Select(placement => new Placement(placement!.Value.Row - top, placement.Value.Column - left, placement.Value.IsDown));

    /// <summary>The layout with the largest squares among many, or none when the words don't fit together.</summary>
    public static CrosswordLayout? Find(IReadOnlyList<string> words, Random random) =>
        Enumerable.Range(0, Tries).Select(_ => Try(words, random)).OfType<CrosswordLayout>()
            .MinBy(layout => (Math.Max(layout.Rows, layout.Columns), layout.Rows * layout.Columns));

    static CrosswordLayout? Try(IReadOnlyList<string> words, Random random)
    {
        var layout = new CrosswordLayout(words.Count);
        var order = Enumerable.Range(0, words.Count).OrderByDescending(index => words[index].Length + 2 * random.NextDouble()).ToArray();
        layout.Place(words[order[0]], order[0], new(Middle, Middle, false));

        var waiting = order[1..].ToList();
        while (waiting.Count > 0)
        {
            var placed = waiting.FindIndex(index => layout.PlaceBest(words[index], index, random));
            if (placed < 0)
                return null;
            waiting.RemoveAt(placed);
        }
        return layout;
    }

    bool PlaceBest(string word, int index, Random random)
    {
        var (best, leastCost) = (default(Placement), double.MaxValue);
        for (var row = top; row <= bottom; row++)
            for (var column = left; column <= right; column++)
                for (var at = word.IndexOf(grid[row, column]); at >= 0; at = word.IndexOf(grid[row, column], at + 1))
                {
                    Consider(new(row - at, column, true));
                    Consider(new(row, column - at, false));
                }
        if (leastCost < double.MaxValue)
            Place(word, index, best);
        return leastCost < double.MaxValue;

        void Consider(Placement placement)
        {
            var (rows, columns) = SpanWith(word, placement);
            var cost = Math.Max(rows, columns) + rows * columns / 100.0 + random.NextDouble();
            if (cost < leastCost && rows <= MaxSize && columns <= MaxSize && Fits(word, placement))
                (best, leastCost) = (placement, cost);
        }
    }

    bool Fits(string word, Placement placement)
    {
        if (At(placement, -1) != Empty || At(placement, word.Length) != Empty)
            return false;
        var crosses = false;
        for (var at = 0; at < word.Length; at++)
        {
            var letter = At(placement, at);
            // Two letters in a row are part of a word that runs the same way.
            if (letter == Empty ? At(placement, at, -1) != Empty || At(placement, at, 1) != Empty : crosses || letter != word[at])
                return false;
            crosses = letter != Empty;
        }
        return true;
    }

    /// <summary>The square beside a word's letter, or the letter's own.</summary>
    char At(Placement placement, int at, int beside = 0) =>
        placement.IsDown ? grid[placement.Row + at, placement.Column + beside] : grid[placement.Row + beside, placement.Column + at];

    (int Rows, int Columns) SpanWith(string word, Placement placement)
    {
        var (lastRow, lastColumn) = End(word, placement);
        return (Math.Max(bottom, lastRow) - Math.Min(top, placement.Row) + 1, Math.Max(right, lastColumn) - Math.Min(left, placement.Column) + 1);
    }

    static (int Row, int Column) End(string word, Placement placement) =>
        placement.IsDown ? (placement.Row + word.Length - 1, placement.Column) : (placement.Row, placement.Column + word.Length - 1);

    void Place(string word, int index, Placement placement)
    {
        for (var at = 0; at < word.Length; at++)
            grid[placement.IsDown ? placement.Row + at : placement.Row, placement.IsDown ? placement.Column : placement.Column + at] = word[at];
        var (lastRow, lastColumn) = End(word, placement);
        (top, left) = (Math.Min(top, placement.Row), Math.Min(left, placement.Column));
        (bottom, right) = (Math.Max(bottom, lastRow), Math.Max(right, lastColumn));
        placements[index] = placement;
    }
}
