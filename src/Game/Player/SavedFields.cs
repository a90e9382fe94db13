using System.Reflection;

namespace Game;

/// <summary>
/// Reads back what a full soft save wrote. A field whose entry is missing or can't be read keeps its value, so that its default stands in the record.
/// </summary>
static class SavedFields
{
    public static void Load(object record)
    {
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var field in record.GetType().GetFields(all))
            if (field.GetCustomAttribute<SoftSaved>() is { } saved && Preferences.Has(saved.serializedName))
                field.SetValue(record, Read(saved.serializedName, field.GetValue(record)));
    }

    static object? Read(string key, object? otherwise) => otherwise switch
    {
        int number => Preferences.GetInt(key, number),
        float number => Preferences.GetFloat(key, number),
        string text => Preferences.GetText(key, text),
        // Older versions kept whole amounts as numbers.
        decimal number => LooseValue.Read(Preferences.GetText(key), (decimal)Preferences.GetInt(key)),
        bool flag => LooseValue.Read(Preferences.GetText(key), flag),
        DateTime date => DateReader.Parse(Preferences.GetText(key), date),
        List<string> texts => LooseValue.TextsOf(Json.Read(Preferences.GetText(key))) ?? texts,
        _ => throw new NotSupportedException($"'{key}' can't be read back as {otherwise?.GetType().Name}"),
    };
}
