using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>Values from the server, from knobs and from stored texts, whose kind isn't certain: they are read through their text.</summary>
static class LooseValue
{
    public static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>Null for what isn't a list.</summary>
    public static List<string>? TextsOf(object? list) => (list as IList)?.Cast<object?>().Select(TextOf).ToList();

    public static bool TryRead<T>(object? value, out T result) where T : IParsable<T>
    {
        var text = TextOf(value);
        if (typeof(T) == typeof(decimal))
        {
            var isNumber = decimal.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out var number);
            result = (T)(object)number;
            return isNumber;
        }
        if (T.TryParse(text, CultureInfo.InvariantCulture, out result!) && result is not float.PositiveInfinity and not float.NegativeInfinity and not float.NaN)
            return true;
        result = default!;
        return false;
    }

    public static T Read<T>(object? value, T otherwise) where T : IParsable<T> => TryRead<T>(value, out var read) ? read : otherwise;
}
