namespace Game;

/// <summary>Marks a popup of the library scene.</summary>
public sealed class LibraryWindow : Window;

/// <summary>The popups of the library scene.</summary>
public sealed class LibraryWindowManager() : WindowFamily<LibraryWindowManager, LibraryWindow>(rank: 3);
