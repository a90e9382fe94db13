using Place = (int X, int Y);

namespace Content.Boards;

/// <summary>Letters in the shape of a picture, the words to find on them, and all ways through the tiles that spell each.</summary>
public sealed record Board(string Picture, int Width, int Height, Dictionary<Place, char> Letters, Dictionary<string, List<Place[]>> Paths)
{
    const char None = '_';

    /// <summary>A line of the boards' file: the picture, the rows of letters, and the words.</summary>
    public static Board Read(string line)
    {
        var parts = line.Split(' ');
        var rows = parts[1].Split('/');
        var letters = rows.SelectMany((row, y) => row.Index().Where(cell => cell.Item != None).Select(cell => (Place: (cell.Index, y), cell.Item))).ToDictionary();
        return new Board(parts[0], rows[0].Length, rows.Length, letters, []).With(parts[2..]);
    }

    public Board With(IEnumerable<string> words) => this with { Paths = words.ToDictionary(word => word, Find) };

    public List<Place[]> Find(string word)
    {
        var paths = Letters.Where(tile => tile.Value == word[0]).Select(tile => new[] { tile.Key }).ToList();
        foreach (var letter in word[1..])
            paths = [.. from path in paths from next in Near(path[^1]) where Letters.GetValueOrDefault(next) == letter && !path.Contains(next) select (Place[])[.. path, next]];
        return paths;
    }

    static IEnumerable<Place> Near(Place tile)
    {
        for (var y = tile.Y - 1; y <= tile.Y + 1; y++)
            for (var x = tile.X - 1; x <= tile.X + 1; x++)
                yield return (x, y);
    }

    /// <summary>Plays the board in so many random orders by the game's rules: a tile goes when no word needs it, or when each of its words has another way.</summary>
    public void Prove(int orders)
    {
        if (Paths.Values.SelectMany(ways => ways).SelectMany(way => way).Distinct().Count() != Letters.Count)
            throw new ContentException($"{this}: a tile serves no word");
        for (var seed = 0; seed < orders; seed++)
            Play(new(seed));
    }

    void Play(Random random)
    {
        var (left, gone) = (Paths.Keys.ToList(), new HashSet<Place>());
        while (left.Count > 0)
        {
            var word = left[random.Next(left.Count)];
            if (Paths[word].Where(Stands).ToList() is not { Count: > 0 } ways)
                throw new ContentException($"{this}: {word} can no longer be formed");
            left.Remove(word);
            foreach (var tile in ways[random.Next(ways.Count)])
                Spare(tile);
        }

        bool Stands(Place[] path) => !path.Any(gone.Contains);

        void Spare(Place tile)
        {
            var needs = left.Where(word => Paths[word].Any(path => path.Contains(tile))).ToList();
            if (gone.Contains(tile) || needs.Count == 0 || !needs.TrueForAll(word => Paths[word].Any(path => !path.Contains(tile) && Stands(path))))
                return;
            gone.Add(tile);
            foreach (var next in needs.SelectMany(word => Paths[word]).Where(path => path.Contains(tile)).SelectMany(path => path).Distinct().ToList())
                Spare(next);
        }
    }

    /// <summary>What one reads straight on from each tile: to the right, down and slanting.</summary>
    public IEnumerable<string> Lines(int length) =>
        from tile in Letters.Keys
        from step in new Place[] { (1, 0), (0, 1), (1, 1), (1, -1) }
        select string.Concat(Enumerable.Range(0, length).Select(far => (tile.X + far * step.X, tile.Y + far * step.Y)).TakeWhile(Letters.ContainsKey).Select(place => Letters[place]));

    public IEnumerable<string> Rows() =>
        Enumerable.Range(0, Height).Select(y => string.Concat(Enumerable.Range(0, Width).Select(x => Letters.GetValueOrDefault((x, y), None))));

    public override string ToString() => $"{Picture.Replace(' ', '-')} {string.Join('/', Rows())} {string.Join(' ', Paths.Keys)}";
}
