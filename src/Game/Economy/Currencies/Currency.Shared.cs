/*
 * Declares three currencies as public static fields, which Currency.All finds by reflection, so
 * Balances loads and saves them without further registration. The start amounts are lambdas, so
 * App is asked only when a balance needs them and not when the fields are made.
 */
namespace Game;

public partial class Currency
{
    /// <summary>
    /// A new player begins with PlayerInitialCoins, but a record without saved coins counts as 0.
    /// </summary>
    public static readonly Currency Coins = new("credits")
    {
        Icon = "coin", Shelf = StoreCategory.Coins, Saved = "player_credits", Sent = "credits", HasFractions = true, Notification = "CoinsStatViewUpdate",
        AtStart = () => App.Meta.PlayerInitialCoins, AtFirstUpdate = () => 0, Track = change => App.Player.TrackCoins(change),
    };

    /// <summary>Golden apples, acorns or stars: each title has its own.</summary>
    public static readonly Currency Golden = new("golden_currency")
    {
        Icon = "golden-apple", IconInTitle = () => GoldenCurrencyName.Icon, Saved = "player_stars", Sent = "stars", KeepsLarger = true,
        Notification = "OnStarsUpdated", Tapped = () => Popups.Open(new GoldenApplesInfoPopup()),
    };

    /// <summary>
    /// Without HasFractions the balance is cut to whole gems and saved as an int.
    /// </summary>
    public static readonly Currency Gems = new("gems")
    {
        Icon = "gem", Shelf = StoreCategory.Gems, Saved = "player_gems", Sent = "gems", Notification = "GemStatViewUpdate", IsKnown = () => App.Meta.GemsUnlocked(),
        AtStart = () => App.Meta.PlayerInitialGems, AtFirstUpdate = () => App.getGameEcon.InitialPlayerGems, Track = change => App.Player.TrackGems(change),
    };
}
