using System.Globalization;
using System.Text.Json.Serialization;

namespace Content.Words;

/// <summary>A curve as the game reads it.</summary>
public sealed record LevelFile(IReadOnlyList<LevelFile.Level> Levels)
{
    /// <param name="Letters">Letters, answers and extra words are separated by bars.</param>
    /// <param name="Seconds">How long an average player needs.</param>
    public sealed record Level(
        [property: JsonPropertyName("l")] string Letters,
        [property: JsonPropertyName("r")] string Answers,
        [property: JsonPropertyName("e")] string ExtraWords,
        [property: JsonPropertyName("n")] string Name,
        [property: JsonPropertyName("c_t")] double Seconds);

    public static byte[] Bytes(IEnumerable<Puzzle> puzzles) =>
        JsonFile.Bytes(new LevelFile([.. puzzles.Select((puzzle, index) => new Level(string.Join('|', puzzle.Letters.AsEnumerable()), Join(puzzle.Answers),
            Join(puzzle.ExtraWords), (index + 1).ToString(CultureInfo.InvariantCulture), Math.Round(puzzle.Seconds, 1)))]));

    static string Join(IEnumerable<PlayWord> words) => string.Join('|', words.Select(word => word.Text));
}
