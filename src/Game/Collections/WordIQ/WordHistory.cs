/*
 * Keeps the entered words in lists by length, so that a lookup searches only words as long as the
 * one asked for. Load reads the stored JSON, Add takes in new words, and nothing is kept until
 * Save is called.
 */
using System.Collections;

namespace Game;

/// <summary>Every word that the player has entered in a finished level, by its length, in the order in which they were found.</summary>
public sealed class WordHistory
{
    const string Stored = "wiq_hist";

    readonly SortedDictionary<int, List<string>> words = [];

    public bool IsEmpty => words.Count == 0;
    public int Count => words.Values.Sum(known => known.Count);

    public static WordHistory Load()
    {
        var history = new WordHistory();
        // The stored keys are ignored: Add files each word by its own length and drops repeats.
        if (Json.Read(Preferences.GetText(Stored)) is IDictionary stored)
            foreach (var list in stored.Values.OfType<IList>())
                history.Add(list.OfType<string>());
        return history;
    }

    public bool Has(string word) => words.TryGetValue(word.Length, out var known) && known.Contains(word);

    public IReadOnlyList<string> OfLength(int letters) => words.GetValueOrDefault(letters) ?? [];

    public void Add(IEnumerable<string> entered)
    {
        // The filter runs lazily, just before each word is added, so a word that comes twice in
        // the same call is also kept once.
        foreach (var word in entered.Where(word => word.Length > 0 && !Has(word)))
        {
            if (!words.TryGetValue(word.Length, out var known))
                words[word.Length] = known = [];
            known.Add(word);
        }
    }

    public void Save() => Preferences.SetText(Stored, ToString());

    public override string ToString() => Json.Write(words.ToDictionary(known => $"{known.Key}", known => (object)known.Value));
}
