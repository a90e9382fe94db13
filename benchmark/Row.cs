/*
 * Prints a measured figure with its verdict, where a value equal to the limit still passes, and
 * finds medians.
 */
using System.Globalization;

namespace Benchmark;

/// <summary>One measured figure beside what it should stay under.</summary>
sealed record Row(string Name, double Value, string Unit, double? Limit = null)
{
    public override string ToString()
    {
        var verdict = Limit == null ? "" : Value <= Limit ? $"at most {Text(Limit.Value)}" : $"at most {Text(Limit.Value)}: MISSED";
        return $"{Name,-58} {Text(Value),9} {Unit,-4} {verdict}";
    }

    static string Text(double value) => value.ToString("0.###", CultureInfo.InvariantCulture);

    public static double Median(IEnumerable<double> values)
    {
        var sorted = values.Order().ToArray();
        // Of an even count, the upper middle one: 1, 2, 3, 4 give 3. An empty sequence throws.
        return sorted[sorted.Length / 2];
    }
}
