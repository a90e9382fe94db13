namespace Game;

/// <summary>A payment, or a charge with an amount below 0.</summary>
/// <param name="Before">The balance before it.</param>
/// <param name="Details">Further values for analytics.</param>
public sealed record CurrencyChange(Currency Currency, decimal Amount, decimal Before, string Source, string SubSource, Dictionary<string, object>? Details)
{
    /// <summary>Reports a gain with a source as an award of this type, unless it was bought.</summary>
    public void TrackAward(string type, Dictionary<string, object>? details = null)
    {
        if (Amount > 0 && Source.Length > 0 && !Player.NotFreeCoinSources.Contains(Source))
            App.Player.TrackNonCoinReward(Source, SubSource, type, Amount.ToString(), details ?? Details);
    }
}
