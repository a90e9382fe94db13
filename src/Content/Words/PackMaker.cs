namespace Content.Words;

/// <summary>The words around which the levels of each category pack are made: authored ones of a theme, or those of a word class, the best known first.</summary>
public sealed class PackMaker : Maker
{
    /// <param name="Packs">Their ids. A theme with several has words for each.</param>
    /// <param name="Words">Several a line.</param>
    /// <param name="Category">Instead of words: all of this class.</param>
    sealed record Theme(string Name, int[] Packs, string[]? Words = null, string? Category = null);

    /// <summary>The levels of a pack; a shorter theme ends with a whole chapter.</summary>
    const int PackSize = 100, ChapterSize = 20, SmallestPack = 3 * ChapterSize;

    const int ShortestWord = 4, LongestWord = 7, FewestAnswers = 4;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var (lexicon, content) = (Lexicon.Of(workspace), TitleWords.Read(workspace));
        var vocabulary = content.Vocabularies["wide"].Select(workspace);
        var packs = new SortedDictionary<int, (string Theme, List<string> Words)>();
        foreach (var theme in JsonFile.Read<Theme[]>(workspace.Authored("words/packs.json")))
        {
            var words = (theme.Words?.SelectMany(line => line.Split(' ')) ?? OfCategory(lexicon, theme.Category!))
                .Where(word => IsPlayable(word, lexicon, vocabulary)).Distinct().Take(PackSize * theme.Packs.Length).ToList();
            if (words.Count < SmallestPack * theme.Packs.Length)
                throw new ContentException($"the packs of {theme.Name} have only {words.Count} words that make levels");
            var size = words.Count / theme.Packs.Length / ChapterSize * ChapterSize;
            foreach (var (i, pack) in theme.Packs.Index())
                packs[pack] = (theme.Name, words.GetRange(i * size, size));
        }
        foreach (var title in content.Titles.Keys)
            workspace.Write($"game/{title}/CategoryPacks/categories_packwords.txt", Table(packs));
    }

    static IEnumerable<string> OfCategory(Lexicon lexicon, string category) =>
        lexicon.Words.Values.Where(word => word is { MayBeAsked: true, Base: null, Text.Length: >= ShortestWord and <= LongestWord } && lexicon.MeaningOf(word.Text)?.Category == category)
            .OrderByDescending(word => word.Use).ThenBy(word => word.Text, StringComparer.Ordinal).Select(word => word.Text);

    static bool IsPlayable(string word, Lexicon lexicon, Vocabulary vocabulary) =>
        word.Length is >= ShortestWord and <= LongestWord && lexicon.Words.TryGetValue(word, out var known) && known.MayBeAsked
        && vocabulary.SpelledBy(word.ToUpperInvariant()).Count(found => found is { Band: Band.Common, Text.Length: >= 3 }) >= FewestAnswers;

    static string Table(SortedDictionary<int, (string Theme, List<string> Words)> packs)
    {
        var rows = new List<string> { "id," + string.Join(',', packs.Keys), "theme," + string.Join(',', packs.Values.Select(pack => pack.Theme)) };
        for (var i = 0; i < PackSize; i++)
            rows.Add($"{i + 1}," + string.Join(',', packs.Values.Select(pack => pack.Words.ElementAtOrDefault(i) ?? "")));
        return string.Join('\n', rows);
    }
}
