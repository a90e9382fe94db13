/*
 * Answers which words are still open and where a word's letters lie on the wheel. PathOf turns a
 * word into screen points by way of PlacesOf, and gives null while the wheel takes no touches, is
 * being mixed or is frozen.
 */
namespace Game;

public sealed partial class LetterWheel : ISwipeTarget
{
    public IEnumerable<string> OpenWords => AnswerBoard.instance?.getLines.Where(line => !line.isShown).Select(line => line.answer) ?? [];

    public IReadOnlyList<Vector2>? PathOf(string letters)
    {
        if (!canvasGroup.BlocksTouches || isShuffling || WheelSwipe.instance is not { IsFrozen: false } drawer)
            return null;
        var places = PlacesOf(letters, drawer.NearestEnabled);
        // A missing or unusable letter makes the list shorter than the word, so there is no
        // partial path.
        return places.Count == letters.Length ? [.. places.Select(p => drawer.letterPositions[p])] : null;
    }

    /// <summary>Where the word's letters stand on the wheel, in its order; those that it lacks are left out.</summary>
    public List<int> PlacesOf(string word, Func<int, bool>? isUsable = null)
    {
        var places = new List<int>();
        // Places already taken are left out, so a word with two Os needs two O tiles. Without
        // isUsable every place counts.
        foreach (var letter in word.ToUpperInvariant())
            if (Enumerable.Range(0, letterTexts.Count).Except(places).FirstOrDefault(p => TileAt(p).letter == letter.ToString() && isUsable?.Invoke(p) != false, -1) is var place and >= 0)
                places.Add(place);
        return places;
    }
}
