namespace Content.Words;

/// <summary>Letters without their order. Each letter stands for a prime and a set for their product, so that division compares sets.</summary>
public readonly record struct LetterSet(ulong Product)
{
    const string Alphabet = "EAIORNSTLUDCMPHGBYFVKWZXQJÑ";

    static readonly ulong[] Primes =
        [2, 3, 5, 7, 11, 13, 17, 19, 23, 29, 31, 37, 41, 43, 47, 53, 59, 61, 67, 71, 73, 79, 83, 89, 97, 101, 103];

    public static LetterSet None { get; } = new(1);

    public static LetterSet Of(string text) => text.Aggregate(None, (letters, letter) => letters.With(letter));

    public LetterSet With(char letter) => new(checked(Product * Primes[Alphabet.IndexOf(letter)]));

    /// <summary>Whether a player can form the word with these letters, each used once.</summary>
    public bool CanSpell(LetterSet word) => Product % word.Product == 0;

    /// <summary>Every set that some of the letters make.</summary>
    public static IEnumerable<LetterSet> Parts(string text)
    {
        var parts = new HashSet<LetterSet> { None };
        foreach (var letter in text)
            parts.UnionWith(parts.Select(part => part.With(letter)).ToList());
        return parts;
    }
}
