/*
 * Stacks two things in the upper left corner: a line of player flags, rewritten whenever the
 * FrameSkipper calls, and a column of error lines, added by notification and removed by a timer.
 * Notifications reach the methods by name, and one of them shows or hides both parts together.
 */
using static Game.Look;

namespace Game;

/// <summary>On test devices: what the server thinks of the player, and the errors that it answers with, each for a moment.</summary>
public sealed class DebugBanner : Component
{
    /// <summary>
    /// Counted downwards from the top edge: the flags start at -76 and the errors 40 lower, at
    /// -116.
    /// </summary>
    const float Top = -76;

    public SceneObject staticBanner = null!, dynamicBanner = null!;
    public Label staticBannerText = null!;
    public float dynamicLogTime = 3;

    internal static SceneObject View()
    {
        var flags = Caption("", 26, "flags");
        (flags.Align, flags.Object.Pivot) = (Align.Left, new(0, 1));
        var errors = new SceneObject("errors") { new Column { Spacing = 6, Align = Align.TopLeft } };
        errors.Pivot = new(0, 1);
        return new SceneObject("DebugBanner")
        {
            new Canvas { Order = Depth.Debug },
            new DebugBanner { staticBanner = flags.Object, staticBannerText = flags, dynamicBanner = errors },
            flags.Object.At(24, Top, Anchors.TopLeft),
            errors.At(12, Top - 40, Anchors.TopLeft),
        }.Fill();
    }

    protected override void OnCreated()
    {
        Object.GetOrAdd<FrameSkipper>().updateLogic += ShowFlags;
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(UpdateDynamicLog));
        // The debug page posts this name as plain text, so renaming the method would cut its
        // switch off without a compile error.
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(ToggleDebugBanner));
    }

    void ShowFlags()
    {
        // The player is read only once the app has started; until then the line stays empty.
        if (App.HasAppStarted)
            staticBannerText.Text = $"{(App.Player.IsHacker ? "Hacker" : "")} {(App.Player.IsTroll ? "Troll" : "")} {(App.Player.NetworkPurchaser ? "NetworkPurchaser" : "")}";
    }

    void UpdateDynamicLog(Notification notification)
    {
        // Escaped, so that markup inside an error is shown as it is written. Without data the line
        // is empty.
        var line = Pill(RichText.Escape($"{notification.data?["e"]}"), 28, name: "error").Object;
        dynamicBanner.Add(line);
        // Each line has its own timer, so several errors can stand below each other.
        After(dynamicLogTime, line.Destroy);
    }

    /// <summary>
    /// Both parts take the opposite of the flags' state, so they can't drift apart.
    /// </summary>
    void ToggleDebugBanner() => staticBanner.Active = dynamicBanner.Active = !staticBanner.IsActive;
}
