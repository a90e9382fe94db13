namespace Game;

public sealed class Tweakpages_DailyBonus : FeaturePage<Tweakpages_DailyBonus, DailyBonusManager>
{
    [Option(Group = "Daily bonus")] public DateTime LastCollected => Feature.LastCollectTime;
    public void BonusIsReady() => Feature.LastCollectTime = DateTimeCheat.UtcNow.AddDays(-1);
    public void SpinWheel() => Popups.Open(new BonusGameWheelPopup { Source = "HACKS" });
    public void SpinSlots() => Popups.Open(new BonusGameSlotMachinePopup { Source = "HACKS" });
}
