using static Game.Alphabet2Manager;

namespace Game;

/// <summary>The collections of a language, and how often each letter is drawn.</summary>
/// <param name="weights">Of the letters, in the order in which they are drawn.</param>
public sealed class AlphabetData(string language, Dictionary<int, List<string>> collections, OrderedDictionary<string, float> weights)
{
    const float Uncommon = 6, Rare = 2.2f, Super = 0.5f;

    public string Language => language;
    public int Count => collections.Count;
    public bool HasLoaded => Count > 0 && weights.Count > 0;

    public static AlphabetData Read(string language)
    {
        var path = $"data/wordgame/{WordApp.GamePathName}/alphabet";
        var weights = new OrderedDictionary<string, float>();
        foreach (var line in (Resources.Text($"{path}_rarity_{language}") ?? "").Split('\n'))
            if (line.Split('\t') is [var letter, var weight] && LooseValue.TryRead<float>(weight, out var number))
                weights[letter.ToUpperInvariant()] = number;
        return new(language, BuiltInData.Read<Dictionary<int, List<string>>>($"{path}_collection_{language}") ?? [], weights);
    }

    /// <summary>After the last collection the first comes again.</summary>
    public IReadOnlyList<string> WordsOf(int index) => Count == 0 ? [] : collections.GetValueOrDefault(index % Count) ?? [];

    public static Rarity RarityOf(float weight) => weight > Uncommon ? Rarity.COMMON : weight > Rare ? Rarity.UNCOMMON : weight > Super ? Rarity.RARE : Rarity.SUPER;
    public Rarity RarityOf(string letter) => RarityOf(weights.GetValueOrDefault(letter));

    /// <summary>The more usual a letter is, the more often; only those that the words can use. Empty when there is none.</summary>
    public string Draw(IReadOnlyList<string> words)
    {
        var drawing = new RandomSet();
        for (var i = 0; i < weights.Count; i++)
            if (words.Any(word => word.Contains(weights.GetAt(i).Key)))
                drawing.add(i, (int)MathF.Round(weights.GetAt(i).Value * 100));
        return drawing.count() == 0 ? "" : weights.GetAt(drawing.roll()).Key;
    }

    /// <summary>Of this rarity or, where the words have none of it, of the nearest that they have.</summary>
    public List<string> Draw(IReadOnlyList<string> words, Rarity rarity, int count)
    {
        var pool = weights.Where(letter => words.Any(word => word.Contains(letter.Key))).ToLookup(letter => RarityOf(letter.Value), letter => letter.Key);
        if (pool.MinBy(letters => Math.Abs(letters.Key - rarity)) is not { } nearest)
            return [];
        var letters = nearest.ToArray();
        return [.. Enumerable.Range(0, count).Select(_ => letters[Random.Shared.Next(letters.Length)])];
    }
}
