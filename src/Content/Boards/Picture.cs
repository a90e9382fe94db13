using Place = (int X, int Y);

namespace Content.Boards;

/// <summary>The outline of a thing in tiles, with words that belong to it.</summary>
/// <param name="IsCharming">May open a wave.</param>
public sealed record Picture(string Name, bool IsCharming, string[] Words, int Width, int Height, Place[] Tiles)
{
    const int Widest = 7, FewestTiles = 8, MostTiles = 26;

    /// <summary>The neighbours of each tile, slanting ones among them.</summary>
    public Dictionary<Place, Place[]> Near { get; } =
        Tiles.ToDictionary(tile => tile, tile => Tiles.Where(other => other != tile && Math.Abs(other.X - tile.X) <= 1 && Math.Abs(other.Y - tile.Y) <= 1).ToArray());

    public bool IsFit => Width <= Widest && Height <= Widest && Tiles.Length is >= FewestTiles and <= MostTiles;

    /// <summary>From a block of text: the name with its words, then the rows, with # for a tile.</summary>
    public static Picture Read(string block)
    {
        var lines = block.Trim().Split('\n');
        var head = lines[0].Split(':');
        var tiles = lines[1..].SelectMany((row, y) => row.Index().Where(cell => cell.Item == '#').Select(cell => (cell.Index, y)));
        return new(head[0].TrimEnd('*'), head[0].EndsWith('*'), Split(head[1]), lines[1..].Max(line => line.Length), lines.Length - 1, [.. tiles]);
    }

    public static string[] Split(string words) => words.ToUpperInvariant().Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Null for a picture that is the same from both sides.</summary>
    public Picture? Mirrored()
    {
        Place[] mirrored = [.. Tiles.Select(tile => (Width - 1 - tile.X, tile.Y)).OrderBy(tile => tile.Y).ThenBy(tile => tile.Item1)];
        return mirrored.ToHashSet().SetEquals(Tiles) ? null : new(Name, IsCharming, Words, Width, Height, mirrored);
    }
}
