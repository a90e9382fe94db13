namespace Game;

/// <summary>Marks a popup of the lobby and the game scene.</summary>
public sealed class MainWindow : Window;

/// <summary>The popups of the lobby and the game scene.</summary>
public sealed partial class WindowManager() : WindowFamily<WindowManager, MainWindow>(rank: 6);
