namespace Content.Words;

/// <summary>What an inflected word may come from: "stories" from "story", "ran" from "run".</summary>
public sealed class BaseForms
{
    static readonly (string Ending, string Replacement, WordClass Class)[] Endings =
    [
        ("s", "", WordClass.Noun), ("ses", "s", WordClass.Noun), ("xes", "x", WordClass.Noun), ("zes", "z", WordClass.Noun),
        ("ches", "ch", WordClass.Noun), ("shes", "sh", WordClass.Noun), ("oes", "o", WordClass.Noun), ("ies", "y", WordClass.Noun),
        ("ves", "f", WordClass.Noun), ("ves", "fe", WordClass.Noun), ("men", "man", WordClass.Noun),
        ("s", "", WordClass.Verb), ("es", "", WordClass.Verb), ("ies", "y", WordClass.Verb), ("ied", "y", WordClass.Verb),
        ("ed", "e", WordClass.Verb), ("ed", "", WordClass.Verb), ("ing", "e", WordClass.Verb), ("ing", "", WordClass.Verb),
        ("er", "", WordClass.Adjective), ("est", "", WordClass.Adjective), ("er", "e", WordClass.Adjective),
        ("est", "e", WordClass.Adjective), ("ier", "y", WordClass.Adjective), ("iest", "y", WordClass.Adjective),
    ];

    readonly Dictionary<string, List<(string Word, WordClass Class)>> irregular = [];
    readonly HashSet<string> irregularVerbs = [];

    public BaseForms(string verbsFile, string pluralsFile)
    {
        foreach (var (verb, forms) in JsonFile.Read<Dictionary<string, string[][]>>(verbsFile))
        {
            irregularVerbs.Add(verb);
            foreach (var form in forms.SelectMany(tenses => tenses).Distinct())
                Add(form, verb, WordClass.Verb);
        }
        foreach (var (noun, plural) in JsonFile.Read<Dictionary<string, string>>(pluralsFile))
            Add(plural, noun, WordClass.Noun);
    }

    /// <summary>Every candidate, possible words or not: whoever asks knows which words exist.</summary>
    public IEnumerable<(string Word, WordClass Class)> Of(string word)
    {
        var regular = from rule in Endings
                      where word.Length > rule.Ending.Length + 1 && word.EndsWith(rule.Ending, StringComparison.Ordinal)
                      let stem = word[..^rule.Ending.Length]
                      from form in IsDoubled(stem) && rule.Replacement == "" && rule.Ending is not "s"
                          ? [stem, stem[..^1]]
                          : (string[])[stem + rule.Replacement]
                      where !(rule.Ending == "ed" && irregularVerbs.Contains(form))
                      select (form, rule.Class);
        return irregular.GetValueOrDefault(word, []).Concat(regular);
    }

    static bool IsDoubled(string stem) => stem.Length > 2 && stem[^1] == stem[^2];

    void Add(string form, string word, WordClass wordClass)
    {
        if (form == word)
            return;
        if (!irregular.TryGetValue(form, out var words))
            irregular[form] = words = [];
        words.Add((word, wordClass));
    }
}
