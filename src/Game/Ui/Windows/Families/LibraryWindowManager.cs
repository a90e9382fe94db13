namespace Game;

/// <summary>Marks a popup of the library scene.</summary>
public sealed class LibraryWindow : QMBWindow;

/// <summary>The popups of the library scene.</summary>
public sealed class LibraryWindowManager() : QMBWindowManager<LibraryWindowManager, LibraryWindow>(rank: 3);
