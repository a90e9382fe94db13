namespace Game;

/// <summary>Marks a short notice over the clubs scene.</summary>
public sealed class LeaguesFlyoutWindow : Window;

/// <summary>Short notices over the clubs scene.</summary>
public sealed class LeaguesFlyoutManager() : WindowFamily<LeaguesFlyoutManager, LeaguesFlyoutWindow>(rank: 1)
{
    public override bool IsForPopups => false;
    public override bool IsForFlyouts => true;
}
