using SkiaSharp;

namespace Game;

/// <summary>Large amounts in short, such as 1.25K, and colours as six hex digits.</summary>
public static class MetricSystem
{
    /// <summary>The letter and colour of each thousand's power.</summary>
    static readonly (string Letter, string Color)[] affixes =
    [
        ("", "000000"), ("K", "aca4f4"), ("M", "7bdaff"), ("B", "b6ffac"), ("T", "ebff43"), ("q", "ff9854"), ("Q", "fe615e"), ("s", "ff9cc7"), ("S", "c6c6c6"),
    ];

    /// <param name="maxSigFigs">Digits shown; those before the point always are.</param>
    /// <param name="round">Else the digits after them are cut.</param>
    /// <param name="maxValueWithoutAbbr">Smaller amounts are written out.</param>
    /// <param name="useRichText">Colours as markup of labels, else as a tag in square brackets.</param>
    public static string Abbreviate(decimal number, int maxSigFigs, bool round, bool useColor, decimal maxValueWithoutAbbr, bool useRichText, bool withSpaces)
    {
        if (number == 0)
            return "0";
        if (number < maxValueWithoutAbbr)
            return decimal.Round(number, MidpointRounding.AwayFromZero).ToString("#");

        var (digits, power) = Magnitude(number);
        var decimals = Math.Max(Math.Min(digits, maxSigFigs) - (digits - 3 * power), 0);
        var scaled = decimal.Round(number / ThousandTo(power), decimals, round ? MidpointRounding.ToEven : MidpointRounding.ToZero);
        var (letter, color) = affixes[power];
        var affix = letter.Length == 0 ? ""
            : !useColor ? $" {letter}"
            : useRichText ? $"<color=#{color}> {letter}</color>"
            : $"[{color}] {letter}[-]";
        var text = scaled.ToString("0." + new string('#', decimals), LocalNumbers.Format) + affix;
        return withSpaces ? text : text.Replace(" ", "");
    }

    /// <summary>The colour of the amount's letter.</summary>
    public static SKColor GetMetricColor(decimal number, int maxSigFigs, bool round) =>
        number == 0 ? SKColors.White : HexToColor(affixes[Magnitude(number).Power].Color);

    /// <summary>White for what isn't a colour.</summary>
    public static SKColor HexToColor(string hex) =>
        hex.Length >= 6 && SKColor.TryParse(hex[..6], out var color) ? color.WithAlpha(byte.MaxValue) : SKColors.White;

    public static string ColorToHex(SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";

    static (int Digits, int Power) Magnitude(decimal number)
    {
        var digits = decimal.Truncate(Math.Abs(number)).ToString().Length;
        return (digits, Math.Min((digits - 1) / 3, affixes.Length - 1));
    }

    static decimal ThousandTo(int power) => Enumerable.Repeat(1000m, power).Aggregate(1m, (product, thousand) => product * thousand);
}
