/*
 * Turns letters into indexes from 0 to 25 and counts them by these.
 */
namespace Ferrix;

/// <summary>Letters counted from a to z, in either case.</summary>
static class Letters
{
    public const int Count = 26;
    public const string Vowels = "aeiou";

    /// <summary>
    /// Setting bit 0x20 makes capitals small, so E and e both give 4. Other characters can fall
    /// outside 0 to 25, so CountOf sorts them out first.
    /// </summary>
    public static int IndexOf(char letter) => (letter | 0x20) - 'a';

    public static bool IsLetter(char letter) => char.IsAsciiLetter(letter);

    public static int[] CountOf(IEnumerable<char> letters)
    {
        var counts = new int[Count];
        foreach (var letter in letters)
            if (IsLetter(letter))
                counts[IndexOf(letter)]++;
        return counts;
    }
}
