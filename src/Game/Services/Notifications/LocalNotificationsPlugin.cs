namespace Game;

/// <summary>Notices that the device shows when their time has come, also while the game is closed. One switch of the player's holds for all of them.</summary>
public static class LocalNotificationsPlugin
{
    const string Plugin = nameof(LocalNotificationsPlugin), Switch = "player_notification_1";
    const int Off = 1, On = 2, MorningHour = 8, NightHour = 23;

    /// <summary>Every call, on test devices.</summary>
    public static DebugTrail QAHACK_LPNsLog { get; } = new();

    public static bool IsInitialized { get; private set; }

    /// <summary>The player's switch alone.</summary>
    public static bool AllOn => Preferences.GetInt(Switch, On) > Off;

    public static bool IsNotificationEnabled => IsInitialized && AllOn;

    /// <summary>Desktops let every program show notices, without being asked.</summary>
    public static bool PermissionRequested => true;

    public static void RequestNotificationAccess() { }

    public static void Initialize()
    {
        IsInitialized = NativePlugins.Has(Plugin);
        NativePlugins.Tell(Plugin, "initLocText", Localization.Localize("collect_upper", "COLLECT"), Localization.Localize("ignore_upper", "IGNORE"));
    }

    /// <summary>
    /// Takes the place of a pending one of the same type; where a type has several, of the same "notification_type" and day. Nothing comes at night: it
    /// waits for the morning.
    /// </summary>
    /// <param name="when">Local time unless it says otherwise.</param>
    /// <param name="title">The game's name if empty.</param>
    /// <param name="extraData">What a tap asks for, as in a link: "scene", "hint", "credits", "url"… and "notification_type", its name for analytics.</param>
    /// <param name="image">The address of a picture.</param>
    public static void PostNotification(NotificationType type, DateTime when, string message, string title = "", Dictionary<string, object>? extraData = null,
        NotificationInterval interval = NotificationInterval.NO_INTERVAL, string image = "")
    {
        if (!IsNotificationEnabled)
            return;
        var seconds = Math.Max(0, (long)(OfficeHours(ToUtc(when)) - DateTimeCheat.UtcNow).TotalSeconds);
        NativePlugins.Tell(Plugin, "postNotification", $"{type:D}", title.Length > 0 ? title : App.Configuration.appConfig.gameName, message, $"{seconds}",
            interval > 0 ? "true" : "false", $"{interval:D}", Json.Write(extraData ?? []), image, "0");
        QAHACK_LPNsLog.Add($"Posting:\n {type} in {seconds} seconds");
    }

    /// <summary>Cancels all pending ones of this type.</summary>
    public static void KillNotification(NotificationType type)
    {
        if (!IsInitialized)
            return;
        NativePlugins.Tell(Plugin, "cancelNotification", $"{type:D}", App.Configuration.appConfig.gameName, "", "1");
        QAHACK_LPNsLog.Add($"Cancelling:\n {type}");
    }

    public static void EnableNotifications() => ToggleNotification(true);
    public static void DisableNotifications() => ToggleNotification(false);

    /// <summary>The same time, or the next morning: from 23:00 to 7:59 nobody is disturbed. In UTC.</summary>
    public static DateTime OfficeHours(DateTime proposed)
    {
        var local = proposed + Offset;
        while (local.Hour is < MorningHour or >= NightHour)
            local = local.AddHours(1);
        return local - Offset;
    }

    static TimeSpan Offset => DateTimeCheat.Device.LocalTimeZone.GetUtcOffset(DateTimeCheat.UtcNow);

    static DateTime ToUtc(DateTime when) => when.Kind == DateTimeKind.Utc ? when : DateTime.SpecifyKind(when - Offset, DateTimeKind.Utc);

    static void ToggleNotification(bool isOn)
    {
        Preferences.SetInt(Switch, isOn ? On : Off);
        PreferenceSaver.SavePlayerPrefs();
        NativePlugins.Tell(Plugin, isOn ? "enableNotifications" : "disableNotifications");
        App.Tracker.track(Events.NOTIFICATAION_ALL, new() { ["AllNotificationsChanged"] = isOn });
        NotificationCenter.DefaultCenter.PostNotification(null, "OnPushNotificationsChanged");
    }

    internal static void Forget() => IsInitialized = false;
}
