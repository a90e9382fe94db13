namespace Content.Words;

/// <summary>The words that boards accept: a list for each band and length, the best known words first.</summary>
public sealed class WordListMaker : Maker
{
    /// <summary>With fewer words of a length, boards would soon repeat themselves.</summary>
    const int FewestWords = 25;

    const string SmallGames = "wide";
    const int ShortestOfThem = 3, LongestOfThem = 8;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var content = TitleWords.Read(workspace);
        var lists = content.Vocabularies.AsParallel().ToDictionary(entry => entry.Key, entry => ListsOf(entry.Key, entry.Value, workspace));

        foreach (var (title, words) in content.Titles)
            foreach (var (folder, vocabulary) in words.Lists)
                foreach (var (band, length, list) in lists[vocabulary])
                    if (band != Band.Rare || length <= words.LongestRareWord)
                        workspace.Write($"game/{title}/{folder}{band}Words/{length}.json", list);
        // For the small games that any title has.
        foreach (var (band, length, list) in lists[SmallGames])
            if (band != Band.Rare && length is >= ShortestOfThem and <= LongestOfThem)
                workspace.Write($"minigames/words/{band.ToString().ToLowerInvariant()}/{length}.json", list);
    }

    static List<(Band Band, int Length, byte[] List)> ListsOf(string name, VocabularyRule rule, Workspace workspace)
    {
        var words = rule.Select(workspace).Words.ToLookup(word => (word.Band, word.Text.Length), word => word.Text);
        var files = new List<(Band, int, byte[])>();
        foreach (var band in rule.Bands)
            for (var length = band == Band.Common ? 2 : 3; length <= rule.LongestWord; length++)
            {
                var list = words[(band, length)].ToList();
                if (list.Count < FewestWords)
                    throw new ContentException($"vocabulary \"{name}\" has only {list.Count} {band} words of {length} letters");
                files.Add((band, length, JsonFile.Bytes(list)));
            }
        return files;
    }
}
