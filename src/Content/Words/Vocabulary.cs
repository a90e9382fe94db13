namespace Content.Words;

/// <summary>The words that a title's boards accept, shortest first and then the best known first.</summary>
public sealed class Vocabulary
{
    readonly ILookup<LetterSet, PlayWord> byLetters;

    public Vocabulary(IEnumerable<PlayWord> words)
    {
        Words = [.. words.OrderBy(word => word.Text.Length).ThenByDescending(word => word.Use).ThenBy(word => word.Text, StringComparer.Ordinal)];
        byLetters = Words.ToLookup(word => word.Letters);
    }

    public IReadOnlyList<PlayWord> Words { get; }

    /// <summary>The words that some of the letters spell, in the vocabulary's order.</summary>
    public IEnumerable<PlayWord> SpelledBy(string letters) =>
        LetterSet.Parts(letters).SelectMany(part => byLetters[part])
            .OrderBy(word => word.Text.Length).ThenByDescending(word => word.Use).ThenBy(word => word.Text, StringComparer.Ordinal);
}
