namespace Game;

/// <summary>The popups of the store scene.</summary>
public sealed class GameStoreWindowManager() : WindowFamily<GameStoreWindowManager>(rank: 2);
