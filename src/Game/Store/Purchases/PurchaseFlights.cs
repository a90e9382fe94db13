namespace Game;

public static class PurchaseFlights
{
    /// <summary>Between the gains that set out one after the other.</summary>
    const float Step = 0.6f;

    /// <summary>What was bought flies into its counters, one currency after the other.</summary>
    /// <param name="screen">Ends with it.</param>
    /// <param name="then">When all have arrived; at once where there is nothing to see.</param>
    public static void Collect(this PurchaseModel bought, Component screen, SceneObject from, Action then)
    {
        var gains = Currency.All.Where(currency => bought.Reward(currency) > 0).ToList();
        for (var i = 0; i < gains.Count; i++)
        {
            var (currency, isLast) = (gains[i], i == gains.Count - 1);
            currency.HoldBack(bought.Reward(currency), until: screen);
            screen.After(i * Step, () => currency.Fly(from, bought.Reward(currency), isLast ? then : null));
        }
        if (gains.Count == 0)
            then();
    }
}
