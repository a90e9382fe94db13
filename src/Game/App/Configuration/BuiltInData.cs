using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>Reads the records that a title brings as JSON: by field name, enumerations by their names, and nothing that the record doesn't know.</summary>
static class BuiltInData
{
    public static JsonSerializerOptions Format { get; } = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>Null when there is no such resource.</summary>
    public static T? Read<T>(string path) where T : class
    {
        if (Resources.Text(path) is not { } text)
            return null;
        using var json = JsonDocument.Parse(text);
        return (T?)Json.Read(json.RootElement, typeof(T), isStrict: true);
    }
}
