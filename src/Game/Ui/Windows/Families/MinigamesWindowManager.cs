namespace Game;

/// <summary>The popups and short notices of a minigame.</summary>
public sealed class MinigamesWindowManager() : WindowFamily<MinigamesWindowManager>(rank: 0)
{
    public override bool IsForFlyouts => true;
}
