using System.Globalization;
using System.Text.Json.Serialization;

namespace Content.Words;

/// <summary>A curve as the game reads it.</summary>
public sealed record LevelFile(IReadOnlyList<LevelFile.Level> Levels)
{
    /// <param name="Letters">Letters, answers and extra words are separated by bars.</param>
    /// <param name="Seconds">How long an average player needs.</param>
    /// <param name="Layout">Row, column and direction of each answer in a crossword, with its rows and columns in <paramref name="GridSize"/>.</param>
    public sealed record Level(
        [property: JsonPropertyName("l")] string Letters,
        [property: JsonPropertyName("r")] string Answers,
        [property: JsonPropertyName("e")] string ExtraWords,
        [property: JsonPropertyName("n")] string Name,
        [property: JsonPropertyName("c_t")] double Seconds,
        [property: JsonPropertyName("m")] string? Layout = null,
        [property: JsonPropertyName("g")] string? GridSize = null);

    public static byte[] Bytes(IEnumerable<Puzzle> puzzles, bool isCrossword) =>
        JsonFile.Bytes(new LevelFile([.. puzzles.AsParallel().AsOrdered()
            .Select((puzzle, index) => ToLevel(puzzle, index + 1, isCrossword ? Layout(puzzle) : null))]));

    static Level ToLevel(Puzzle puzzle, int number, CrosswordLayout? layout) =>
        new(string.Join('|', puzzle.Letters.AsEnumerable()), Join(puzzle.Answers), Join(puzzle.ExtraWords),
            number.ToString(CultureInfo.InvariantCulture), Math.Round(puzzle.Seconds, 1),
            layout is null ? null : string.Join('|', layout.Placements.Select(at => $"{at.Row},{at.Column},{(at.IsDown ? 1 : 0)}")),
            layout is null ? null : $"{layout.Rows}|{layout.Columns}");

    static CrosswordLayout Layout(Puzzle puzzle) =>
        CrosswordLayout.Find([.. puzzle.Answers.Select(answer => answer.Text)], new Random(StableHash.Of(puzzle.Letters)))
            ?? throw new ContentException($"the answers of {puzzle.Letters} don't cross");

    static string Join(IEnumerable<PlayWord> words) => string.Join('|', words.Select(word => word.Text));
}
