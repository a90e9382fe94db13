using System.Text.Json;

namespace Game;

/// <summary>What the words mean that players may be asked for, in English. The game has them built in, and its server tells them too.</summary>
/// <param name="json">For each word its class and meaning, or the word that it is a form of.</param>
sealed class WordMeanings(byte[] json)
{
    /// <summary>Where the built-in resources have them.</summary>
    public const string Path = "data/wordgame/definitions";

    /// <summary>Null for an unknown word.</summary>
    public WordMeaning? Find(string word)
    {
        var asked = word.ToUpperInvariant();
        var (entry, explained) = (EntryOf(asked), asked);
        if (entry is { ValueKind: JsonValueKind.String } other)
            entry = EntryOf(explained = other.GetString()!);
        return entry is { } found ? new(asked, found[0].GetString()!, found[1].GetString()!) { Explained = explained } : null;
    }

    /// <summary>Looked for in the text: words are asked for one by one, and reading them all would take far more time and room.</summary>
    JsonElement? EntryOf(string word)
    {
        var name = JsonSerializer.SerializeToUtf8Bytes(word);
        var place = json.AsSpan().IndexOf([.. name, (byte)':']);
        if (place < 0)
            return null;
        var value = new Utf8JsonReader(json.AsSpan(place + name.Length + 1));
        return JsonElement.ParseValue(ref value);
    }
}

/// <param name="Category">The word's class, such as "noun".</param>
public sealed partial record WordMeaning(string Word, string Category, string Text)
{
    /// <summary>What the text is about: the word itself, or the one that it is a form of.</summary>
    public string Explained { get; init; } = Word;
}
