namespace Game;

/// <summary>The popups of the lobby and the game scene.</summary>
public sealed partial class WindowManager() : WindowFamily<WindowManager>(rank: 6);
