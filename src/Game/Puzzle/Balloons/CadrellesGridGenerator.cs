namespace Game;

/// <summary>
/// Builds a grid of balloons backwards: each word is pushed into what hangs there, so that taking the words out in the opposite order always works.
/// Makes no use of the scene, and so may run on any thread.
/// </summary>
public sealed partial class CadrellesGridGenerator(Random random)
{
    const int MostAttempts = 1000, FirstLimit = 15;

    sealed class Tile(char letter)
    {
        public readonly char Letter = letter;
        public int Column, Row;
    }

    int width, height;
    Tile?[,] grid = new Tile?[0, 0];
    List<int> shifts = [];
    double[] rowWeights = [], columnWeights = [];

    /// <summary>Each required word under itself and under its mirror word.</summary>
    readonly Dictionary<string, string> spelt = [];

    /// <summary>How many of ten words read from right to left or upwards.</summary>
    public int Backwards { get; init; } = 5;

    /// <summary>Null when there is no room for them together, which real words never bring about.</summary>
    public CadrelleLevelData? Generate(IEnumerable<string> requiredWords)
    {
        string[] words = [.. requiredWords.OrderByDescending(word => word.Length)];
        spelt.Clear();
        foreach (var word in words)
        {
            spelt.TryAdd(word, word);
            spelt.TryAdd(Mirror(word), word);
        }
        var size = words[0].Length;
        if (words.Length == 1)
            return Attempt(words, size + 1);
        if (words[1].Length == size)
            size += words.Length > 2 && words[2].Length == size ? 2 : 1;
        var limit = FirstLimit;
        for (var attempt = 1; attempt <= MostAttempts; attempt++)
        {
            if (attempt > limit)
            {
                size++;
                limit *= 2;
            }
            // The longest first, they need the room; but of three any may come last, or a shuffle would always show the shortest.
            random.Shuffle(words.AsSpan(0, words.Length == 3 ? 3 : 2));
            random.Shuffle(words.AsSpan(2));
            if (Attempt(words, size) is { } level)
                return level;
        }
        return null;
    }

    static string Mirror(string word) => string.Concat(word.Reverse());

    CadrelleLevelData? Attempt(string[] words, int size)
    {
        (width, height) = (size, size + 2);
        grid = new Tile?[width, height];
        shifts = [];
        var middle = Math.Round(width / 2.0);
        columnWeights = [.. Enumerable.Range(0, width).Select(i => 1 - Math.Abs(middle - i) / middle).Select(t => 0.05 + 0.95 * t * (2 - t))];
        rowWeights = [.. Enumerable.Range(0, height).Select(i => 1 - i / (height - 1.0)).Select(t => 100 * (2 - Math.Sqrt(1 - t * t)))];

        var placed = new List<Tile[]>();
        Place? last = null;
        foreach (var word in words)
        {
            var mirrored = random.Next(10) < Backwards;
            var text = mirrored ? Mirror(word) : word;
            Tile[] tiles = [.. text.Select(letter => new Tile(letter))];
            last = Put(text, tiles, last);
            if (last == null)
                return null;
            placed.Add(mirrored ? [.. tiles.Reverse()] : tiles);
        }
        return Pack(words, placed);
    }

    CadrelleLevelData Pack(string[] words, List<Tile[]> placed)
    {
        var columns = Enumerable.Range(0, width).Where(column => grid[column, 0] != null).ToList();
        var rows = columns.Max(column => Under(column, 0).Length);
        var solution = words.Zip(placed, (word, tiles) => new WordSolutionData(word, [.. tiles.Select(tile => columns.IndexOf(tile.Column) + tile.Row * columns.Count)]));
        return new()
        {
            gridData = [.. Enumerable.Range(0, columns.Count * rows).Select(i => grid[columns[i % columns.Count], i / columns.Count]?.Letter.ToString() ?? "")],
            columnLimit = columns.Count,
            requiredWords = [.. words],
            leftOrRightShift = shifts,
            gridSolutionData = [.. solution.Reverse()],
        };
    }

    Place? Put(string text, Tile[] tiles, Place? last)
    {
        // Each word crosses the one before, so that this one comes together only when the newer is gone.
        var crossing = (last is { IsUpright: false } ? Upright(last, text.Length) : Across(last, text.Length)).Where(place => place.Cells.Count >= text.Length).ToList();
        var beside = (last is { IsUpright: false } ? Across(last, text.Length) : []).Where(place => place.Cells.Count >= text.Length).ToList();
        while (crossing.Count + beside.Count > 0)
        {
            var from = crossing.Count > 0 ? crossing : beside;
            var place = Draw(from, Weight);
            from.Remove(place);
            var isDone = !place.IsUpright ? PushDown(place, text, tiles)
                : random.Next(2) == 0 ? PushAside(place, text, tiles) || PushColumnDown(place, text, tiles)
                : PushColumnDown(place, text, tiles) || PushAside(place, text, tiles);
            if (isDone)
                return place;
        }
        return null;
    }

    int Weight(Place place) => (int)Math.Round(10 * rowWeights[place.Line] / width *
        (place.IsUpright ? place.Cells.Count * columnWeights[place.Line] : place.Cells.Sum(column => columnWeights[column])));

    /// <summary>A weight of 0 still counts as 1: whatever may be drawn can be drawn.</summary>
    T Draw<T>(List<T> from, Func<T, int> weight)
    {
        var pick = random.Next(from.Sum(item => Math.Max(1, weight(item))));
        return from.First(item => (pick -= Math.Max(1, weight(item))) < 0);
    }
}
