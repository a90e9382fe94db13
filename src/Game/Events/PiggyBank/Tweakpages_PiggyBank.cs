/*
 * Lets a tester give, fill, expire and repeat piggy banks by calling the handler's own steps,
 * without waiting for its conditions.
 */
namespace Game;

public sealed class Tweakpages_PiggyBank : FeaturePage<Tweakpages_PiggyBank, PiggyBankHandler>
{
    [Option(Group = "Piggy bank")] public string NextAvailable => $"{Feature.NextReceiveTime}";
    public bool IgnoresLastPurchase { get => PiggyBankHandler.ignoresLastPurchase; set => PiggyBankHandler.ignoresLastPurchase = value; }

    public void GivePiggyBank() => Feature.Begin(PiggyBankOffer.For(App.Player, new()));

    /// <summary>The next golden currency fills it.</summary>
    public void PiggyBankAlmostFull()
    {
        // Stops one short of the goal: with 50 of 230 it adds 179, which makes 229.
        Feature.OnGoldenEarned(Feature.Goal - Feature.Done - 1);
        Feature.AddGoldGained();
    }

    public void PiggyBankSaleEndsInAMinute() => Feature.PutOnSale(TimeSpan.FromMinutes(1));

    public void PiggyBankAgain()
    {
        Feature.NextReceiveTime = DateTime.MinValue;
        Feature.Save();
    }
}
