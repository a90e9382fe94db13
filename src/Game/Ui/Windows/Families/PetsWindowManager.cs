namespace Game;

/// <summary>The popups of the pets scene.</summary>
public sealed class PetsWindowManager() : WindowFamily<PetsWindowManager>(rank: 5);
