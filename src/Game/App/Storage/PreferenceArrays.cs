/*
 * Keeps longs and string arrays in Preferences entries, and gives the inherited array code its
 * access to that store through Store. A long takes two int entries; a string array takes one text
 * made of a Base64 header, a '|' and the characters of the strings. Writing checks the whole array
 * first, so a refused one leaves the old entry as it was. Reading checks the header and each
 * length before it cuts a string out.
 */
namespace Game;

/// <summary>Typed arrays in plain entries.</summary>
public sealed class PreferenceArrays : PrefArrays<PreferenceArrays.Store>
{
    const char HeaderEnd = '|';

    public static void SetLong(string key, long value)
    {
        Preferences.SetInt(key + "_lowBits", (int)value);
        Preferences.SetInt(key + "_highBits", (int)(value >> 32));
    }

    /// <summary>
    /// The cast to uint keeps a negative low half from spreading its sign over the high one:
    /// 4294967295 is stored as low -1 and high 0, and reads back whole. Each missing half takes its
    /// own half of the default.
    /// </summary>
    public static long GetLong(string key, long defaultValue = 0) =>
        (long)Preferences.GetInt(key + "_highBits", (int)(defaultValue >> 32)) << 32 | (uint)Preferences.GetInt(key + "_lowBits", (int)defaultValue);

    /// <summary>The type byte and the length of each string as Base64, then the strings one after the other.</summary>
    public static bool SetStringArray(string key, string?[] stringArray)
    {
        var header = new byte[1 + stringArray.Length];
        header[0] = (byte)ArrayType.String;
        for (var i = 0; i < stringArray.Length; i++)
        {
            if (stringArray[i] is not { } text)
                return Refuse($"Can't save null entries in the string array when setting {key}");
            // The length has to fit the one header byte that the string gets; it counts UTF-16
            // units.
            if (text.Length > byte.MaxValue)
                return Refuse($"Strings cannot be longer than 255 characters when setting {key}");
            header[1 + i] = (byte)text.Length;
        }
        // Base64 has no '|', so the first one ends the header even when the strings contain more.
        // For "ab" and "c|" three header bytes become four characters, followed by "|abc|".
        Preferences.SetText(key, Convert.ToBase64String(header) + HeaderEnd + string.Concat(stringArray));
        return true;
    }

    public static string[] GetStringArray(string key, string defaultValue = "", int defaultSize = 0)
    {
        if (!Preferences.Has(key))
            return Filled(defaultValue, defaultSize);
        var stored = Preferences.GetText(key);
        var end = stored.IndexOf(HeaderEnd);
        var header = new byte[stored.Length];
        // The type byte alone takes four Base64 characters, so a smaller index is damage, as is
        // the -1 for a missing '|'.
        if (end < 4 || !Convert.TryFromBase64Chars(stored.AsSpan(0, end), header, out var length) || length == 0)
            return Fail<string>($"Corrupt preference file for {key}");
        if (header[0] != (byte)ArrayType.String)
            return Fail<string>($"{key} is not a string array");

        var strings = new List<string>();
        var start = end + 1;
        foreach (var size in header[1..length])
        {
            // Without this test Substring would throw on a text that was cut short. Surplus
            // characters after the last string are ignored.
            if (start + size > stored.Length)
                return Fail<string>($"Corrupt preference file for {key}");
            strings.Add(stored.Substring(start, size));
            start += size;
        }
        return [.. strings];
    }

    static bool Refuse(string message)
    {
        Log.Error(message);
        return false;
    }

    public readonly struct Store : IArrayStore
    {
        public static bool AcceptsEmptyArrays => true;
        public static bool Has(string key) => Preferences.Has(key);
        public static string GetText(string key) => Preferences.GetText(key);
        public static void SetText(string key, string value) => Preferences.SetText(key, value);
        public static int GetInt(string key) => Preferences.GetInt(key);
        public static void SetInt(string key, int value) => Preferences.SetInt(key, value);
    }
}
