using Game;

namespace QMB.Minigames;

/// <summary>What several small games draw words from.</summary>
static class MinigameWords
{
    /// <summary>By theme and length; words of one length are joined by "-".</summary>
    public static Dictionary<string, Dictionary<string, string>> Themes => Json.Read<Dictionary<string, Dictionary<string, string>>>(Resources.Text("minigames/themes") ?? "") ?? [];

    /// <summary>All that count as words, from one length to another.</summary>
    public static HashSet<string> Known(int shortest, int longest) => [.. Enumerable.Range(shortest, longest - shortest + 1).SelectMany(length => new[] { "common", "uncommon" }
        .SelectMany(band => Json.Read<List<string>>(Resources.Text($"minigames/words/{band}/{length}") ?? "") ?? []))];
}
