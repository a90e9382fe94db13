namespace Content.Words;

/// <summary>The words around which the levels of each category pack are made: authored ones of a theme, or those of a word class, the best known first.</summary>
public sealed class PackMaker : Maker
{
    /// <param name="Packs">Their ids. A theme with several has words for each.</param>
    /// <param name="Words">Several a line.</param>
    /// <param name="Category">Instead of words: all English ones of this class.</param>
    /// <param name="Without">Those of the class that nobody would call so.</param>
    sealed record Theme(string Name, int[] Packs, string[]? Words = null, string? Category = null, string[]? Without = null);

    /// <summary>The levels of a pack; a shorter theme ends with a whole chapter.</summary>
    const int PackSize = 100, ChapterSize = 20, SmallestPack = 3 * ChapterSize;

    const int ShortestWord = 4, LongestWord = 7;

    /// <summary>One of them becomes an extra word.</summary>
    const int FewestAnswers = 6;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var content = TitleWords.Read(workspace);
        foreach (var (language, themes) in JsonFile.Read<Dictionary<string, Theme[]>>(workspace.Authored("words/packs.json")))
        {
            var askable = VocabularyRule.WordsOf(language, workspace).Where(word => word is { MayBeAsked: true, Text.Length: >= ShortestWord and <= LongestWord }).Select(word => word.Text).ToHashSet();
            var names = content.Vocabularies.Where(entry => entry.Value.Language == language).Select(entry => entry.Key).ToHashSet();
            var vocabularies = names.Select(name => content.Vocabularies[name].Select(workspace)).ToArray();
            var packs = new SortedDictionary<int, (string Theme, List<string> Words)>();
            foreach (var theme in themes)
                Fill(packs, theme, [.. WordsOf(theme, workspace).Distinct().Where(word => askable.Contains(word) && vocabularies.All(vocabulary => HasAnswers(word, vocabulary)))]);
            foreach (var (title, words) in content.Titles)
                if (words.Lists.Values.Any(names.Contains))
                    workspace.Write($"game/{title}/CategoryPacks/categories_packwords_{language}.txt", Table(packs));
        }
    }

    static void Fill(SortedDictionary<int, (string Theme, List<string> Words)> packs, Theme theme, List<string> words)
    {
        var size = Math.Min(PackSize, words.Count / theme.Packs.Length / ChapterSize * ChapterSize);
        if (size < SmallestPack)
            throw new ContentException($"the packs of {theme.Name} have only {words.Count} words that make levels");
        foreach (var (i, pack) in theme.Packs.Index())
            packs[pack] = (theme.Name, words.GetRange(i * size, size));
    }

    static IEnumerable<string> WordsOf(Theme theme, Workspace workspace) =>
        theme.Words is { } lines ? Split(lines) : OfCategory(Lexicon.Of(workspace), theme.Category!).Except(Split(theme.Without ?? []));

    static IEnumerable<string> Split(string[] lines) => lines.SelectMany(line => line.Split(' '));

    static IEnumerable<string> OfCategory(Lexicon lexicon, string category) =>
        lexicon.Words.Values.Where(word => word is { MayBeAsked: true, Base: null } && lexicon.MeaningOf(word.Text)?.Category == category)
            .OrderByDescending(word => word.Use).ThenBy(word => word.Text, StringComparer.Ordinal).Select(word => word.Text);

    /// <summary>With the word itself, which is always one.</summary>
    static bool HasAnswers(string word, Vocabulary vocabulary) =>
        vocabulary.SpelledBy(word.ToUpperInvariant()).Where(found => found is { Band: Band.Common, Text.Length: >= 3 }).Select(found => found.Text)
            .Append(word.ToUpperInvariant()).Distinct().Count() >= FewestAnswers;

    static string Table(SortedDictionary<int, (string Theme, List<string> Words)> packs)
    {
        var rows = new List<string> { "id," + string.Join(',', packs.Keys), "theme," + string.Join(',', packs.Values.Select(pack => pack.Theme)) };
        for (var i = 0; i < PackSize; i++)
            rows.Add($"{i + 1}," + string.Join(',', packs.Values.Select(pack => pack.Words.ElementAtOrDefault(i) ?? "")));
        return string.Join('\n', rows);
    }
}
