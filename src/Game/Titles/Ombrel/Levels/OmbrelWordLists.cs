/*
 * Looks a word up in three lists for its length, read when that length is first asked for and then
 * kept as one set.
 */
using Game;

namespace Ombrel;

/// <summary>Which words count although nobody asked for them.</summary>
static class OmbrelWordLists
{
    static readonly Dictionary<int, HashSet<string>> byLength = [];

    /// <summary>In capitals.</summary>
    public static bool Has(string word)
    {
        if (!byLength.TryGetValue(word.Length, out var words))
            byLength[word.Length] = words = [.. new[] { "CommonWords", "UncommonWords", "RareWords" }.SelectMany(list => Read($"game/{GameNames.Ombrel}/{list}/{word.Length}"))];
        return words.Contains(word);
    }

    /// <summary>
    /// The lookup heeds case, so words are stored in capitals to match what callers pass.
    /// </summary>
    static IEnumerable<string> Read(string list) => LooseValue.TextsOf(Json.Read(Resources.Text(list) ?? ""))?.Select(word => word.ToUpperInvariant()) ?? [];
}
