namespace Game;

/// <summary>Marks a popup of the clubs scene.</summary>
public sealed class LeaguesWindow : Window;

/// <summary>The popups of the clubs scene.</summary>
public sealed class LeaguesWindowManager() : WindowFamily<LeaguesWindowManager, LeaguesWindow>(rank: 1);
