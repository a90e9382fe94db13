/*
 * Hands out single letters by weighted chance. Draw chooses between vowel and consonant, from two
 * counters that normal and easy draws share, and then calls a getter. The getters end in DrawFrom,
 * which picks from a table of running sums and has the tables built on first use.
 */
namespace Ferrix;

/// <summary>Draws letters about as often as English has them, with enough vowels among them.</summary>
public static class LetterGetter
{
    const float FewestVowels = 0.25f;
    const int VowelPercent = 38;

    static Letter[] vowels = [], easyVowels = [], consonant = [], easyConsonants = [];
    static int lettersGeneratedSoFar, vowelsGeneratedRandomly;

    /// <summary>What all chance of the title comes from. Tests put in one that repeats itself.</summary>
    internal static Random Dice { get; set; } = Random.Shared;

    /// <param name="letterOccurrenceCounter">The letters that are there already.</param>
    public static char getRandomLetter(int[] letterOccurrenceCounter) => Draw(letterOccurrenceCounter, getVowel, getConsonant);

    /// <summary>Without the letters that new players find hard.</summary>
    public static char getRandomEasyLetter(int[] letterOccurrenceCounter) => Draw(letterOccurrenceCounter, getEasyVowel, getEasyConsonant);

    public static char getVowel() => DrawFrom(ref vowels);
    public static char getConsonant() => DrawFrom(ref consonant);
    public static char getEasyVowel() => DrawFrom(ref easyVowels);
    public static char getEasyConsonant() => DrawFrom(ref easyConsonants);

    public static void Init()
    {
        if (vowels.Length > 0)
            return;
        vowels = Table("e3333 a2143 o1970 i1828 u723");
        easyVowels = Table("e3333 a2143 o1970 i1828");
        consonant = Table("t1463 n1090 s1022 h984 r967 d687 l650 c449 m388 w381 f359 g325 y318 p311 b241 v157 k124 j25 x24 q15 z11");
        easyConsonants = Table("t1463 n1090 s1022 h984 r967 d687 l650 c449 m388 w381 f359 g325 p311 b241");
    }

    internal static void Forget() => (lettersGeneratedSoFar, vowelsGeneratedRandomly, Dice) = (0, 0, Random.Shared);

    static char Draw(int[] there, Func<char> vowel, Func<char> consonant)
    {
        // Counting first keeps the division from zero and makes the first letter a vowel, as 0 / 1
        // is below 0.25. With one vowel so far, the fourth letter is left to chance (1 / 4 isn't
        // below it) and the fifth is forced. The dice alone give a vowel for 0 to 38, 39 times in
        // 100.
        lettersGeneratedSoFar++;
        if ((float)vowelsGeneratedRandomly / lettersGeneratedSoFar < FewestVowels || Dice.Next(100) <= VowelPercent)
        {
            vowelsGeneratedRandomly++;
            return vowel();
        }
        var drawn = consonant();
        // A q passes only while there are more u than q; with one of each, another consonant is
        // drawn.
        if (drawn != 'q' || there[Letters.IndexOf('u')] > there[Letters.IndexOf('q')])
            return drawn;
        while (drawn == 'q')
            drawn = consonant();
        return drawn;
    }

    static char DrawFrom(ref Letter[] table)
    {
        // Init replaces the arrays, hence the ref: a table passed by value would still be the
        // empty one.
        Init();
        var number = Dice.Next(table[^1].numToBeat);
        foreach (var entry in table)
            if (number < entry.numToBeat)
                return entry.letter;
        return table[^1].letter;
    }

    /// <param name="weights">Each letter with its weight.</param>
    static Letter[] Table(string weights)
    {
        // Running sum for numToBeat: e gets 3333 and a 5476, so a draw of 3333 gives a.
        var sum = 0;
        return [.. weights.Split(' ').Select(entry => (Letter: entry[0], Weight: int.Parse(entry.AsSpan(1)))).Select(entry => new Letter(entry.Letter, entry.Weight, sum += entry.Weight))];
    }
}
