namespace Game;

/// <summary>What a won event brings: coins, golden currency, or a bonus game.</summary>
public sealed record EventReward(int Coins = 0, int Golden = 0, BonusGame Game = BonusGame.None)
{
    /// <summary>The first kind that the server names.</summary>
    public static EventReward Read(JsonDictionary? reward, int usualCoins) =>
        reward?.getInt("coins", 0) is > 0 and var coins ? new(Coins: coins)
        : reward?.getInt("bonus_spin", 0) > 0 ? new(Game: BonusGame.Slots)
        : reward?.getInt("bonus_wheel", 0) > 0 ? new(Game: BonusGame.Wheel)
        : new(Coins: usualCoins);

    public void Pay(string source)
    {
        if (Coins > 0)
            Currency.Coins.Pay(Coins, source);
        if (Golden > 0)
            GoldenApplesManager.AwardApple(Golden, source, source, isBoosted: false);
    }
}
