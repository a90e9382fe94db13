namespace Game;

/// <summary>Marks a short notice over the clubs scene.</summary>
public sealed class LeaguesFlyoutWindow : QMBWindow;

/// <summary>Short notices over the clubs scene.</summary>
public sealed class LeaguesFlyoutManager() : QMBWindowManager<LeaguesFlyoutManager, LeaguesFlyoutWindow>(rank: 1)
{
    public override bool IsForPopups => false;
    public override bool IsForFlyouts => true;
}
