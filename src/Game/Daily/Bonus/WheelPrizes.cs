/*
 * Builds the eight prizes from the economy's amounts, with pet prizes only when a feature has
 * pets.
 */
namespace Game;

/// <summary>Fills the wheel's wedges: each kind of prize in turn, its amounts in random order.</summary>
public static class WheelPrizes
{
    public const int Wedges = 8;

    const int Least = 25;

    public static List<Prize> Draw(Random random)
    {
        var econ = App.getGameEcon;
        var hasPets = Features.Any(feature => feature.HasPets);
        (Currency Currency, int[] Amounts)[] kinds = hasPets
            ? [(Currency.Coins, econ.bonusGameWheelAwardCoins), (Currency.Golden, econ.bonusGameWheelAwardGoldenCurrency), (Currency.PetPotions, econ.bonusGameWheelAwardPetPotions), (Currency.PetFood, econ.bonusGameWheelAwardPetFood)]
            : [(Currency.Coins, econ.bonusGameWheelAwardCoins_NoPets), (Currency.Golden, econ.bonusGameWheelAwardGoldenCurrency_NoPets)];
        // Without this fallback the loop below would never end, as no kind could add a prize.
        if (kinds.All(kind => kind.Amounts.Length == 0))
            kinds = [(Currency.Coins, [Least])];
        // Shuffles copies, so the economy's own arrays keep their order.
        for (var i = 0; i < kinds.Length; i++)
            random.Shuffle(kinds[i].Amounts = [.. kinds[i].Amounts]);
        // A kind that runs out waits until the longest is through: 5 coin amounts and 1 golden
        // give 6 prizes in rounds 0 to 4, then round 5 adds one of each.
        var prizes = new List<Prize>();
        // Amounts come again where there are fewer than wedges.
        for (var round = 0; prizes.Count < Wedges; round++)
            foreach (var (currency, amounts) in kinds)
                if (prizes.Count < Wedges && amounts.Length > 0 && (round < amounts.Length || round >= kinds.Max(kind => kind.Amounts.Length)))
                    prizes.Add(new(currency, amounts[round % amounts.Length]));
        return prizes;
    }
}
