namespace Game;

public sealed class Tweakpages_Notifications : FeaturePage<Tweakpages_Notifications, GenericNotificationsManager>
{
    [Option(Group = "Push notifications")]
    public bool Notifications
    {
        get => LocalNotificationsPlugin.AllOn;
        set => (value ? LocalNotificationsPlugin.EnableNotifications : (Action)LocalNotificationsPlugin.DisableNotifications)();
    }

    /// <summary>Each comes once, whether it is due or not.</summary>
    public void SendAllLocalNotifications() => Feature.SendAll();

    /// <summary>Without waiting for its time.</summary>
    public void ShowNextNotification()
    {
        if (!NativePlugins.Ask(nameof(LocalNotificationsPlugin), "showNext", false))
            throw NotNow("none is pending");
    }

    public void PendingNotifications() => ShowText("Pending notifications", () => NativePlugins.Ask(nameof(LocalNotificationsPlugin), "listPending", ""));

    [Option("Log LPNS")]
    public void Log() => ShowText("LPNs LOG", () => string.Join("\n", LocalNotificationsPlugin.QAHACK_LPNsLog));
}
