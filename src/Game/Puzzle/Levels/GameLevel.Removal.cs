namespace Game;

/// <summary>Answers of a new level become extra words, so that it stays small. The word that uses all letters is always asked for.</summary>
public partial class GameLevel
{
    const int Attempts = 100, PurgedLength = 3;

    /// <summary>Short answers are missed least; from eight letters on none goes.</summary>
    static readonly (int Length, int Weight)[] goers = [(2, 64), (3, 32), (4, 16), (5, 8), (6, 4), (7, 2)];

    /// <param name="rareWords">Taken out altogether.</param>
    public void WordRemoval(int maxCount, int removePercent, IReadOnlyCollection<string>? rareWords, Random? random = null) =>
        RemoveAnswers(maxCount, removePercent, rareWords ?? [], [], random ?? Random.Shared);

    /// <summary>First spares the uncommon answers, then holds the level to its size once more.</summary>
    public void WordRemovalWithUncommonWords(int maxCount, int removePercent, IReadOnlyCollection<string>? rareWords,
        IReadOnlyCollection<string> uncommonWords, Random? random = null)
    {
        RemoveAnswers(maxCount, removePercent, rareWords ?? [], uncommonWords, random ?? Random.Shared);
        WordRemoval(maxCount, removePercent, rareWords, random);
    }

    /// <summary>How many answers a level of this many loses.</summary>
    public static int Surplus(int count, int maxCount, int removePercent) => Math.Max(removePercent * count / 100, count - maxCount);

    void RemoveAnswers(int maxCount, int removePercent, IReadOnlyCollection<string> rareWords, IReadOnlyCollection<string> spared, Random random)
    {
        var (remaining, extra) = (WordsOf(answers), WordsOf(extraWords));
        var fullWord = word.Replace("|", "");
        var surplus = Surplus(remaining.Count, maxCount, removePercent);

        var purged = remaining.FindAll(answer => answer.Length == PurgedLength);
        var isPurged = purged.Count < surplus;
        if (isPurged)
            purged.ForEach(Remove);

        var lengths = new RandomSet(replacement: true, random);
        foreach (var (length, weight) in goers)
            if (CountOf(length) > 0 && !(isPurged && length == PurgedLength))
                lengths.add(length, weight);
        for (var attempt = 0; attempt < Attempts && surplus > 0 && remaining.Count > 0; attempt++)
        {
            var length = lengths.roll();
            for (var again = 0; again < Attempts && CountOf(length) == 1; again++)
                length = lengths.roll();
            var candidates = remaining.FindAll(answer => answer.Length == length);
            Remove(candidates.Count > 0 ? candidates[random.Next(candidates.Count)] : remaining[0]);
        }
        answers = string.Join('|', remaining.Where(answer => !rareWords.Contains(answer)));
        extraWords = string.Join('|', extra);

        int CountOf(int length) => remaining.Count(answer => answer.Length == length);

        void Remove(string answer)
        {
            if (answer == fullWord || spared.Contains(answer))
                return;
            remaining.Remove(answer);
            extra.Add(answer);
            surplus--;
        }
    }

    /// <summary>The entries of a list of words.</summary>
    public static List<string> WordsOf(string list) => [.. list.Split('|', StringSplitOptions.RemoveEmptyEntries)];
}
