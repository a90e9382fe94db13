using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>
/// Finds the texts that the game shows, where the code gives a key with its English text:
/// <c>Localize("play_upper", "PLAY")</c>, or the same pair for a label or in a table.
/// </summary>
static partial class TextCollector
{
    /// <summary>Key and text of everything in these files; a key's first text wins.</summary>
    public static SortedDictionary<string, string> Collect(IEnumerable<string> sources, Action<string> warn)
    {
        var texts = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var source in sources)
            foreach (var (key, text) in Find(source))
                if (!texts.TryAdd(key, text) && texts[key] != text)
                    warn($"'{key}' stands for \"{texts[key]}\" and for \"{text}\"");
        return texts;
    }

    public static IEnumerable<(string Key, string Text)> Find(string source)
    {
        var tokens = Join(SourceTokens.Read(source));
        for (var i = 1; i + 3 < tokens.Count; i++)
        {
            var (before, key, comma, text, after) = (tokens[i - 1], tokens[i], tokens[i + 1], tokens[i + 2], tokens[i + 3]);
            if (!key.IsText || comma.Value != "," || !text.IsText || text.Value.Length == 0 || after.Value is not ("," or ")") || before.Value is not ("(" or ","))
                continue;
            var caller = before.Value == "(" && i > 1 ? tokens[i - 2].Value : "";
            if (Localizes().IsMatch(caller) || Key().IsMatch(key.Value) && Prose().IsMatch(text.Value) && !Stores().IsMatch(caller))
                yield return (key.Value, text.Value);
        }
    }

    /// <summary>Texts joined with a plus are one.</summary>
    static List<SourceToken> Join(List<SourceToken> tokens)
    {
        var joined = new List<SourceToken>();
        for (var i = 0; i < tokens.Count; i++)
            if (tokens[i].Value == "+" && !tokens[i].IsText && i + 1 < tokens.Count && tokens[i + 1].IsText && joined is [.., { IsText: true } last])
                joined[^1] = new(last.Value + tokens[++i].Value, true);
            else
                joined.Add(tokens[i]);
        return joined;
    }

    [GeneratedRegex(@"(^|\.)Locali[sz]\w*$")]
    private static partial Regex Localizes();

    [GeneratedRegex("^[a-z0-9#]+(_[a-z0-9#]+)+$")]
    private static partial Regex Key();

    [GeneratedRegex("[A-Z ]")]
    private static partial Regex Prose();

    /// <summary>Calls whose first text names a stored value, an event or a field, not a text.</summary>
    [GeneratedRegex(@"(^|\.)(Get|Set|Has|Take|Read|Add|track|Track|Save|Load|get)\w*$")]
    private static partial Regex Stores();
}
