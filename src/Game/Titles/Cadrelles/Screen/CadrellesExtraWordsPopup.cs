/*
 * Supplies the target, the text and the payout for the shared popup of extra words.
 */
using Game;

namespace Cadrelles;

/// <summary>What the jar holds, and the coins for a full one.</summary>
public sealed class CadrellesExtraWordsPopup : ExtraWordsPopup
{
    static CadrellesGameEcon Econ => CadrellesGameEcon.Instance;

    protected override int Target => Econ.InitialExtraWordsReq;

    protected override string Explanation => string.Format(
        Localization.Localize("cdr_extra_words", "Extra words are real words that aren't part of the solution. Each {0} you find earns you {1} coins!"), Target, Econ.ExtraWordsReward);

    protected override bool TryCollect()
    {
        // Short of the target nothing changes, and false tells the caller so.
        if (Prefs.extraProgress < Target)
            return false;
        // Emptied before the coins are paid; the single save at the end follows all three changes.
        Prefs.extraProgress = 0;
        App.Player.Properties.GoalExtraWords++;
        Currency.Coins.Pay(Econ.ExtraWordsReward, "Extra Words");
        App.Player.SaveState();
        return true;
    }
}
