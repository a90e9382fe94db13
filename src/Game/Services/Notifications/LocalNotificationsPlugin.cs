namespace Game;

/// <summary>Notices that the device shows while the game is closed. One switch of the player's holds for all of them.</summary>
public static class LocalNotificationsPlugin
{
    const string Switch = "player_notification_1";
    const int Off = 1, On = 2;

    public static bool IsInitialized => false;

    /// <summary>The player's switch alone.</summary>
    public static bool AllOn => Preferences.GetInt(Switch, On) > Off;

    public static bool IsNotificationEnabled => IsInitialized && AllOn;

    public static void EnableNotifications() => ToggleNotification(true);
    public static void DisableNotifications() => ToggleNotification(false);

    static void ToggleNotification(bool isOn)
    {
        Preferences.SetInt(Switch, isOn ? On : Off);
        PreferenceSaver.SavePlayerPrefs();
        App.Tracker.track("All notification changed", new() { ["AllNotificationsChanged"] = isOn });
        NotificationCenter.DefaultCenter.PostNotification(null, "OnPushNotificationsChanged");
    }
}
