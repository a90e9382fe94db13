namespace Game;

/// <summary>Marks a popup of the store scene.</summary>
public sealed class WGStoreWindow : QMBWindow;

/// <summary>The popups of the store scene.</summary>
public sealed class GameStoreWindowManager() : QMBWindowManager<GameStoreWindowManager, WGStoreWindow>(rank: 2);
