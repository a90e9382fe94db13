namespace Content.Words;

/// <summary>The words that boards accept: a list for each band and length, the best known words first.</summary>
public sealed class WordListMaker : Maker
{
    /// <summary>With fewer words of a length, boards would soon repeat themselves.</summary>
    const int FewestWords = 25;

    static readonly (Band Band, int Shortest, int Longest)[] Lists = [(Band.Common, 2, 9), (Band.Uncommon, 3, 9), (Band.Rare, 3, 9)];

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var content = TitleWords.Read(workspace);
        var lists = content.Vocabularies.Where(entry => entry.Value.Language == VocabularyRule.English).AsParallel()
            .ToDictionary(entry => entry.Key, entry => ListsOf(entry.Key, entry.Value.Select(workspace)));

        foreach (var (title, words) in content.Titles)
            foreach (var (folder, vocabulary) in words.Lists)
                foreach (var (name, list) in lists[vocabulary])
                    workspace.Write($"game/{title}/{folder}{name}.json", list);
    }

    static Dictionary<string, byte[]> ListsOf(string name, Vocabulary vocabulary)
    {
        var words = vocabulary.Words.ToLookup(word => (word.Band, word.Text.Length), word => word.Text);
        var files = new Dictionary<string, byte[]>();
        foreach (var (band, shortest, longest) in Lists)
            for (var length = shortest; length <= longest; length++)
            {
                var list = words[(band, length)].ToList();
                if (list.Count < FewestWords)
                    throw new ContentException($"vocabulary \"{name}\" has only {list.Count} {band} words of {length} letters");
                files[$"{band}Words/{length}"] = JsonFile.Bytes(list);
            }
        return files;
    }
}
