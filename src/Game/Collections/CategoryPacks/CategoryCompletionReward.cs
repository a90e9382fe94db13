namespace Game;

/// <summary>What completed packs earn. A prize of another game is played for when the reward is collected.</summary>
public sealed record CategoryCompletionReward(string BundleId, int Coins = 0, int Golden = 0, BonusGame BonusGame = BonusGame.None)
{
    public static readonly IReadOnlyList<CategoryCompletionReward> All =
    [
        new("Bundle1", Coins: 250),
        new("Bundle2", Golden: 75),
        new("Bundle3", Coins: 150, Golden: 50),
        new("Bundle4", BonusGame: BonusGame.Wheel),
        new("Bundle5", BonusGame: BonusGame.Slots),
    ];
}
