using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Game;

/// <summary>Reads the records that a title brings as JSON: by field name, enumerations by their names, and nothing that the record doesn't know.</summary>
static class BuiltInData
{
    public static JsonSerializerOptions Format { get; } = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = JsonTypeInfoResolver.Combine(KnownTypes.Default, new DefaultJsonTypeInfoResolver()),
    };

    /// <summary>Null when there is no such resource.</summary>
    public static T? Read<T>(string path) where T : class =>
        Resources.Text(path) is { } text ? JsonSerializer.Deserialize<T>(text, Format) : null;
}
