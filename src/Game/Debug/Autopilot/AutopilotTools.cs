using Game;

namespace varnholt.Autopilot;

public static class AutopilotTools
{
    /// <summary>What leads to the next move, through all that a level may bring. The first that can be tapped is.</summary>
    public static readonly string[] WaysOn =
    [
        "Continue", "Play", "PlayLevel", "Proceed", "Choice1", "Category1", "Collect", "Skip", "Spin", "Chest1", "Chest2", "Chest3", "OpenTrunk", "Card1", "Card2", "Card3", "Done", "Ok", "GotIt", "MeetPet",
        "NoThanks", "Close", "Back",
    ];

    /// <summary>The same for the lobby.</summary>
    static readonly string[] waysHome = ["Home", "LeaveGame", "NoThanks", "Close", "ConfirmPick", "Continue", "Collect", "Back"];

    /// <summary>The scene, the feature that fills the screen over it, and the popup in front.</summary>
    public static string ScreenName => string.Join('-', new[] { Scenes.Active?.Name, FeatureScreens.Current?.GetType().Name, Popup?.GetType().Name }.Where(name => name != null));

    public static bool IsLoading => !App.HasAppStarted || Tools.IsLoadingScene() || Bootstrapper.Instance is { IsLoadingScene: true };

    /// <summary>In the lobby, with nothing before it.</summary>
    public static bool IsHome => !IsLoading && App.Meta.getActiveSceneType() == SceneType.Lobby && FeatureScreens.Current == null && Popup == null;

    /// <summary>By what says so, or else by the back key.</summary>
    public static string StepHome => waysHome.FirstOrDefault(name => Elements.WhyOutOfReach(name, out _) == null) is { } way ? $"tap {way}" : "key Escape";

    static Popup? Popup => WindowFamilies.InFront?.CurrentWindow;

    /// <summary>The names from the root down, without the numbers and letters that tell one row or tile from the next.</summary>
    public static string GetRoute(SceneObject element) =>
        string.Join('/', element.Path.Split('/').Select(name => name.Any(char.IsLower) ? string.Concat(name.Where(letter => !char.IsDigit(letter))) : ""));

    /// <summary>Nothing covers all of it.</summary>
    public static bool IsInReach(SceneObject? element) => element is { IsActive: true } && Elements.IsVisible(element) && Elements.FindSpot(element) != null;
}
