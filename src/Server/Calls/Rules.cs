using System.Text.Json;

namespace Server;

/// <summary>The data files beside the subjects' code, such as "Users/knobs.json".</summary>
public static class Rules
{
    static readonly JsonSerializerOptions format = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    public static bool Exists(string path) => typeof(Rules).Assembly.GetManifestResourceInfo(path) != null;

    /// <summary>The files of a folder, such as "Events/Schedule/", without their ending.</summary>
    public static IEnumerable<string> In(string folder) =>
        typeof(Rules).Assembly.GetManifestResourceNames().Where(path => path.StartsWith(folder)).Select(path => path[folder.Length..^".json".Length]);

    /// <summary>As a record, or as a <see cref="JsonElement"/> where the server only hands it on.</summary>
    public static T Read<T>(string path)
    {
        using var file = typeof(Rules).Assembly.GetManifestResourceStream(path) ?? throw new FileNotFoundException($"There are no rules {path}");
        return JsonSerializer.Deserialize<T>(file, format)!;
    }
}
