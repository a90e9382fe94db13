namespace Game;

/// <summary>Plays the bonus games that other features give away.</summary>
public sealed class BonusGames : Feature
{
    public override bool Play(BonusGame game, string source)
    {
        if (game == BonusGame.None)
            return false;
        Popups.OpenNext<Popup>(game == BonusGame.Wheel ? new BonusGameWheelPopup { Source = source } : new BonusGameSlotMachinePopup { Source = source });
        return true;
    }
}
