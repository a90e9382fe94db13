namespace Game;

/// <summary>What a bonus game can bring.</summary>
public readonly record struct Prize(Currency Currency, int Amount)
{
    /// <param name="source">The feature that gave the game.</param>
    /// <param name="game">The game itself.</param>
    public void Pay(string source, string game)
    {
        if (Currency == Currency.Golden)
            GoldenApplesManager.AwardApple(Amount, source, game, isBoosted: false);
        else
            Currency.Pay(Amount, source, game);
    }
}
