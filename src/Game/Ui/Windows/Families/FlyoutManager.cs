namespace Game;

/// <summary>Short notices over the lobby and the game scene.</summary>
public sealed class FlyoutManager() : WindowFamily<FlyoutManager>(rank: 6)
{
    public override bool IsForPopups => false;
    public override bool IsForFlyouts => true;
}
