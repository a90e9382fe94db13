namespace Game;

/// <summary>Marks a popup of the pets scene.</summary>
public sealed class PetsWindow : Window;

/// <summary>The popups of the pets scene.</summary>
public sealed class PetsWindowManager() : WindowFamily<PetsWindowManager, PetsWindow>(rank: 5);
