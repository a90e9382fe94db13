using System.Text.Json;

namespace Game;

/// <summary>What the words mean that players may be asked for, in English. The game has them built in, and its server tells them too.</summary>
/// <param name="json">For each word its class and meaning, or the word that it is a form of.</param>
sealed class WordMeanings(string json)
{
    /// <summary>Where the built-in resources have them.</summary>
    public const string Path = "data/wordgame/definitions";

    readonly Dictionary<string, JsonElement> entries = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)!;

    /// <summary>Null for an unknown word.</summary>
    public WordMeaning? Find(string word)
    {
        var asked = word.ToUpperInvariant();
        if (!entries.TryGetValue(asked, out var entry))
            return null;
        if (entry.ValueKind == JsonValueKind.String)
            entry = entries[entry.GetString()!];
        return new(asked, entry[0].GetString()!, entry[1].GetString()!);
    }
}

/// <param name="Category">The word's class, such as "noun".</param>
public sealed partial record WordMeaning(string Word, string Category, string Text);
