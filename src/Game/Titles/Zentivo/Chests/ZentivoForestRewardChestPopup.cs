/*
 * Shows the coins and acorns of the current forest chest, and has the forest manager pay them out
 * once, by the button or the back key. If the manager refuses, the popup just closes; otherwise
 * both icons start their flights, and Close is handed to the acorn flight.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>What waits at the start of a forest for whoever has finished the one before.</summary>
public sealed class ZentivoForestRewardChestPopup : Popup
{
    const float IconSize = 120;

    readonly ZentivoForestChestData chest = ZentivoForestManager.Instance!.GetCurrentChestData();
    SceneObject coins = null!, acorns = null!;
    PushButton collect = null!;

    protected override SceneObject View()
    {
        (coins, acorns) = (Icon("coin", IconSize).Object, Icon("acorn", IconSize).Object);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, OnCollectClicked);
        return Card(820, Shining("chest-gold-open", 300), Heading(Localization.Localize("znv_forest_chest_upper", "FOREST CHEST"), 74),
            InRow(70, InRow(14, coins, Heading("+" + LocalNumbers.Show(chest.coins), 72)), InRow(14, acorns, Heading("+" + LocalNumbers.Show(chest.acorns), 72))), collect);
    }

    /// <summary>The chest is the player's, whichever way they go on.</summary>
    protected internal override void OnBackKey() => OnCollectClicked();

    void OnCollectClicked()
    {
        // The back key comes here without the button, so its Interactable flag also keeps a second
        // call from collecting again.
        if (!collect.Interactable)
            return;
        collect.Interactable = false;
        // Has to be read before collecting, as the acorns flown are the growth of the balance:
        // from 40 to 60 makes 20.
        var before = Currency.Golden.Balance;
        if (!ZentivoForestManager.Instance!.CollectForestChest())
        {
            Close();
            return;
        }
        Currency.Coins.Fly(coins, chest.coins);
        Currency.Golden.Fly(acorns, Currency.Golden.Balance - before, Close);
    }
}
