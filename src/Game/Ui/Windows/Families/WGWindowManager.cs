namespace Game;

/// <summary>Marks a popup of the lobby and the game scene.</summary>
public sealed class WGWindow : QMBWindow;

/// <summary>The popups of the lobby and the game scene.</summary>
public sealed partial class WGWindowManager() : QMBWindowManager<WGWindowManager, WGWindow>(rank: 6);
