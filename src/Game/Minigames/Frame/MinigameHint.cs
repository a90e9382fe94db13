using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>The button that sells a hint, the same in each game that has hints.</summary>
public static class MinigameHint
{
    const float Width = 540, Coin = 74, PriceSize = 66;

    /// <param name="outOfCoins">Where the player comes to the store from.</param>
    /// <param name="use">Gives the hint; false when there is nothing to show, and then it costs nothing.</param>
    public static SceneObject View(TrackerPurchasePoints outOfCoins, Func<bool> use) => Skin.Wear(MinigameSkin.Instance, () =>
    {
        var push = Push("Hint", Localization.Localize("hint_upper", "HINT"), Tone.Quiet, () => Sell(outOfCoins, use), Width, 144, "bulb").Object;
        var price = Heading(LocalNumbers.Show(Price), PriceSize, Tone.Quiet.Text, "price");
        (price.Size, price.Wraps) = (PriceSize, false);
        push.Find("content")!.Add(InRow(8, Icon(Currency.Coins.Icon, Coin).Object, price.Object));
        return push;
    });

    public static decimal Price => MinigameManager.Instance?.GetCurrentHintCost ?? 0;

    static void Sell(TrackerPurchasePoints outOfCoins, Func<bool> use)
    {
        if (Currency.Coins.Balance < Price)
        {
            PurchaseProxy.CurrentPurchasePoint = outOfCoins;
            Features.Any(feature => feature.OfferCoins(outOfCoins));
            return;
        }
        if (!use())
            return;
        App.Player.Properties.MGHintsCount++;
        App.Player.Properties.Save(writePrefs: false);
        Currency.Coins.TryCharge(Price, $"MG {MinigameManager.CurrentMinigameName} HINT");
    }
}
