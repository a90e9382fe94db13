using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Server;

/// <summary>What a game tells of its player: names and single values. The server keeps them as they are; only a few mean something to it.</summary>
/// <param name="Address">The e-mail address with which the game says that it is signed in; empty for none.</param>
/// <param name="Text">As JSON.</param>
sealed record PlayerRecord(int Level, double Spent, string Address, string Text)
{
    const int LongestValue = 20_000, LongestRecord = 100_000;
    const string Alphabet = "ab_";

    static readonly JsonWriterOptions format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>What the server alone decides, and a key to another service, for which it has no use.</summary>
    static readonly HashSet<string> left = ["id", "support", "hacker", "troll", "awards", "notices", "override_user_data", "alphabet_progress", "fb_access_token"];

    public static PlayerRecord Read(JsonElement user)
    {
        if (user.ValueKind != JsonValueKind.Object)
            throw new Refusal("user is missing");
        using var text = new MemoryStream();
        using (var writer = new Utf8JsonWriter(text, format))
        {
            writer.WriteStartObject();
            foreach (var field in user.EnumerateObject())
            {
                if (field.Value.ValueKind is JsonValueKind.Object or JsonValueKind.Array || left.Contains(field.Name))
                    continue;
                if (field.Value.GetRawText().Length > LongestValue)
                    throw new Refusal($"{field.Name} is too long");
                field.WriteTo(writer);
            }
            writer.WriteEndObject();
        }
        if (text.Length > LongestRecord)
            throw new Refusal("The record is too long");
        return new((int)Number(user, "level"), Number(user, "total_purchase"), AddressIn(user), Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length));
    }

    static string AddressIn(JsonElement user) =>
        user.TryGetProperty("verified_email", out var isVerified) && isVerified.ToString() is "1" or "true" or "True" && user.TryGetProperty("email", out var address) ? address.ToString().Trim().ToLowerInvariant() : "";

    /// <summary>As a game takes it back: the alphabet's values stand in a group of their own.</summary>
    public static Dictionary<string, object?> ForGame(string text)
    {
        var fields = JsonSerializer.Deserialize<Dictionary<string, object?>>(text)!;
        var alphabet = fields.Where(field => field.Key.StartsWith(Alphabet)).ToDictionary();
        foreach (var name in alphabet.Keys)
            fields.Remove(name);
        fields["alphabet_progress"] = alphabet;
        return fields;
    }

    /// <summary>Whatever a game says: a player whose record is refused would never be in step again.</summary>
    static double Number(JsonElement user, string name) =>
        user.TryGetProperty(name, out var value) && double.TryParse(value.ToString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && !double.IsNaN(number)
            ? Math.Clamp(number, 0, int.MaxValue)
            : 0;
}
