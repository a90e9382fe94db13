using Game;

namespace QMB.Minigames.WordQuiz;

public sealed record WordQuizLevel(string word, string definition)
{
    /// <summary>Each row has the word, a field that nobody reads, and the clue, which commas may have cut into several.</summary>
    public static List<WordQuizLevel> Read(string json) =>
        [.. (Json.Read<List<List<string>>>(json) ?? []).Select(row => new WordQuizLevel(row[0].ToUpperInvariant(), row.Count == 3 ? Clean(row[2]) : Clean(string.Join(',', row.Skip(2)).Replace("\"", ""))))];

    static string Clean(string text) => text.ReplaceLineEndings("").Replace("\t", "").Trim();
}
