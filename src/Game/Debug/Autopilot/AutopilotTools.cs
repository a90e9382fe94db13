using Game;

namespace varnholt.Autopilot;

public static class AutopilotTools
{
    /// <summary>The scene, and the popup over it.</summary>
    public static string ScreenName => $"{Scenes.Active?.Name}{(WindowFamilies.InFront?.CurrentWindow is { } popup ? $"-{popup.GetType().Name}" : "")}";

    public static void Log(string message) => Engine.Log.Info("[AUTOPILOT]: " + message);

    /// <summary>Nothing covers all of it.</summary>
    public static bool IsInReach(SceneObject? element) => element is { IsActive: true } && Elements.IsVisible(element) && Elements.FindSpot(element) != null;
}
