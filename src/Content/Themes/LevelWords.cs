namespace Content.Themes;

/// <summary>How many words of its theme a level asks for, and how long they are.</summary>
sealed record LevelWords(int Fewest, int Most, int Longest)
{
    /// <summary>Ten levels make a wave, which ends with its hardest.</summary>
    static readonly double[] wave = [0, 0.2, 0.3, 0.5, 0.6, 0.8, 0.2, 0.7, 0.9, 1];

    static LevelWords Of(int level) => level switch
    {
        < 20 => new(5, 6, 6),
        < 60 => new(6, 8, 7),
        < 120 => new(7, 10, 8),
        _ => new(8, 12, 8),
    };

    /// <summary>None of the words lies within another, forwards or backwards: it could be swiped there.</summary>
    public static string[] Pick(Theme theme, int level)
    {
        var (fewest, most, longest) = Of(level);
        var count = (int)Math.Round(double.Lerp(fewest, most, wave[(level - 1) % wave.Length]));
        var random = new Random(level);
        var picked = new List<string>();
        foreach (var word in theme.Words.OrderBy(word => word.Length > longest).ThenBy(_ => random.Next()))
            if (picked.Count < count && !picked.Exists(other => Holds(other, word) || Holds(word, other)))
                picked.Add(word);
        return [.. picked];
    }

    static bool Holds(string longer, string shorter) => longer.Contains(shorter) || longer.Contains(string.Concat(shorter.Reverse()));
}
