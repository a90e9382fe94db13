namespace Game;

/// <summary>The one way in which golden currency is earned, whatever the title calls it.</summary>
public static class GoldenApplesManager
{
    /// <param name="source">For analytics; without one the award isn't tracked.</param>
    /// <param name="isBoosted">The amount doesn't include what a ticket adds.</param>
    /// <param name="isTracked">Off where the awards are reported together later.</param>
    public static void AwardApple(int amount, string source = "", string subSource = "", bool isBoosted = true, bool isTracked = true, Dictionary<string, object>? details = null)
    {
        if (isBoosted && !GoldenBoost.WaitsForLevelEnd)
            amount += GoldenBoost.On(amount);
        Currency.Golden.Pay(amount, source, subSource);
        if (isTracked && source.Length > 0)
            App.Player.TrackNonCoinReward(source, subSource, "Golden Currency", amount.ToString(), details);
        Features.Tell(feature => feature.OnGoldenEarned(amount));
    }
}
