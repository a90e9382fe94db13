namespace Content.Words;

/// <summary>The words that boards accept: a list for each band and length, the best known words first.</summary>
public sealed class WordListMaker : Maker
{
    /// <summary>With fewer words of a length, boards would soon repeat themselves.</summary>
    const int FewestWords = 25;

    const int LongestWord = 9;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var content = TitleWords.Read(workspace);
        var lists = content.Vocabularies.Where(entry => entry.Value.Language == VocabularyRule.English).AsParallel()
            .ToDictionary(entry => entry.Key, entry => ListsOf(entry.Key, entry.Value.Select(workspace)));

        foreach (var (title, words) in content.Titles)
            foreach (var (folder, vocabulary) in words.Lists)
                foreach (var (band, length, list) in lists[vocabulary])
                    if (band != Band.Rare || length <= words.LongestRareWord)
                        workspace.Write($"game/{title}/{folder}{band}Words/{length}.json", list);
    }

    static List<(Band Band, int Length, byte[] List)> ListsOf(string name, Vocabulary vocabulary)
    {
        var words = vocabulary.Words.ToLookup(word => (word.Band, word.Text.Length), word => word.Text);
        var files = new List<(Band, int, byte[])>();
        foreach (var band in Enum.GetValues<Band>())
            for (var length = band == Band.Common ? 2 : 3; length <= LongestWord; length++)
            {
                var list = words[(band, length)].ToList();
                if (list.Count < FewestWords)
                    throw new ContentException($"vocabulary \"{name}\" has only {list.Count} {band} words of {length} letters");
                files.Add((band, length, JsonFile.Bytes(list)));
            }
        return files;
    }
}
