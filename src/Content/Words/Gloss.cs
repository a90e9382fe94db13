using System.Text.RegularExpressions;

namespace Content.Words;

/// <summary>Makes one short definition of a thesaurus's long ones.</summary>
public static partial class Gloss
{
    const int MaxLength = 90;

    /// <summary>A thesaurus says so of meanings that hurt.</summary>
    static readonly HashSet<string> Unkind = ["derogatory", "disparaging", "obscene", "offensive", "slur", "stupid", "vulgar"];

    /// <summary>The first meaning that can be told to anyone.</summary>
    public static Meaning? Shorten(IEnumerable<Sense> senses, WordChoices choices) =>
        senses.Select(sense => new Meaning(sense.Class.ToString().ToLowerInvariant(), Shorten(sense.Gloss)))
            .FirstOrDefault(meaning => !Word().Matches(meaning.Definition).Any(word => Unkind.Contains(word.Value) || choices.IsOffensive(word.Value, [])));

    /// <summary>Leaves out the examples, what follows a semicolon, and remarks that make it too long.</summary>
    public static string Shorten(string gloss)
    {
        var text = gloss.Split("; ", 2)[0].Split(" \"", 2)[0].TrimEnd(':', ';', ' ');
        text = LeadingRemark().Replace(text, "");
        if (text.Length > MaxLength)
            text = Remark().Replace(text, "");
        if (text.Length > MaxLength)
        {
            text = text[..text.LastIndexOf(' ', MaxLength)];
            text = UpToLastBreak().Match(text) is { Success: true } part ? part.Value : text;
        }
        return text;
    }

    [GeneratedRegex(@"^\([^)]*\) ?")]
    private static partial Regex LeadingRemark();

    [GeneratedRegex(@" ?\([^)]*\)")]
    private static partial Regex Remark();

    /// <summary>What can stand as a definition when the rest is cut off.</summary>
    [GeneratedRegex(@"^.{25,}(?=,| (that|which|who|when|where|with|having|used|worn|so|occurring|characterized|consisting|made|as|for)\b)")]
    private static partial Regex UpToLastBreak();

    [GeneratedRegex("[a-z]+")]
    private static partial Regex Word();
}
