namespace Game;

/// <summary>Short notices over the clubs scene.</summary>
public sealed class LeaguesFlyoutManager() : WindowFamily<LeaguesFlyoutManager>(rank: 1)
{
    public override bool IsForPopups => false;
    public override bool IsForFlyouts => true;
}
