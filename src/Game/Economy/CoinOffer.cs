namespace Game;

/// <summary>The way on for a player who lacks the coins for something.</summary>
public static class CoinOffer
{
    /// <param name="point">Where the player is.</param>
    public static void Make(TrackerPurchasePoints point)
    {
        if (!Features.Any(feature => feature.OfferCoins(point)))
            Popups.Open(new Message
            {
                Title = Localization.Localize("not_enough_coins_upper", "NOT ENOUGH COINS"),
                Text = Localization.Localize("not_enough_coins_explanation", "Finish the chapter to earn more!"),
            });
    }
}
