/*
 * Picks the unit by size and divides by it, so 12,340 becomes 12.3K; amounts under 1,000, negative
 * ones included, are written out in full.
 */
namespace Game;

public static class NumberAbbreviation
{
    /// <summary>Short form of an amount: 1.5K, 2.0M, 3.1B.</summary>
    public static string GetNumber(decimal num) => num switch
    {
        < 1_000 => num.ToString(LocalNumbers.Format),
        < 1_000_000 => Tenths(num / 1_000) + "K",
        < 1_000_000_000 => Tenths(num / 1_000_000) + "M",
        _ => Tenths(num / 1_000_000_000) + "B",
    };

    static string Tenths(decimal num) => num.ToString("F1", LocalNumbers.Format);
}
