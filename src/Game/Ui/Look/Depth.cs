namespace Game;

/// <summary>What is drawn over what, for <see cref="Canvas.Order"/>. Scenes themselves are at 0.</summary>
public static class Depth
{
    public const int Flights = 20, Overlay = 50, Popups = 100, Rewards = 150, Flyouts = 200, Spotlight = 300, ToolTips = 400, System = 500, Fader = 1000, Debug = 2000;
}
