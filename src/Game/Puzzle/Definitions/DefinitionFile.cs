using System.Collections;

namespace Game;

/// <summary>Meanings that were looked up before, a line for each word: the word, a colon, and its record. The first line is empty.</summary>
public sealed class DefinitionFile
{
    const string Name = "Definitions.def";

    readonly Dictionary<string, WordMeaning> known = [];
    readonly string? path = Preferences.Folder is { } folder ? System.IO.Path.Combine(folder, Name) : null;

    /// <summary>Damaged lines are passed over.</summary>
    public DefinitionFile()
    {
        if (path == null || OwnFiles.Read(path) is not { } bytes)
            return;
        foreach (var line in System.Text.Encoding.UTF8.GetString(bytes).Split('\n'))
            if (line.IndexOf(':') is > 0 and var colon && WordMeaning.Read(Json.Read(line[(colon + 1)..])) is { } meaning)
                known.TryAdd(line[..colon], meaning);
    }

    public WordMeaning? Find(string word) => known.GetValueOrDefault(word.ToUpperInvariant());

    public void Add(WordMeaning meaning)
    {
        var word = meaning.Word.ToUpperInvariant();
        if (!known.TryAdd(word, meaning) || path == null)
            return;
        try
        {
            OwnFiles.Use(path, () => File.AppendAllText(path, $"\n{word}:{meaning.ToJson()}"));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It can be looked up again.
            Log.Warning($"{Name}: {exception.Message}");
        }
    }
}
