/*
 * Checks the texts made for amounts, ordinals, countdowns and nested data. Each test hands plain
 * values to a static formatter and compares the whole text, so it needs no game world.
 */
using System.Collections;

namespace Game.Tests;

public class FormattingTests
{
    /// <summary>
    /// The unit is settled before rounding: 999,999 stays in thousands and becomes 1000.0K, not
    /// 1.0M.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1_000, "1.0K")]
    [InlineData(1_500, "1.5K")]
    [InlineData(999_999, "1000.0K")]
    [InlineData(2_500_000, "2.5M")]
    [InlineData(3_100_000_000, "3.1B")]
    public void Amounts_are_shortened(long amount, string expected) => Assert.Equal(expected, NumberAbbreviation.GetNumber(amount));

    /// <summary>
    /// Halves go to the even digit when rounding: 1.245 gives 1.24 and 1.255 gives 1.26, while
    /// cutting gives 1.25. Rounding can also reach four digits, as 999.5 thousand becomes 1000K.
    /// </summary>
    [Theory]
    [InlineData("0", "0", "0")]
    [InlineData("-5000", "-5000", "-5000")]
    [InlineData("999.5", "1000", "1000")]
    [InlineData("1200", "1.2K", "1.2K")]
    [InlineData("1245", "1.24K", "1.24K")]
    [InlineData("1255", "1.26K", "1.25K")]
    [InlineData("123456", "123K", "123K")]
    [InlineData("999500", "1000K", "999K")]
    [InlineData("1000000000000000", "1q", "1q")]
    [InlineData("1000000000000000000000000000", "1000S", "1000S")]
    public void Amounts_keep_three_digits(string amount, string rounded, string cut)
    {
        Assert.Equal(rounded, MetricSystem.Abbreviate(decimal.Parse(amount), 3, true, false, 1000, false, false));
        Assert.Equal(cut, MetricSystem.Abbreviate(decimal.Parse(amount), 3, false, false, 1000, false, false));
    }

    /// <summary>
    /// 11, 12, 13, 111 and 112 take "th" despite their last digit, and so does -1. Thousands are
    /// grouped, as in 1,001st.
    /// </summary>
    [Theory]
    [InlineData("st", 1, 21, 1001)]
    [InlineData("nd", 2, 22)]
    [InlineData("rd", 3, 103)]
    [InlineData("th", 0, 4, 11, 12, 13, 111, 112, -1)]
    public void Ordinals_have_their_endings(string ending, params int[] numbers) =>
        Assert.All(numbers, number => Assert.Equal(number.ToString("#,##0") + ending, Ordinal.GetOrdinalFormat(number)));

    /// <summary>
    /// Days are carried into the hours, so one day and five minutes shows 24:05:00. Below one hour
    /// the hours are dropped, and a negative span shows as zero.
    /// </summary>
    [Theory]
    [InlineData("1.00:05:00", "24:05:00")]
    [InlineData("00:59:59", "59:59")]
    [InlineData("01:00:00", "01:00:00")]
    [InlineData("-00:00:05", "00:00")]
    public void Countdowns_show_hours_from_one_hour_on(string span, string expected) => Assert.Equal(expected, TimeSpan.Parse(span).ToString(true));

    [Fact]
    public void Nested_data_is_printed_by_level()
    {
        // The dictionary keeps its order, without which the text couldn't be compared. An empty
        // list still takes two lines, and a char gets single quotes.
        var data = new OrderedDictionary<string, object?> { ["a"] = new object?[] { 1, null, "x" }, ["b"] = new List<int>(), ["c"] = 'y' };
        Assert.Equal("{\n\t\"a\" : [\n\t\t1,\n\t\tnull,\n\t\t\"x\"\n\t],\n\t\"b\" : [\n\t],\n\t\"c\" : 'y'\n}", PrettyPrint.printJSON(data));
        Assert.Equal("[ \t1 (Int32), \t2.5 (Double) ]", PrettyPrint.printJSON(new ArrayList { 1, 2.5 }, types: true, singleLineOutput: true));
    }
}
