/*
 * Debug options that change the daily bonus time and open the bonus games directly, without going
 * through BonusGames.Play.
 */
namespace Game;

public sealed class Tweakpages_DailyBonus : FeaturePage<Tweakpages_DailyBonus, DailyBonusManager>
{
    [Option(Group = "Daily bonus")] public DateTime LastCollected { get => Feature.LastCollectTime; set => Feature.LastCollectTime = value; }
    /// <summary>
    /// Exactly one day back is enough, as readiness includes the moment itself; the player's level
    /// must still allow the bonus.
    /// </summary>
    public void BonusIsReady() => Feature.LastCollectTime = DateTimeCheat.UtcNow.AddDays(-1);

    /// <summary>What wheel and slots bring: a currency by its name, or nothing for any.</summary>
    public string OnlyPrize
    {
        get => BonusGames.OnlyPrize?.Row ?? "";
        // An unknown name throws and leaves the earlier choice in place.
        set => BonusGames.OnlyPrize = value.Length == 0 ? null : Currency.All.FirstOrDefault(currency => currency.Row == value) ?? throw new FormatException($"there is no currency {value}");
    }

    public void SpinWheel() => Popups.Open(new BonusGameWheelPopup { Source = "HACKS" });
    public void SpinSlots() => Popups.Open(new BonusGameSlotMachinePopup { Source = "HACKS" });
}
