/*
 * Joins a settings row to a pair of functions, one that reads a setting and one that changes it.
 * The switch holds no truth of its own: it is set from IsOn when enabled and after each flip. View
 * puts the toggle on its row, and Flip relies on that to find its neighbours through the row's
 * parent.
 */
using static Game.Look;

namespace Game;

/// <summary>A row of the settings with a switch. It reads its setting when it appears and whenever another one is changed.</summary>
public sealed class SettingToggle : Component
{
    public required Func<bool> IsOn { get; init; }
    public required Action<bool> Change { get; init; }

    readonly Switch shown = Switch.View();

    /// <summary>
    /// Without an audio controller this reads as off.
    /// </summary>
    public static SceneObject Sound() => new SettingToggle { IsOn = () => AudioController.Instance?.IsSoundEnabled() == true, Change = SetSound }.View("Sound", "speaker", Localization.Localize("sound", "Sound"));

    public static SceneObject Music() => new SettingToggle { IsOn = () => AudioController.Instance?.IsMusicEnabled() == true, Change = SetMusic }.View("Music", "musical-notes", Localization.Localize("music", "Music"));

    public static SceneObject Notifications() => new SettingToggle
    {
        IsOn = () => LocalNotificationsPlugin.AllOn,
        Change = isOn =>
        {
            if (isOn)
                LocalNotificationsPlugin.EnableNotifications();
            else
                LocalNotificationsPlugin.DisableNotifications();
        },
    }.View("Notifications", "bell", Localization.Localize("notifications", "Notifications"));

    public SceneObject View(string name, string icon, string text)
    {
        var row = SettingsRow.View(name, icon, text, shown.Object, Flip);
        row.Add(this);
        return row;
    }

    protected override void OnEnabled() => shown.Set(IsOn(), instant: true);

    void Flip()
    {
        // The new value comes from the setting, not from what the switch shows.
        Change(!IsOn());
        // One change can move another setting: turning sound off turns music off, so both switches
        // slide. A change that had no effect leaves its switch where it was.
        foreach (var toggle in Object.Parent!.GetAllBelow<SettingToggle>())
            if (toggle.IsOn() != toggle.shown.IsOn)
                toggle.shown.Set(toggle.IsOn(), instant: false);
    }

    /// <summary>Who wants silence wants no music either; sound alone doesn't bring it back.</summary>
    static void SetSound(bool isOn)
    {
        AudioController.Sounds?.SetEnabled(isOn, isTracking: true);
        if (!isOn)
            SetMusic(false);
    }

    static void SetMusic(bool isOn) => AudioController.Instance?.music?.SetEnabled(isOn, updateMusic: true);
}
