namespace Game;

/// <summary>What a won event brings: coins, golden currency, gems, or a bonus game.</summary>
public sealed record EventReward(int Coins = 0, int Golden = 0, BonusGame Game = BonusGame.None, int Gems = 0)
{
    /// <summary>The first kind that the server names.</summary>
    public static EventReward Read(JsonDictionary? reward, int usualCoins) =>
        reward?.getInt("coins", 0) is > 0 and var coins ? new(Coins: coins)
        : reward?.getInt("bonus_spin", 0) > 0 ? new(Game: BonusGame.Slots)
        : reward?.getInt("bonus_wheel", 0) > 0 ? new(Game: BonusGame.Wheel)
        : new(Coins: usualCoins);

    /// <summary>The text for its kind. Behind the details each can name what it brings: the coins, or the most coins and golden currency of a wheel.</summary>
    public string Describe(string coins, string slots, string wheel, params object[] details) => Game switch
    {
        BonusGame.Slots => string.Format(slots, details),
        BonusGame.Wheel => string.Format(wheel, [.. details, App.getGameEcon.maxBonusGameWheelAwardCoins, App.getGameEcon.maxBonusGameWheelAwardGoldenCurrency]),
        _ => string.Format(coins, [.. details, Coins]),
    };

    public void Pay(string source)
    {
        if (Coins > 0)
            Currency.Coins.Pay(Coins, source);
        if (Gems > 0)
            Currency.Gems.Pay(Gems, source);
        if (Golden > 0)
            GoldenApplesManager.AwardApple(Golden, source, source, isBoosted: false);
    }
}
