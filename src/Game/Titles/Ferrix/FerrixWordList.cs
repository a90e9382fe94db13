using System.Collections;
using Game;

namespace Ferrix;

/// <summary>
/// The title's dictionary. Any word counts; proposed are common ones alone, the best known of the shortest first. It is read on another thread, once
/// the lobby is there.
/// </summary>
public sealed class FerrixWordList : Singleton<FerrixWordList>
{
    public const int ShortestWord = 3, LongestWord = 9;

    readonly Lazy<Task<WordList>> common = new(() => Read("CommonWords")), uncommon = new(() => Read("UncommonWords")), rare = new(() => Read("RareWords"));

    public void Load() => _ = (common.Value, uncommon.Value, rare.Value);

    /// <param name="word">In capitals.</param>
    public bool IsWord(string word)
    {
        if (word.Length is >= ShortestWord and <= LongestWord)
            return common.Value.Result.Contains(word) || uncommon.Value.Result.Contains(word) || rare.Value.Result.Contains(word);
        Log.Error($"Error: {word} word length not found in FRX Word List's text arrays");
        return false;
    }

    /// <summary>A word of these letters, or null.</summary>
    /// <param name="charCount">How often each letter is there.</param>
    /// <param name="requiredChar">What the word has to hold at least.</param>
    public string? TryFormWord(int[] charCount, int[]? requiredChar = null) =>
        FormedBy(charCount).FirstOrDefault(word => requiredChar == null || Holds(Letters.CountOf(word), requiredChar));

    /// <summary>The word that uses the most of what the player has chosen already, or any other; null when there is none.</summary>
    public string? TryWordHint(int[] charCountPlayerSelected, int[] charCountEntirePool)
    {
        var (best, most, chosen) = ((string?)null, 0, charCountPlayerSelected.Sum());
        foreach (var word in FormedBy(charCountEntirePool))
        {
            var letters = Letters.CountOf(word);
            var used = charCountPlayerSelected.Zip(letters, Math.Min).Sum();
            if (used == chosen)
                return word;
            if (used > most || used == most && word.Length < best?.Length)
                (best, most) = (word, used);
        }
        return best ?? TryFormWord(charCountEntirePool);
    }

    /// <summary>All common words of these letters, the shortest first.</summary>
    public IEnumerable<string> FormedBy(int[] charCount)
    {
        var letters = string.Concat(charCount.Select((count, letter) => new string((char)('A' + letter), count)));
        return Enumerable.Range(ShortestWord, LongestWord - ShortestWord + 1).SelectMany(length => common.Value.Result.SpelledBy(letters, length));
    }

    static bool Holds(int[] letters, int[] required) => !letters.Where((count, letter) => count < required[letter]).Any();

    static Task<WordList> Read(string folder) => Task.Run(() => new WordList(Enumerable.Range(ShortestWord, LongestWord - ShortestWord + 1)
        .SelectMany(length => Json.Read(Resources.Text($"game/{GameNames.Ferrix}/{folder}/{length}") ?? "") as IList is { } words ? words.Cast<string>() : [])));
}
