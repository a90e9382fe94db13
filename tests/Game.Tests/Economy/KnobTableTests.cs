/*
 * Checks the rows of GameEcon's knob tables all together instead of knob by knob. The constructor
 * notes the current value of each row that can be read back. A test then hands paths and values to
 * ReadAll, which nests them like the real JSON and runs them through the tables. Dispose applies
 * the noted values again, because some rows write to static state that later tests share.
 */
namespace Game.Tests;

public class KnobTableTests : GameWorld
{
    static readonly KnobTable<GameEcon>.Row[] rows = [.. GameEcon.WordGameplayKnobs.SelectMany(table => table), .. GameEcon.GameplayKnobs];

    readonly GameEcon econ = new(new EconConfig());
    readonly List<(KnobTable<GameEcon>.Row Row, object? Value)> before;
    /// <summary>
    /// Held apart from before and assigned back in Dispose.
    /// </summary>
    readonly List<List<string>> booksBefore = BookList.BookOptionsSkus;

    public KnobTableTests() => before = [.. rows.Where(row => row.Current != null).Select(row => (row, row.Current!(econ)))];

    [Fact]
    public void Every_knob_sets_a_field_of_its_own()
    {
        // ios_na_am is left out because it shares its field with another row and one would
        // overwrite the other. The index makes most samples differ, so two rows writing to one
        // field are noticed.
        var expected = before.Where(field => field.Row.Path != "ios_na_am").Select((field, index) => (field.Row, Value: Sample(field.Value, index))).ToList();
        // Keeps the test from passing on an empty or shrunken list.
        Assert.True(expected.Count > 140);

        ReadAll(expected.Select(field => (field.Row.Path, (object?)field.Value)));

        Assert.All(expected, field => Assert.Equal(field.Value, field.Row.Current!(econ)));
    }

    [Theory]
    [InlineData("\"abc\"")]
    [InlineData("-1")]
    [InlineData("1e300")]
    [InlineData("true")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""[{}, null, [1], "x"]""")]
    [InlineData("""{"id": "x"}""")]
    public void No_knob_fails_over_a_value_of_another_kind(string json)
    {
        ReadAll(rows.Select(row => (row.Path, Json.Read(json))));
        // Puts the value where a whole group belongs: "pets.f_dur" becomes "pets", so the rows
        // below it find no dictionary.
        ReadAll(rows.Select(row => (row.Path.Split('.')[0], Json.Read(json))));
    }

    /// <summary>Some knobs set what other features hold for the whole process.</summary>
    public override void Dispose()
    {
        foreach (var (row, value) in before)
            row.Apply(econ, value!);
        BookList.BookOptionsSkus = booksBefore;
        base.Dispose();
    }

    void ReadAll(IEnumerable<(string Path, object? Value)> values)
    {
        var knobs = new Dictionary<string, object?>();
        foreach (var (path, value) in values)
        {
            var group = knobs;
            var keys = path.Split('.');
            // Walks down to the innermost group and creates those that are missing: "pets.f_dur"
            // becomes { "pets": { "f_dur": value } }.
            foreach (var key in keys[..^1])
                group = (Dictionary<string, object?>)(group.TryGetValue(key, out var inner) ? inner! : group[key] = new Dictionary<string, object?>());
            group[keys[^1]] = value;
        }
        foreach (var table in GameEcon.WordGameplayKnobs.Append(GameEcon.GameplayKnobs))
            table.Read(econ, knobs);
    }

    /// <summary>
    /// Gives a value of the same type that differs from the present one: an int at index 3 becomes
    /// 1003, and a bool is flipped, having only one other value. Null and other types become text.
    /// </summary>
    static object Sample(object? now, int index) => now switch
    {
        int => 1000 + index,
        float => 1000.5f + index,
        decimal => 1000.25m + index,
        bool flag => !flag,
        int[] => new[] { index, 7 },
        _ => "text " + index,
    };
}
