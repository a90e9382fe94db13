namespace Game;

/// <summary>Marks a popup of a minigame.</summary>
public sealed class MinigamesWindow : Window;

/// <summary>The popups and short notices of a minigame.</summary>
public sealed class MinigamesWindowManager() : WindowFamily<MinigamesWindowManager, MinigamesWindow>(rank: 0)
{
    public override bool IsForFlyouts => true;
}
