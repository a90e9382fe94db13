namespace Game;

/// <summary>Marks a popup of the clubs scene.</summary>
public sealed class LeaguesWindow : QMBWindow;

/// <summary>The popups of the clubs scene.</summary>
public sealed class LeaguesWindowManager() : QMBWindowManager<LeaguesWindowManager, LeaguesWindow>(rank: 1);
