namespace QMB.Minigames;

/// <summary>Words of which the first one doesn't belong to the others, from a table of them.</summary>
static class OddOneOut
{
    /// <param name="path">Of the table below "minigames/".</param>
    public static List<string[]> Read(string path) =>
        [.. (Json.Read<List<string[]>>(Resources.Text($"minigames/{path}") ?? "") ?? throw new InvalidOperationException($"{path} is missing")).Select(words => Array.ConvertAll(words, word => word.ToUpperInvariant()))];
}
