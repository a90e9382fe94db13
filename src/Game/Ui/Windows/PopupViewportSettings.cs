namespace Game;

/// <summary>The part of the screen that a tool tip keeps to, as shares of its width and height.</summary>
public sealed record PopupViewportSettings(float minX = 0, float maxX = 1, float minY = 0, float maxY = 1);
