using System.Text.RegularExpressions;

namespace Game;

/// <summary>Words that no player's name may contain.</summary>
public static partial class Objectionable
{
    static string[]? words;

    static string[] Words => words ??= Read(Resources.Text("data/objectionables") ?? "");

    public static bool Valid(string text) => FoundObjectionable(text).Length == 0;

    /// <summary>The first that the text contains; empty when there is none.</summary>
    public static string FoundObjectionable(string text) => Array.Find(Words, word => text.Contains(word, StringComparison.OrdinalIgnoreCase)) ?? "";

    internal static string[] Read(string list) => [.. list.Split('\n').Select(line => Others().Replace(line, "").ToLowerInvariant()).Where(word => word.Length > 0)];

    [GeneratedRegex("[^a-zA-Z0-9]")]
    private static partial Regex Others();
}
