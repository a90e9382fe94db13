using System.Reflection;

namespace Game;

/// <summary>
/// Reads back what a full soft save wrote. A field whose entry can't be used has its value of an earlier day; where there is none it keeps its
/// default.
/// </summary>
static class SavedFields
{
    public static void Load(object record)
    {
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var field in record.GetType().GetFields(all))
            if (field.GetCustomAttribute<SoftSaved>() is { } saved && field.GetValue(record) is var initial
                && Preferences.Values(saved.serializedName).Select(stored => Read(stored, initial)).FirstOrDefault(value => Fits(value, saved)) is { } found)
                field.SetValue(record, found);
    }

    /// <summary>Null for what can't be one.</summary>
    static object? Read(object stored, object? initial) => initial switch
    {
        int => stored as int?,
        float => stored as float?,
        string => stored as string,
        // Older versions kept whole amounts as numbers.
        decimal => LooseValue.TryRead<decimal>(stored, out var amount) ? amount : null,
        bool => LooseValue.TryRead<bool>(stored, out var flag) ? flag : null,
        DateTime => DateReader.TryParse(stored as string, out var date) ? date : null,
        List<string> => LooseValue.TextsOf(Json.Read(stored as string ?? "")),
        _ => throw new NotSupportedException($"A field of {initial?.GetType().Name} can't be read back"),
    };

    static bool Fits(object? value, SoftSaved saved) => value switch
    {
        null => false,
        int number => number >= saved.Least && number <= saved.Most,
        float number => number >= saved.Least && number <= saved.Most,
        _ => true,
    };
}
