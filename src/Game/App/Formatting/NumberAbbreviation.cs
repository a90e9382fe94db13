namespace Game;

public static class NumberAbbreviation
{
    /// <summary>Short form of an amount: 1.5K, 2.0M, 3.1B.</summary>
    public static string GetNumber(decimal num) => num switch
    {
        < 1_000 => num.ToString(),
        < 1_000_000 => $"{num / 1_000:F1}K",
        < 1_000_000_000 => $"{num / 1_000_000:F1}M",
        _ => $"{num / 1_000_000_000:F1}B",
    };
}
