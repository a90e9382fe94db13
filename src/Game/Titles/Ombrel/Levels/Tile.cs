namespace Ombrel;

/// <summary>A letter of the board, and the words that still need it.</summary>
public sealed class Tile
{
    /// <summary>Column and row, from the upper left.</summary>
    public int x, y;

    public string letter = "";

    /// <summary>How many ways to its words lead through it.</summary>
    public int fwords;

    /// <summary>Each of its words can be spelled without it: it went before they were found.</summary>
    public bool removedRepeated;

    public List<string> words = [];

    internal bool IsCleared => fwords < 1 || removedRepeated;

    public bool IsNeighbor(Tile other) => other != this && Math.Abs(other.x - x) <= 1 && Math.Abs(other.y - y) <= 1;
}
