namespace Game;

/// <summary>The popups of the library scene.</summary>
public sealed class LibraryWindowManager() : WindowFamily<LibraryWindowManager>(rank: 3);
