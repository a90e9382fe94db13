using Game;

namespace varnholt.Autopilot;

public static class AutopilotTools
{
    /// <summary>The scene, and the popup over it.</summary>
    public static string ScreenName => $"{Scenes.Active?.Name}{(WindowFamilies.InFront?.CurrentWindow is { } popup ? $"-{popup.GetType().Name}" : "")}";

    /// <summary>The names from the root down, without the numbers and letters that tell one row or tile from the next.</summary>
    public static string GetRoute(SceneObject element) =>
        string.Join('/', element.Path.Split('/').Select(name => name.Any(char.IsLower) ? string.Concat(name.Where(letter => !char.IsDigit(letter))) : ""));

    /// <summary>Nothing covers all of it.</summary>
    public static bool IsInReach(SceneObject? element) => element is { IsActive: true } && Elements.IsVisible(element) && Elements.FindSpot(element) != null;
}
