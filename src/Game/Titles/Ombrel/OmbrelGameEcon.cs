/*
 * Sets the chapter length and how many hidden letters a found word pays for.
 */
using Game;

namespace Ombrel;

public sealed class OmbrelGameEcon : GameEcon
{
    public const int LevelsPerChapter = 10;

    /// <summary>Letters of other words that a found one reveals.</summary>
    const int ShortestPaid = 3, LongWord = 6;

    public OmbrelGameEcon() => starterPackEnabled = false;

    public static OmbrelGameEcon Instance => (OmbrelGameEcon)App.getGameEcon;

    /// <summary>
    /// A word of 2 letters pays 0, one of 3 to 5 pays 1, and from 6 on it is 2.
    /// </summary>
    public static int GetRewardByWordLength(int length) => length switch
    {
        < ShortestPaid => 0,
        < LongWord => 1,
        _ => 2,
    };
}
