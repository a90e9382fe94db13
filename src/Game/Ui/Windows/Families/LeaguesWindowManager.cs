namespace Game;

/// <summary>The popups of the clubs scene.</summary>
public sealed class LeaguesWindowManager() : WindowFamily<LeaguesWindowManager>(rank: 1);
