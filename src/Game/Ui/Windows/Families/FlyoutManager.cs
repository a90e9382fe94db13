namespace Game;

/// <summary>Marks a short notice over the lobby or the game scene.</summary>
public sealed class FlyoutWindow : Window;

/// <summary>Short notices over the lobby and the game scene.</summary>
public sealed class FlyoutManager() : WindowFamily<FlyoutManager, FlyoutWindow>(rank: 6)
{
    public override bool IsForPopups => false;
    public override bool IsForFlyouts => true;
}
