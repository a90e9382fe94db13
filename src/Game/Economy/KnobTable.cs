using System.Collections;

namespace Game;

delegate ref T EconomyField<TEcon, T>(TEcon econ);

[Flags]
enum KnobRule
{
    None = 0,

    /// <summary>The player's ad segment may have a value of its own.</summary>
    Segmented = 1,

    /// <summary>A value that can't be read leaves the field alone; otherwise it sets zero or false.</summary>
    KeepUnlessValid = 2,

    /// <summary>Only a value above zero is taken.</summary>
    Positive = 4 | KeepUnlessValid,
}

/// <summary>Which knob sets which field of the economy, and by which rule. A key inside an object is written "object.key".</summary>
sealed class KnobTable<TEcon> : IEnumerable<KnobTable<TEcon>.Row> where TEcon : GameEcon
{
    /// <param name="Current">The field's value; null for knobs that go somewhere else.</param>
    internal sealed record Row(string Path, KnobRule Rule, Action<TEcon, object> Apply, Func<TEcon, object?>? Current = null);

    readonly List<Row> rows = [];

    /// <summary>A number, flag or text.</summary>
    public void Add<T>(string path, EconomyField<TEcon, T> field, KnobRule rule = KnobRule.None) where T : IParsable<T> =>
        rows.Add(new(path, rule, (econ, value) =>
        {
            var isValid = LooseValue.TryRead<T>(value, out var parsed);
            if (isValid && rule.HasFlag(KnobRule.Positive))
                isValid = Comparer<T>.Default.Compare(parsed, default) > 0;
            if (isValid || !rule.HasFlag(KnobRule.KeepUnlessValid))
                field(econ) = parsed;
        }, econ => field(econ)));

    /// <summary>A table of whole numbers: an empty list leaves the old one, and what isn't a number counts as 0.</summary>
    public void Add(string path, EconomyField<TEcon, int[]> field) =>
        rows.Add(new(path, KnobRule.None, (econ, value) =>
        {
            if (KnobLists.Integers(value) is { Count: > 0 } given)
                field(econ) = [.. given];
        }, econ => field(econ)));

    /// <summary>An object that another feature reads for itself.</summary>
    public void Add(string path, Action<IDictionary> take) =>
        Add(path, (_, value) =>
        {
            if (value is IDictionary group)
                take(group);
        });

    public void Add(string path, Action<TEcon, object> apply) => rows.Add(new(path, KnobRule.None, apply));

    /// <summary>Absent knobs leave their fields alone. A knob that fails is logged and doesn't keep the others from being read.</summary>
    public void Read(TEcon econ, IDictionary knobs)
    {
        foreach (var row in rows)
        {
            if (Find(knobs, row) is not { } value)
                continue;
            try
            {
                row.Apply(econ, value);
            }
            catch (Exception exception)
            {
                Log.Error($"Economy knob '{row.Path}' was skipped: {exception.Message}");
            }
        }
    }

    static object? Find(IDictionary knobs, Row row)
    {
        var keys = row.Path.Split('.');
        var value = row.Rule.HasFlag(KnobRule.Segmented) ? AdSegmentation.GetSegmentedConfig(keys[0], knobs) : knobs[keys[0]];
        foreach (var key in keys.AsSpan(1))
            value = (value as IDictionary)?[key];
        return value;
    }

    public IEnumerator<Row> GetEnumerator() => rows.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
