using Game;

namespace Cadrelles;

/// <summary>The words of each level: a theme after the other, then random ones, and the dictionary by which other words count as extra ones.</summary>
public static class CadrellesDataManager
{
    /// <summary>Random levels take up each theme anew only after so many others.</summary>
    public const int USED_CATEGORIES_HISTORY_SIZE = 50;

    const string Folder = "data/wordgame/Cadrelles/", PREFKEY_USED_CATEGORY = "cadrelle_used_cat";
    const int FewestWords = 8, MostWords = 13, FirstLists = 4;

    /// <param name="cateory">Its name, for the levels in order.</param>
    sealed record WordLevel(string cateory, List<string> words);

    sealed record Categories(List<WordLevel> data);

    static List<WordLevel>? wordLeveList;
    static Dictionary<string, List<List<string>>>? wordDictionaryBackup;
    static readonly Dictionary<int, HashSet<string>> allWords = [];

    static List<WordLevel> InOrder => wordLeveList ??= BuiltInData.Read<Categories>(Folder + "word_categories_json")?.data ?? [];
    static Dictionary<string, List<List<string>>> Backup => wordDictionaryBackup ??= BuiltInData.Read<Dictionary<string, List<List<string>>>>(Folder + "word_categories_json_backup") ?? [];

    /// <summary>For words in capitals.</summary>
    public static bool ExistWord(string word)
    {
        if (!allWords.TryGetValue(word.Length, out var words))
            allWords[word.Length] = words =
                [.. LooseValue.TextsOf(Json.Read(Resources.Text($"game/{WordApp.GamePathName}/WordGroups/CommonWords/{word.Length}") ?? ""))?.Select(text => text.ToUpperInvariant()) ?? []];
        return words.Contains(word);
    }

    /// <param name="level">From 1.</param>
    public static CadrelleWordData GetWords(int level) =>
        level <= InOrder.Count ? new(InOrder[level - 1].cateory, InOrder[level - 1].words) : DrawWords(Random.Shared);

    static CadrelleWordData DrawWords(Random random)
    {
        var used = PreferenceArrays.GetStringArray(PREFKEY_USED_CATEGORY).ToList();
        if (Backup.Keys.All(used.Contains))
            used.RemoveRange(0, used.Count / 2);
        var fresh = Backup.Keys.Except(used).ToArray();
        var category = fresh[random.Next(fresh.Length)];
        PreferenceArrays.SetStringArray(PREFKEY_USED_CATEGORY, [.. used.Append(category).TakeLast(USED_CATEGORIES_HISTORY_SIZE)]);
        return new(category, Draw(Backup[category], random));
    }

    /// <summary>One word of each of the last lists, which are the longest, and the others from the first ones.</summary>
    static List<string> Draw(List<List<string>> lists, Random random)
    {
        var count = random.Next(FewestWords, MostWords + 1);
        var drawn = new List<string>();
        foreach (var list in lists.Skip(FirstLists).Reverse())
            Take(list, drawn.Count + 1);
        Take(lists.Take(FirstLists).SelectMany(list => list), count);
        return drawn;

        void Take(IEnumerable<string> from, int until)
        {
            foreach (var word in from.OrderBy(_ => random.Next()))
                if (drawn.Count < until && !drawn.Exists(other => Holds(other, word) || Holds(word, other)))
                    drawn.Add(word);
        }
    }

    /// <summary>Forwards or backwards: the shorter word could then be swiped in the longer one.</summary>
    static bool Holds(string longer, string shorter) => longer.Contains(shorter) || longer.Contains(string.Concat(shorter.Reverse()));
}

/// <summary>What a level is about, and its words.</summary>
public sealed record CadrelleWordData(string category, List<string> requiredWords);
