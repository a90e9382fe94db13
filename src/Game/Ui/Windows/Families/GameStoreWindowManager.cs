namespace Game;

/// <summary>Marks a popup of the store scene.</summary>
public sealed class StoreWindow : Window;

/// <summary>The popups of the store scene.</summary>
public sealed class GameStoreWindowManager() : WindowFamily<GameStoreWindowManager, StoreWindow>(rank: 2);
