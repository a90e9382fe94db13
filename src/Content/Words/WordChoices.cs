using System.Text.RegularExpressions;

namespace Content.Words;

/// <summary>Which words stay out of the games, and which are accepted but never asked for.</summary>
public sealed partial class WordChoices
{
    sealed record Lists(HashSet<string> Harmless, HashSet<string> Offensive, HashSet<string> Names, HashSet<string> Unasked);

    readonly Lists lists;
    readonly HashSet<string> profanities;

    public WordChoices(Workspace workspace)
    {
        lists = JsonFile.Read<Lists>(workspace.Authored("words/choices.json"));
        profanities = [.. Rating().Matches(File.ReadAllText(workspace.Package("cuss", "index.js"))).Select(match => match.Groups["word"].Value)];
    }

    public IEnumerable<string> Offensive => lists.Offensive.Union(profanities).Where(IsListedOffensive);

    /// <param name="bases">Words it may be a form of: a listed word takes its forms along.</param>
    public bool IsOffensive(string word, IEnumerable<string> bases) =>
        !lists.Harmless.Contains(word) && bases.Prepend(word).Any(IsListedOffensive);

    /// <summary>Hardly anybody thinks of a word there.</summary>
    /// <inheritdoc cref="IsOffensive"/>
    public bool IsName(string word, IEnumerable<string> bases) => bases.Prepend(word).Any(lists.Names.Contains);

    /// <inheritdoc cref="IsOffensive"/>
    public bool IsUnasked(string word, IEnumerable<string> bases) => bases.Prepend(word).Any(lists.Unasked.Contains);

    bool IsListedOffensive(string word) =>
        lists.Offensive.Contains(word) || (profanities.Contains(word) && !lists.Harmless.Contains(word));

    // A profanity's rating is 1 or 2; the list's words rated 0 are usually clean.
    [GeneratedRegex(@"^\s*'?(?<word>[a-z]+)'?: [12],?$", RegexOptions.Multiline)]
    private static partial Regex Rating();
}
