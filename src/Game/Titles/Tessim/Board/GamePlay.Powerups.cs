/*
 * Answers whether a powerup can be used and books its use. CanUsePowerup only asks, and may lead
 * to an offer of coins; UsePowerup counts the use, charges coins if nothing makes it free, and
 * raises OnPowerupUsed last. UsePowerup doesn't ask CanUsePowerup itself, so a caller has to do
 * that first.
 */
using Game;

namespace Tessim;

public sealed partial class GamePlay
{
    /// <summary>
    /// The name under which a charge is booked. A paid use of a type without an entry throws, so a
    /// new powerup needs one here.
    /// </summary>
    static readonly Dictionary<PowerUpType, string> sources = new() { [PowerUpType.Trash] = "Trash Powerup", [PowerUpType.Bomb] = "Bomb Powerup", [PowerUpType.Fill] = "Rainbow Powerup" };

    public static bool IsFree(PowerUpType type) => MorvanePlayer.Instance.IsFreePowerupAvailable(type) || TutorialSteps.IsFree(type);

    /// <summary>The player can pay for it, or needn't.</summary>
    /// <param name="showStoreIfOOC">Else leads to the store.</param>
    public bool CanUsePowerup(PowerUpType type, bool showStoreIfOOC, float oocDelay = 0)
    {
        if (IsFree(type) || Currency.Coins.Balance >= MorvaneGameEcon.Instance.GetPowerupCost(type))
            return true;
        // Any stops at the first feature that takes up the offer. The answer is false either way.
        if (showStoreIfOOC)
            After(oocDelay, static () => Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_Hint_OOC)), realTime: true);
        return false;
    }

    /// <param name="freeUsage">It was dealt among the pieces.</param>
    public void UsePowerup(PowerUpType type, bool freeUsage)
    {
        var player = MorvanePlayer.Instance;
        var isLesson = TutorialSteps.IsFree(type);
        var isFree = freeUsage || isLesson || player.IsFreePowerupAvailable(type);
        // A use in a lesson leaves this level's count alone, but still enters the lifetime,
        // chapter and free totals.
        if (!isLesson)
            player.levelPowerupUsed[type] = player.GetPowerupAmountUsedThisLevel(type) + 1;
        player.lifetimePowerupUsed++;
        player.chapterPowerupUsed++;
        if (isFree)
            player.levelPowerupFreeUsed++;
        else
        {
            Currency.Coins.TryCharge(MorvaneGameEcon.Instance.GetPowerupCost(type), sources[type]);
            NotificationCenter.DefaultCenter.PostNotification(this, "OnHintUsed");
        }
        OnPowerupUsed?.Invoke(type);
    }
}
