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
        new("trees", "Zentivo", 8, ["set Golden 500"], ["tap Menu\nuntil Grow\nwait 1\ndismiss\ntap Grow", "tap Grow"]),
        new("the next forest", "Zentivo", 8, ["set Golden 500", "set ForestGrowth 9"], ["tap Menu\nuntil Grow\nwait 1\ndismiss\ntap Grow\nwait 5", "tap NextForest\nwait 4", "tap Buttons/Chest\nuntil Collect\ntap Collect"], Luck: "Zentivo.ChestWordsLeft"),
        new("acorns of a level", "Zentivo", 4, [], []),
        new("a chest of acorns", "Zentivo", 30, ["set ForestLevel 2"], ["set ChestsHold Acorn\nset ChestWordsLeft 1", "press GrantAWord"]),
        new("a chest of coins", "Zentivo", 30, ["set ForestLevel 2"], ["set ChestsHold Coin\nset ChestWordsLeft 1", "press GrantAWord"]),
        new("a shield in a chest", "Zentivo", 30, ["set ForestLevel 2", "set Shields 1"], ["set ChestsHold Shield\nset ChestWordsLeft 1", "press GrantAWord"]),
        new("a raid", "Zentivo", 30, [], ["press Raid\nuntil Dig1\nwait 3\nset Buried 5|5|0|20\ntap Dig1", "tap Dig4", "tap Dig2"]),
        new("an attack", "Zentivo", 30, ["set ForestLevel 2"], ["set ChestsHold Acorn\npress Attack\nuntil Tree\nwait 3\ntap Tree"]),
    ];
}
