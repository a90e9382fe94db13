/*
 * Checks reading and writing JSON, as plain values and as typed records. Json.Read without a type
 * gives lists, maps and simple values; with a type it fills an object, or returns null when the
 * text is damaged or a value doesn't fit. A type that can't be read at all throws instead, so a
 * mistake in the code isn't taken for a damaged file.
 */
using System.Collections;
using System.Text.Json.Serialization;

namespace Engine.Tests;

public class JsonTests
{
    sealed class Record
    {
        public int Count;
        public List<string> Names = [];
        public object? Anything { get; set; }
        public Dictionary<DayOfWeek, decimal> Prices = [];
        /// <summary>
        /// Only computed from Count, so it must not be written.
        /// </summary>
        public int Twice => Count * 2;
    }

    /// <summary>
    /// The long number is one that a double can't hold, so whole numbers must not pass through one.
    /// The key b stays before a.
    /// </summary>
    [Theory]
    [InlineData("""{"b":1,"a":[1.5,null,true,"é\"",{"k":-9007199254740993}]}""")]
    [InlineData("[]")]
    [InlineData("null")]
    public void Plain_values_keep_their_order_and_text(string json) => Assert.Equal(json, Json.Write(Json.Read(json)));

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("word")]
    public void Other_text_reads_as_null(string text)
    {
        Assert.Null(Json.Read(text));
        Assert.Null(Json.Read<Record>(text));
    }

    [Theory]
    [InlineData("""{"a":"x\ud800y\\ud800\uD83D\uDE00"}""")]
    [InlineData("""{"a":"xHALFy\\ud800😀"}""")]
    public void Half_a_character_spoils_nothing_else(string json)
    {
        // Puts a real lone half into the text, since strings in attributes are stored as UTF-8 and
        // couldn't carry it. The other case has it as an escape. Both become U+FFFD, while the
        // escaped backslash before "ud800" stays plain text.
        json = json.Replace("HALF", "\ud800");
        Assert.Equal("x\ufffdy\\ud800😀", Assert.IsAssignableFrom<IDictionary>(Json.Read(json))["a"]);
        Assert.Equal("x\ufffdy\\ud800😀", Json.Read<Dictionary<string, string>>(json)!["a"]);
    }

    /// <summary>
    /// 1e999 is beyond a double, and JSON has no sign for infinity, so null is written.
    /// </summary>
    [Fact]
    public void Numbers_beyond_all_bounds_are_written_as_nothing() => Assert.Equal("[null,1]", Json.Write(Json.Read("[1e999,1]")));

    [Fact]
    public void Lists_and_maps_have_no_gaps()
    {
        // Null entries are dropped, not kept as holes, so code that goes through the result meets
        // none.
        Assert.Equal(["a", "b"], Json.Read<List<string>>("""["a",null,"b",null]""")!);
        Assert.Equal(["a"], Json.Read<Dictionary<string, string>>("""{"a":"x","b":null}""")!.Keys);
    }

    [Fact]
    public void Records_keep_their_members()
    {
        var json = Json.Write(new Record { Count = 3, Names = ["x"], Anything = new[] { 1, 2 }, Prices = { [DayOfWeek.Monday] = 2.50m } });
        Assert.DoesNotContain("Twice", json);

        var read = Json.Read<Record>(json)!;
        Assert.Equal((3, "x", 2.50m), (read.Count, read.Names[0], read.Prices[DayOfWeek.Monday]));
        // Declared as object, the member keeps no trace of int[]; its numbers come back as long.
        Assert.Equal([1L, 2L], Assert.IsAssignableFrom<IList>(read.Anything).Cast<object>());
    }

    sealed record Purchase([property: JsonPropertyName("id")] string Name, decimal Price, DayOfWeek Day = DayOfWeek.Friday, int? Left = null)
    {
        public DateTime At { get; init; }
        public int[] Counts = [1];
        [JsonIgnore] public string Secret { get; set; } = "-";
    }

    /// <summary>
    /// A null expectation means the whole record is refused for one value that doesn't fit. Names
    /// match in any case, a price may be text, a day may be a name or a number, and unknown keys
    /// are passed over.
    /// </summary>
    [Theory]
    [InlineData("""{"id":"a","Price":12345678901234567890.12,"Left":4,"At":"2026-12-23T10:00:00Z","Counts":[2,3],"Secret":"x","other":{}}""", "a 12345678901234567890.12 Friday 4 10 2,3 -")]
    [InlineData("""{"ID":"b","price":"0.5","day":1}""", "b 0.5 Monday  0 1 -")]
    [InlineData("""{"day":"sunday","Counts":[]}""", " 0 Sunday  0  -")]
    [InlineData("""{"Left":null,}""", " 0 Friday  0 1 -")]
    [InlineData("""{"Price":null}""", null)]
    [InlineData("""{"Price":"much"}""", null)]
    [InlineData("""{"Price":"1,5"}""", null)]
    [InlineData("""{"Counts":[2.5]}""", null)]
    [InlineData("""{"Counts":{}}""", null)]
    [InlineData("""{"id":7}""", null)]
    [InlineData("[]", null)]
    [InlineData("null", null)]
    public void A_record_takes_what_fits(string json, string? expected)
    {
        var read = Json.Read<Purchase>(json);
        // An empty Left leaves two blanks in a row. Members that the text doesn't name show their
        // defaults, such as Friday and the single 1 in Counts.
        Assert.Equal(expected, read == null ? null : FormattableString.Invariant($"{read.Name} {read.Price} {read.Day} {read.Left} {read.At.ToUniversalTime().Hour} {string.Join(',', read.Counts)} {read.Secret}"));
    }

    [Fact]
    public void What_no_record_can_hold_is_no_damaged_text()
    {
        Assert.Throws<NotSupportedException>(() => Json.Read<Dictionary<string, HashSet<int>>>("""{"a":[1]}"""));
        Assert.Throws<NotSupportedException>(() => Json.Read<List<TimeSpan>>("""["1:00"]"""));
    }
}
