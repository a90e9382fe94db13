namespace Game;

/// <summary>Marks a popup of the pets scene.</summary>
public sealed class TDLPetsWindow : QMBWindow;

/// <summary>The popups of the pets scene.</summary>
public sealed class TDLPetsWindowManager() : QMBWindowManager<TDLPetsWindowManager, TDLPetsWindow>(rank: 5);
