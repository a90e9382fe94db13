using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>The button that sells a hint, the same in each game that has hints.</summary>
public static class MinigameHint
{
    const float Width = 480;

    /// <param name="outOfCoins">Where the player comes to the store from.</param>
    /// <param name="use">Gives the hint; false when there is nothing to show, and then it costs nothing.</param>
    public static SceneObject View(TrackerPurchasePoints outOfCoins, Func<bool> use) => Skin.Wear(MinigameSkin.Instance, () =>
    {
        var price = Price;
        var push = Push("Hint", $"{Localization.Localize("hint_upper", "HINT")}  {LocalNumbers.Show(price)}", Tone.Quiet, () => Sell(outOfCoins, use), Width, 144, "bulb");
        return push.Object;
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
        if (use())
            Currency.Coins.TryCharge(Price, $"MG {MinigameManager.CurrentMinigameName} HINT");
    }
}
