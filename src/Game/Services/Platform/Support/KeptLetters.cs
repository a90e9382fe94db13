using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game;

/// <summary>What the player writes to others, each letter in a file of its own: nothing is sent from here.</summary>
static class KeptLetters
{
    public const string Support = "support", Reviews = "reviews";

    const string Message = "message";

    static readonly JsonSerializerOptions legible = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>False when it can't be kept.</summary>
    /// <param name="details">What else is to be known with it.</param>
    public static bool Keep(string folder, string message, Dictionary<string, object> details)
    {
        var (place, time) = (LocalFolder.Named(folder), $"{DateTimeCheat.Now:yyyy-MM-dd HH.mm.ss}");
        var name = time;
        for (var i = 2; File.Exists(FileOf(place, name)); i++)
            name = $"{time} {i:00}";
        var letter = new Dictionary<string, object> { [Message] = message };
        foreach (var (key, value) in details)
            letter[key] = value;
        return LocalFolder.Write(FileOf(place, name), JsonSerializer.SerializeToUtf8Bytes(letter, legible));
    }

    /// <summary>The last messages, the latest at the end.</summary>
    public static IEnumerable<string> Read(string folder, int most) =>
        LocalFolder.Named(folder) is { } place && Directory.Exists(place)
            ? Directory.GetFiles(place, "*.json").Order(StringComparer.Ordinal).TakeLast(most).Select(file => (Json.Read(File.ReadAllText(file)) as IDictionary)?[Message] as string).OfType<string>()
            : [];

    static string? FileOf(string? place, string name) => LocalFolder.File(place, name + ".json");
}
