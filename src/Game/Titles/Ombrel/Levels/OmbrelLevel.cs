namespace Ombrel;

/// <summary>A board of letters in the shape of a thing, and all ways through it to each of its words.</summary>
public sealed class OmbrelLevel
{
    const string InvalidChar = "_";

    /// <summary>A level as its file has it: the letters row by row, and each way as "x,y|x,y".</summary>
    /// <param name="c">The chapter.</param>
    /// <param name="lvl">Its place among all levels, from 0.</param>
    /// <param name="picture">What it shows.</param>
    public sealed record Stored(int c, int lvl, string picture, int width, int height, List<string> grid, Dictionary<string, List<string>> words);

    readonly Stored stored;

    public OmbrelLevel(Stored stored)
    {
        this.stored = stored;
        Tiles = [.. stored.grid.Index().Where(cell => cell.Item != InvalidChar).Select(cell => new Tile { x = cell.Index % stored.width, y = cell.Index / stored.width, letter = cell.Item })];
        Words = stored.words.ToDictionary(word => word.Key, word => word.Value.Select(ReadPath).ToList());
        foreach (var (word, paths) in Words)
            foreach (var tile in paths.SelectMany(path => path))
            {
                tile.fwords++;
                if (!tile.words.Contains(word))
                    tile.words.Add(word);
            }
    }

    /// <summary>Row by row.</summary>
    public IReadOnlyList<Tile> Tiles { get; }

    public IReadOnlyDictionary<string, List<Tile[]>> Words { get; }

    /// <summary>In the order of their rows: shorter ones first.</summary>
    public IEnumerable<string> OrderedWords => Words.Keys.OrderBy(word => word.Length).ThenBy(word => word, StringComparer.Ordinal);

    public string Picture => stored.picture;
    public int Width => stored.width;
    public int Height => stored.height;

    /// <summary>Its number for analytics.</summary>
    public int Number => stored.lvl + 1;

    /// <summary>What was stored of it belongs to this one alone.</summary>
    public string GetUniqueId =>
        $"[{string.Join(',', Tiles.Select(tile => tile.letter).Order(StringComparer.Ordinal))}][{string.Join(',', Words.Keys.Order(StringComparer.Ordinal))}]";

    public int RemovedTiles => Tiles.Count(tile => tile.IsCleared);

    public Tile? GetTile(int x, int y) => Tiles.FirstOrDefault(tile => tile.x == x && tile.y == y);

    /// <summary>The word is found: tiles that no other word needs are cleared.</summary>
    /// <param name="used">As the player went; another way than a stored one is as good.</param>
    public void Clear(string word, IEnumerable<Tile> used)
    {
        foreach (var tile in Words[word].SelectMany(path => path))
        {
            tile.fwords--;
            tile.words.Remove(word);
        }
        foreach (var tile in used)
            CheckDispensableTile(tile);
    }

    /// <summary>Clears a tile early when each word that it still serves can be spelled without it; then those beside it may go as well.</summary>
    public bool CheckDispensableTile(Tile tile)
    {
        if (tile.removedRepeated || tile.words.Count == 0)
            return false;
        var touching = new HashSet<Tile>();
        foreach (var word in tile.words)
        {
            if (!Words[word].Exists(path => !path.Contains(tile) && !Array.Exists(path, step => step.removedRepeated)))
                return false;
            touching.UnionWith(Words[word].Where(path => path.Contains(tile)).SelectMany(path => path));
        }
        tile.removedRepeated = true;
        touching.Remove(tile);
        foreach (var next in touching)
            CheckDispensableTile(next);
        return true;
    }

    /// <summary>The first way to this word that lies open.</summary>
    public Tile[]? FindPath(string word) =>
        Words.GetValueOrDefault(word)?.Find(path => !Array.Exists(path, tile => tile.IsCleared)) ?? Spell(word, []);

    /// <summary>Any way, such as for a word that isn't asked for.</summary>
    Tile[]? Spell(string letters, Tile[] way) =>
        way.Length == letters.Length ? way
        : Tiles.Where(tile => !tile.IsCleared && tile.letter == letters[way.Length].ToString() && !way.Contains(tile) && (way.Length == 0 || way[^1].IsNeighbor(tile)))
            .Select(tile => Spell(letters, [.. way, tile])).FirstOrDefault(found => found != null);

    Tile[] ReadPath(string path) => [.. path.Split('|').Select(place => place.Split(',')).Select(place => GetTile(int.Parse(place[0]), int.Parse(place[1]))
        ?? throw new InvalidDataException($"Level {Number}: there is no tile at {place[0]},{place[1]}"))];
}
