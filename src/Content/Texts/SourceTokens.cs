using System.Text;
using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>A piece of C# source: the value of a text, or a name or mark as it stands.</summary>
readonly record struct SourceToken(string Value, bool IsText);

/// <summary>Reads C# source far enough to tell its texts from everything else. Of a text with holes only what stands in the holes is read.</summary>
static partial class SourceTokens
{
    public static List<SourceToken> Read(string source)
    {
        var tokens = new List<SourceToken>();
        Read(source, 0, tokens, isHole: false);
        return tokens;
    }

    /// <summary>As far as the source goes, or the hole. Gives the place behind it.</summary>
    static int Read(string source, int place, List<SourceToken> tokens, bool isHole)
    {
        for (var depth = 0; Token().Match(source, place) is { Success: true } match;)
        {
            place = match.Index + match.Length;
            if (match.Groups["raw"].Success)
                tokens.Add(new(Unindent(match.Groups["raw"].Value), true));
            else if (match.Groups["verbatim"].Success)
                tokens.Add(new(match.Groups["verbatim"].Value.Replace("\"\"", "\""), true));
            else if (match.Groups["text"].Success)
                tokens.Add(new(Unescape(match.Groups["text"].Value), true));
            else if (match.Groups["filled"].Success)
                place = ReadHoles(source, place, tokens);
            else if (match.Groups["mark"].Success)
            {
                depth += match.Value switch { "{" => 1, "}" => -1, _ => 0 };
                if (isHole && depth < 0)
                    return place;
                tokens.Add(new(match.Value, false));
            }
        }
        return source.Length;
    }

    static int ReadHoles(string source, int place, List<SourceToken> tokens)
    {
        tokens.Add(new("$", false));
        while (place < source.Length && source[place] != '"')
            if (source[place] == '{' && source[place + 1] != '{')
                place = Read(source, place + 1, tokens, isHole: true);
            else
                place += source[place] is '{' or '\\' ? 2 : 1;
        return place + 1;
    }

    static string Unescape(string text)
    {
        var plain = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
            if (text[i] != '\\')
                plain.Append(text[i]);
            else if (text[++i] == 'u')
            {
                plain.Append((char)Convert.ToInt32(text.Substring(i + 1, 4), 16));
                i += 4;
            }
            else
                plain.Append(text[i] switch { 'n' => '\n', 't' => '\t', 'r' => '\r', '0' => '\0', var other => other });
        return plain.ToString();
    }

    /// <summary>A raw text of several lines begins at the column of its closing marks.</summary>
    static string Unindent(string raw)
    {
        if (!raw.Contains('\n'))
            return raw;
        var lines = raw.Split('\n');
        return string.Join('\n', lines[1..^1].Select(line => line.Length > lines[^1].Length ? line[lines[^1].Length..] : ""));
    }

    [GeneratedRegex("""
        //[^\n]* | /\*.*?\*/ | '(?:\\.[^']*|[^'\\])'
        | (?<mark>\$+"{3,}.*?"{3,}) | (?<filled>\$")
        | "{3}(?<raw>.*?)"{3}
        | @"(?<verbatim>(?:""|[^"])*)"
        | "(?<text>(?:\\.|[^"\\])*)"
        | (?<mark>[\w.]+ | [^\s\w])
        """, RegexOptions.IgnorePatternWhitespace | RegexOptions.Singleline)]
    private static partial Regex Token();
}
