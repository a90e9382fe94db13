/*
 * Stores string lists as JSON and int lists as numbers with commas, each in one plain Preferences
 * entry. Texts turns JSON back into strings, for SecretArrays too, and drops null elements.
 */
using System.Collections;

namespace Game;

/// <summary>Lists kept as plain text.</summary>
public static class PreferenceTexts
{
    public const string COMMA = ",";

    public static void SetStringArray(string key, List<string> stringArray) => Preferences.SetText(key, Json.Write(stringArray));

    public static List<string> GetStringArray(string key, string defaultValue = "", int defaultSize = 0) => Texts(Preferences.GetText(key, "[]"));

    /// <summary>
    /// The list 1, 2 becomes "1,2," and an empty one ",".
    /// </summary>
    public static void SetIntArray(string key, List<int> intArray) => Preferences.SetText(key, string.Join(COMMA, intArray) + COMMA);

    /// <summary>
    /// The filter drops the empty piece after the last comma, on which int.Parse would throw. The
    /// defaults are for a missing key only.
    /// </summary>
    public static List<int> GetIntArray(string key, int defaultValue = 0, int defaultSize = 0) =>
        !Preferences.Has(key) ? [.. Enumerable.Repeat(defaultValue, defaultSize)]
        : [.. Preferences.GetText(key).Split(COMMA).Where(piece => int.TryParse(piece, out _)).Select(int.Parse)];

    /// <summary>The elements of a JSON list as texts; none when the text isn't one.</summary>
    internal static List<string> Texts(string json) =>
        Json.Read(json) is IList list ? [.. list.Cast<object?>().OfType<object>().Select(element => element.ToString()!)] : [];
}
