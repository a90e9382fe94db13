namespace Trials;

/// <summary>Something that costs or earns, as steps that each happen wholly or not at all.</summary>
/// <param name="Level">Where it is done.</param>
/// <param name="Before">What makes it possible.</param>
/// <param name="Steps">None: the level is played to its end, a word at a time.</param>
/// <param name="Luck">What differs from time to time, and isn't compared.</param>
public sealed record Deed(string Name, string Title, int Level, string[] Before, string[] Steps, string? Luck = null)
{
    public static readonly Deed[] All =
    [
        new("a hint", "Tandrel", 30, ["set Coins 150"], ["tap Hint"]),
        new("hints, the last a super hint", "Tandrel", 30, ["set Coins 450", "set HintMeter 2"], ["tap Hint", "wait 0.6\ntap Hint"], Luck: "Player.Golden"),
        new("a chosen letter", "Tandrel", 30, ["set Coins 450"], ["tap PickHint\ntap Cell\ntap ConfirmPick"]),
        new("words in a row", "Tandrel", 4, [], []),
        new("a chapter", "Tandrel", 5, [], []),
        new("a full jar", "Tandrel", 30, ["set WordsInJar 12"], ["popup ExtraWordsPopup\ntap Collect"]),
        new("a golden multiplier", "Ravelle", 30, ["set Golden 250"], ["tap GoldenMultiplier\ntap AddMultiplier", "tap AddMultiplier"]),
        new("words for the multiplier", "Ravelle", 4, [], []),
    ];
}
