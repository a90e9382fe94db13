/*
 * Checks how MetricSystem shortens amounts, colours the unit's letter and converts between colours
 * and hex text. The methods are static and take all their options as arguments, so the tests share
 * no state.
 */
using SkiaSharp;

namespace Game.Tests;

public sealed class MetricSystemTests
{
    /// <summary>
    /// Below a thousand both columns round: 999.5 gives 1000 even when cutting. 0.3 gives an empty
    /// text but 0 gives "0", and a negative amount isn't shortened.
    /// </summary>
    [Theory]
    [InlineData("999", "999", "999")]
    [InlineData("1000", "1K", "1K")]
    [InlineData("1234", "1.23K", "1.23K")]
    [InlineData("1245", "1.24K", "1.24K")]
    [InlineData("1255", "1.26K", "1.25K")]
    [InlineData("123456", "123K", "123K")]
    [InlineData("999500", "1000K", "999K")]
    [InlineData("1500000", "1.5M", "1.5M")]
    [InlineData("1000000000000000", "1q", "1q")]
    [InlineData("1000000000000000000000000000", "1000S", "1000S")]
    [InlineData("0", "0", "0")]
    [InlineData("0.3", "", "")]
    [InlineData("999.5", "1000", "1000")]
    [InlineData("-5000", "-5000", "-5000")]
    public void Amounts_are_cut_to_three_digits(string amount, string rounded, string truncated)
    {
        Assert.Equal(rounded, MetricSystem.Abbreviate(decimal.Parse(amount), 3, true, false, 1000, false, false));
        Assert.Equal(truncated, MetricSystem.Abbreviate(decimal.Parse(amount), 3, false, false, 1000, false, false));
    }

    /// <summary>
    /// useRichText only picks the form of the colour tag around the letter; withSpaces sets the
    /// letter apart.
    /// </summary>
    [Theory]
    [InlineData(false, false, true, "1.5 M")]
    [InlineData(true, false, false, "1.5[7bdaff]M[-]")]
    [InlineData(true, true, false, "1.5<color=#7bdaff>M</color>")]
    public void The_letter_may_have_a_colour(bool useColor, bool useRichText, bool withSpaces, string text) =>
        Assert.Equal(text, MetricSystem.Abbreviate(1_500_000, 3, true, useColor, 1000, useRichText, withSpaces));

    [Fact]
    public void Colours_have_six_digits()
    {
        Assert.Equal(new SKColor(255, 215, 0), MetricSystem.HexToColor("FFD700"));
        // Text that isn't six hex digits gives white and doesn't throw.
        Assert.Equal(SKColors.White, MetricSystem.HexToColor("GOLD"));
        // 18, 52 and 86 are 12, 34 and 56 in hex; the alpha of 0 is left out.
        Assert.Equal("123456", MetricSystem.ColorToHex(new(18, 52, 86, 0)));
        // The same colour as in the tags for 1.5M above.
        Assert.Equal(MetricSystem.HexToColor("7bdaff"), MetricSystem.GetMetricColor(1_500_000, 3, true));
    }
}
