using System.Globalization;

namespace Content.Words;

/// <summary>The words that players spell with collected letters, and how often each letter comes.</summary>
public sealed class CollectionMaker : Maker
{
    /// <param name="Frequencies">Each letter with its share of ordinary text in percent.</param>
    /// <param name="Collections">The words of each, in the order in which they are played.</param>
    public sealed record Language(string Frequencies, string[] Collections);

    /// <summary>On average; a longer collection never seems to end.</summary>
    const double MostLetters = 140;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var titles = TitleWords.Read(workspace).Titles.Keys;
        foreach (var (name, language) in JsonFile.Read<Dictionary<string, Language>>(workspace.Authored("words/collections.json")))
        {
            var frequencies = language.Frequencies.Split(' ').ToDictionary(entry => entry[0], entry => double.Parse(entry[1..], CultureInfo.InvariantCulture));
            var collections = language.Collections.Select(words => words.Split(' ')).ToArray();
            foreach (var words in collections)
                if (LettersNeeded(words, frequencies) is > MostLetters and var needed)
                    throw new ContentException($"{string.Join(' ', words)} takes {needed:0} letters: choose words of more common ones");
            var table = string.Join('\n', frequencies.Select(letter => $"{letter.Key}\t{letter.Value.ToString(CultureInfo.InvariantCulture)}"));
            foreach (var title in titles)
            {
                workspace.Write($"data/wordgame/{title}/alphabet_collection_{name}.json", JsonFile.Bytes(collections.Index().ToDictionary(entry => $"{entry.Index}", entry => entry.Item)));
                workspace.Write($"data/wordgame/{title}/alphabet_rarity_{name}.txt", table);
            }
        }
    }

    /// <summary>How many letters must be drawn, on average, until each place of each word has had its own.</summary>
    public static double LettersNeeded(IReadOnlyList<string> words, IReadOnlyDictionary<char, double> frequencies)
    {
        var all = words.SelectMany(word => word).Distinct().Sum(letter => frequencies[letter]);
        var chances = words.SelectMany(word => word.Select(letter => frequencies[letter] / all / words.Count(other => other.Contains(letter)) / word.Count(other => other == letter))).ToArray();
        double needed = 0, open = 1;
        for (var drawn = 0; open > 1e-4; drawn++)
            needed += open = 1 - chances.Aggregate(1.0, (filled, chance) => filled * (1 - Math.Exp(-chance * (drawn + 0.5))));
        return needed;
    }
}
