namespace Game;

/// <summary>What the reels bring, and how often.</summary>
public static class SlotMachineEconomy
{
    const int Hundreds = 9;

    static readonly double[] coinChance = [0.5, 1.25, 3.75, 6.25, 10.625, 12.5, 7.5, 5, 2.5, 0.05, 0.025, 0.0125, 0.0075, 0.007, 0.0065, 0.006, 0.0055, 0.005];
    static readonly double[] otherChance = [0.25, 0.5, 1.75, 3.75, 7.5, 8.5, 9.5, 8.5, 7.5, 0.45, 0.4, 0.35, 0.3, 0.25, 0.2, 0.15, 0.1, 0.05];

    /// <summary>Half of the prizes are coins. With pets, half of the others are potions.</summary>
    public static Prize Draw(bool hasPets, Random random)
    {
        var currency = random.NextDouble() < 0.5 ? Currency.Coins : hasPets && random.NextDouble() < 0.5 ? Currency.PetPotions : Currency.Golden;
        return new(currency, Amount(currency == Currency.Coins ? coinChance : otherChance, random));
    }

    /// <summary>From 10 to 99, or rarely a full hundred.</summary>
    static int Amount(double[] chances, Random random)
    {
        var drawn = random.NextDouble() * chances.Sum();
        var index = 0;
        while (index < chances.Length - 1 && drawn > chances[index])
            drawn -= chances[index++];
        return index < Hundreds ? (index + 1) * 10 + random.Next(10) : (index - Hundreds + 1) * 100;
    }
}
