namespace Game;

/// <summary>Plays the bonus games that other features give away.</summary>
public sealed class BonusGames : Feature
{
    /// <summary>For testers: the games bring this alone.</summary>
    internal static Currency? OnlyPrize { get; set; }

    public override bool Play(BonusGame game, string source, Action? paid = null)
    {
        if (game == BonusGame.None)
            return false;
        Popup popup = game == BonusGame.Wheel ? new BonusGameWheelPopup { Source = source, Paid = paid } : new BonusGameSlotMachinePopup { Source = source, Paid = paid };
        popup.Closed = () => Features.Tell(feature => feature.OnBonusGamePlayed());
        Popups.OpenNext(popup);
        return true;
    }
}
