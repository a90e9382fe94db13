using Game;

namespace varnholt.Autopilot;

/// <summary>Something on the screen that answers to a finger, and how a person uses it.</summary>
public sealed class AutopilotButton(SceneObject element)
{
    public const string TEST_TEXT = "Hello, brave new world!!";

    /// <summary>Made for testers, not for players.</summary>
    static readonly string[] excluded = ["/DebugPanel", "/HUDWindow", "/DebugBanner", "/DebugMessageDisplay"];

    public SceneObject Element => element;

    public string Route { get; } = AutopilotTools.GetRoute(element);

    public bool CanBePressed => !excluded.Any(Route.StartsWith) && !element.Has<ISwipeTarget>() && element.Get<Button>() is null or { CanClick: true };

    public IEnumerable<string> Use(Random random)
    {
        var name = Elements.ShortName(element);
        if (element.Has<ScrollView>())
            return [$"drag {name} by {(random.Next(2) == 0 ? "0,500" : "0,-500")}"];
        return element.Has<TextInput>() ? [$"tap {name}", $"type {TEST_TEXT}"] : [$"tap {name}"];
    }
}
