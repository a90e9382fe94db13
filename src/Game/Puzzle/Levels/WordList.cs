namespace Game;

/// <summary>Playable words by their length, the best known first. The letters of each, as a set of bits, rule out most words without reading them.</summary>
public sealed class WordList
{
    readonly Dictionary<int, (string[] Words, uint[] Letters)> lists;

    public WordList(IEnumerable<string> words) =>
        lists = words.Distinct().GroupBy(word => word.Length).ToDictionary(list => list.Key, list => (list.ToArray(), list.Select(SetOf).ToArray()));

    public int Count => lists.Values.Sum(list => list.Words.Length);
    public IReadOnlyCollection<int> Lengths => lists.Keys;

    public IReadOnlyList<string> OfLength(int length) => lists.TryGetValue(length, out var list) ? list.Words : [];

    public bool Contains(string word) => lists.TryGetValue(word.Length, out var list) && list.Words.Contains(word);

    /// <summary>What the letters spell, shortest words first.</summary>
    public List<string> SpelledBy(string letters, int shortest, int longest)
    {
        var found = new List<string>();
        for (var length = Math.Max(shortest, 1); length <= longest; length++)
            found.AddRange(SpelledBy(letters, length));
        return found;
    }

    /// <summary>Looks no further than it is read.</summary>
    public IEnumerable<string> SpelledBy(string letters, int length)
    {
        if (!lists.TryGetValue(length, out var list))
            yield break;
        var unavailable = ~SetOf(letters);
        for (var i = 0; i < list.Letters.Length; i++)
            if ((list.Letters[i] & unavailable) == 0 && CanSpell(letters, list.Words[i]))
                yield return list.Words[i];
    }

    /// <summary>Whether the word can be laid with the letters, each used once.</summary>
    public static bool CanSpell(string letters, string word)
    {
        foreach (var letter in word)
            if (word.AsSpan().Count(letter) > letters.AsSpan().Count(letter))
                return false;
        return true;
    }

    static uint SetOf(string word)
    {
        var set = 0u;
        foreach (var letter in word)
            set |= 1u << (letter & 31);
        return set;
    }
}
