namespace Content.Themes;

/// <summary>A small riddle and the words that answer it.</summary>
public sealed record Theme(string Name, string[] Words)
{
    /// <summary>Longer ones, which other games of words take from the same list, have no room in the grid.</summary>
    const int Shortest = 3, Longest = 8;

    public static Theme Read(string line)
    {
        var end = line.LastIndexOf(": ", StringComparison.Ordinal);
        var words = line[(end + 2)..].ToUpperInvariant().Split(' ').Distinct().ToArray();
        if (Array.Find(words, word => !word.All(char.IsAsciiLetterUpper)) is { } strange)
            throw new ContentException($"{line[..end]}: {strange} isn't a word");
        return new(line[..end], [.. words.Where(word => word.Length is >= Shortest and <= Longest)]);
    }
}
