/*
 * Wraps a parsed dictionary without copying it, so Add also changes the one passed in. The number,
 * bool and string reads go through Get, which falls back to the default when the key is absent or
 * the conversion fails. The reads of dates, lists and dictionaries convert nothing and only check
 * the type.
 */
using System.Collections;
using System.Globalization;

namespace varnholt.storage;

/// <summary>Typed reads with defaults from parsed JSON, whose values may be missing or of any kind.</summary>
public class JsonDictionary(IDictionary? parsedDictionary)
{
    public static readonly DateTime UnixTimeZero = DateTime.UnixEpoch;

    IDictionary? dataSource = parsedDictionary ?? new OrderedDictionary<string, object?>();

    public JsonDictionary() : this(null) { }

    /// <summary>
    /// Creates an empty dictionary after setData(null), so the reads work even then.
    /// </summary>
    public IDictionary getData() => dataSource ??= new OrderedDictionary<string, object?>();
    public void setData(IDictionary? data) => dataSource = data;
    public IEnumerator getKeys() => getData().Keys.GetEnumerator();
    public void Add(string key, object? data) => getData().Add(key, data);
    public bool Contains(object key) => getData().Contains(key);

    public bool getBool(string key) => Get(key, false, Convert.ToBoolean);
    /// <summary>
    /// A null entry is caught beforehand, because Text would throw on it and Get would log that as
    /// an error.
    /// </summary>
    public int getInt(string key, int defaultValue) => getData()[key] == null ? defaultValue : Get(key, defaultValue, value => int.Parse(Text(value)));
    public float getFloat(string key, float defaultValue) => Get(key, defaultValue, value => float.Parse(Text(value)));
    public decimal getDecimal(string key, decimal defaultValue) => Get(key, defaultValue, value => decimal.Parse(Text(value), NumberStyles.Any));
    public string getString(string key, string defaultValue) => Get(key, defaultValue, Text);
    /// <summary>
    /// Unlike getString, this gives the default for an empty text too.
    /// </summary>
    public string getSafeString(string key, string defaultValue) => getData()[key] is { } value && Text(value) is { Length: > 0 } text ? text : defaultValue;
    public DateTime getDate(string key) => getData()[key] is DateTime date ? date : default;
    public List<object?>? getList(string key) => getData()[key] as List<object?>;
    public IDictionary<string, object?>? getDictionary(string key) => getData()[key] as IDictionary<string, object?>;

    /// <summary>Null only when the entry is absent; one that isn't a dictionary gives an empty wrapper.</summary>
    public JsonDictionary? getJsonDictionary(string key) => Contains(key) ? new(getData()[key] as IDictionary) : null;

    /// <summary>
    /// A missing or unreadable entry counts as 0 and so gives UnixTimeZero.
    /// </summary>
    public DateTime getEpochInUTC(string key) => ConvertToUTC(getInt(key, 0));

    /// <summary>
    /// Fractions survive: 1.5 becomes 15,000,000 ticks, a second and a half after UnixTimeZero.
    /// </summary>
    public static DateTime ConvertToUTC(decimal timestamp) => UnixTimeZero.AddTicks((long)(timestamp * TimeSpan.TicksPerSecond));

    /// <summary>The time must be in UTC.</summary>
    public static long TotalSeconds(DateTime dateTime) => (dateTime - UnixTimeZero).Ticks / TimeSpan.TicksPerSecond;

    public override string ToString() => dataSource == null ? "{empty}" : Json.Write(dataSource);

    T Get<T>(string key, T otherwise, Func<object?, T> convert)
    {
        if (!Contains(key))
            return otherwise;
        try
        {
            return convert(getData()[key]);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or InvalidCastException or ArgumentNullException)
        {
            Log.Info($"Error trying to get property {key}");
            Log.Info(exception.GetType().Name);
            return otherwise;
        }
    }

    static string Text(object? value) => value switch
    {
        null => throw new ArgumentNullException(nameof(value)),
        double number => number.ToString("G15"),
        _ => value.ToString()!,
    };
}
