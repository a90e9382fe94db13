using Game;

namespace QMB.Minigames.Cadrelle;

/// <summary>
/// Builds a board backwards: each word pushes itself between what hangs there, so that finding the words in the opposite order clears it. Other orders may, too,
/// or may come to a dead end, but for a beginner's board.
/// </summary>
public sealed class CadrelleGridGenerator(Random random)
{
    const int MAXIMUM_GRID_WIDTH = 9, MAXIMUM_GRID_HEIGHT = 11, Tries = 200;

    /// <summary>A board of no more words is a beginner's: it can't be lost.</summary>
    public const int BeginnersWords = 3;

    sealed class Letter(char text)
    {
        public readonly char Text = text;
    }

    /// <summary>A place that can take a word: a run of columns in one row, or the lower end of one column.</summary>
    sealed record Surface(bool IsUpright, int Row, int[] Columns)
    {
        public bool Takes(int length) => IsUpright ? MAXIMUM_GRID_HEIGHT - Row >= length : Columns.Length >= length;

        /// <summary>High up and in the middle first.</summary>
        public double Weight => rowWeights[Row] / MAXIMUM_GRID_WIDTH * Columns.Sum(column => columnWeights[column]);
    }

    static readonly double[] columnWeights = [.. Enumerable.Range(0, MAXIMUM_GRID_WIDTH).Select(i => 1 - Math.Abs(4 - i) / 4.0).Select(t => 0.05 + 0.95 * t * (2 - t))],
        rowWeights = [.. Enumerable.Range(0, MAXIMUM_GRID_HEIGHT).Select(i => i / 10.0).Select(t => 100 * (1 - Math.Sqrt(1 - (t - 1) * (t - 1))))];

    /// <summary>Each from the top down, without gaps.</summary>
    List<List<Letter>> columns = [];

    public CadrelleLevelData Generate(string category, IReadOnlyList<string> words)
    {
        for (var i = 0; i < Tries; i++)
            if (Attempt(words) is { } board && IsCleared(board) && (words.Count > BeginnersWords || new CadrelleBoard(board).Worst == null))
            {
                board.category = category;
                return board;
            }
        // There is no room for all of them.
        return Generate(category, [.. words.OrderBy(word => word.Length).SkipLast(1)]);
    }

    /// <summary>In the order in which it is meant to be.</summary>
    static bool IsCleared(CadrelleLevelData board)
    {
        var field = new BalloonField(board);
        foreach (var planned in board.gridSolutionData)
        {
            if (field.Find(planned.slotSequence) is not { } word || BalloonField.Line(word[0], word[^1]) is not { } line || !line.SequenceEqual(word))
                return false;
            field.Remove(word);
        }
        return field.Slots.Count == 0;
    }

    CadrelleLevelData? Attempt(IReadOnlyList<string> words)
    {
        columns = [.. Enumerable.Range(0, MAXIMUM_GRID_WIDTH).Select(_ => new List<Letter>())];
        var placed = new List<(string Word, List<Letter> Letters)>();
        foreach (var word in words)
        {
            var letters = word.Select(letter => new Letter(letter)).ToList();
            var fitting = Surfaces.Where(surface => surface.Takes(word.Length)).ToList();
            if (fitting.Count == 0)
                return null;
            Put(letters, Draw(fitting, surface => surface.Weight));
            placed.Add((word, letters));
        }
        return Pack(placed);
    }

    IEnumerable<Surface> Surfaces
    {
        get
        {
            for (var row = 0; row < MAXIMUM_GRID_HEIGHT; row++)
            {
                var run = new List<int>();
                for (var column = 0; column <= MAXIMUM_GRID_WIDTH; column++)
                    if (column < MAXIMUM_GRID_WIDTH && columns[column].Count >= row && columns[column].Count < MAXIMUM_GRID_HEIGHT)
                        run.Add(column);
                    else if (run.Count > 0)
                    {
                        yield return new(false, row, [.. run]);
                        run.Clear();
                    }
            }
            var hasGap = columns.Exists(column => column.Count == 0);
            for (var column = 0; column < MAXIMUM_GRID_WIDTH; column++)
            {
                if (hasGap)
                    yield return new(true, 0, [column]);
                if (columns[column].Count is > 0 and < MAXIMUM_GRID_HEIGHT and var end)
                    yield return new(true, end, [column]);
            }
        }
    }

    void Put(List<Letter> letters, Surface surface)
    {
        if (surface.IsUpright)
        {
            var column = surface.Columns[0];
            if (surface.Row == 0 && columns[column].Count > 0)
                StepAside(column);
            columns[column].AddRange(letters);
            return;
        }
        var start = Draw([.. Enumerable.Range(0, surface.Columns.Length - letters.Count + 1)], first => columnWeights[surface.Columns[first]]);
        for (var i = 0; i < letters.Count; i++)
            columns[surface.Columns[start + i]].Insert(surface.Row, letters[i]);
    }

    /// <summary>Whole columns move up to the nearest free place, to the right if there is one.</summary>
    void StepAside(int column)
    {
        var free = columns.FindIndex(column, other => other.Count == 0) is >= 0 and var right ? right : columns.FindLastIndex(column, other => other.Count == 0);
        columns.RemoveAt(free);
        columns.Insert(column, []);
    }

    T Draw<T>(List<T> from, Func<T, double> weight)
    {
        var pick = random.NextDouble() * from.Sum(weight);
        return from.Find(item => (pick -= weight(item)) < 0) ?? from[0];
    }

    CadrelleLevelData Pack(List<(string Word, List<Letter> Letters)> placed)
    {
        var used = columns.FindAll(column => column.Count > 0);
        var rows = used.Max(column => column.Count);
        return new()
        {
            columnLimit = used.Count,
            gridData = [.. Enumerable.Range(0, used.Count * rows).Select(i => used[i % used.Count].ElementAtOrDefault(i / used.Count)?.Text.ToString() ?? "")],
            requiredWords = placed.ConvertAll(word => word.Word),
            gridSolutionData = [.. placed.Select(word => new WordSolutionData(word.Word, word.Letters.ConvertAll(SlotOf))).Reverse()],
            // No column ever steps back: what hangs below a word rises.
            leftOrRightShift = [.. placed.Select(_ => 0)],
        };

        int SlotOf(Letter letter) => used.FindIndex(column => column.Contains(letter)) is var column ? column + used[column].IndexOf(letter) * used.Count : 0;
    }
}
