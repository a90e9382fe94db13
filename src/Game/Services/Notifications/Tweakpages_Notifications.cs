/*
 * Lets testers switch, send, list and reschedule local notifications. What is pending is asked of
 * the native plugin on each read, with a fallback if it gives no answer.
 */
namespace Game;

public sealed class Tweakpages_Notifications : FeaturePage<Tweakpages_Notifications, GenericNotificationsManager>
{
    [Option(Group = "Push notifications")]
    public bool Notifications
    {
        // Shows the player's switch alone, so it can be on while the plugin isn't initialized.
        get => LocalNotificationsPlugin.AllOn;
        // Goes through the public methods, so that a change here is also saved, tracked and
        // announced like the player's own. The cast gives both branches a common delegate type.
        set => (value ? LocalNotificationsPlugin.EnableNotifications : (Action)LocalNotificationsPlugin.DisableNotifications)();
    }

    /// <summary>Each comes once, whether it is due or not.</summary>
    public void SendAllLocalNotifications() => Feature.SendAll();

    /// <summary>Without waiting for its time.</summary>
    public void ShowNextNotification()
    {
        // The fallback false counts as nothing pending.
        if (!NativePlugins.Ask(nameof(LocalNotificationsPlugin), "showNext", false))
            throw NotNow("none is pending");
    }

    public void PendingNotifications() => ShowText("Pending notifications", () => NativePlugins.Ask(nameof(LocalNotificationsPlugin), "listPending", ""));

    /// <summary>When the next one of each type comes, in UTC.</summary>
    protected override IEnumerable<DebugOption> MoreOptions => Due.Select(type => DebugOption.Value($"{type.Key}", () => Due[type.Key].DefaultIfEmpty().Min(),
        due => NativePlugins.Tell(nameof(LocalNotificationsPlugin), "moveDue", $"{type.Key}", $"{due:O}"), "Due"));

    /// <summary>
    /// The fallback is an empty lookup, which yields no options. A type that has vanished since the
    /// options were made gives an empty group, shown as the default date.
    /// </summary>
    static ILookup<NotificationType, DateTime> Due =>
        NativePlugins.Ask(nameof(LocalNotificationsPlugin), "dueTimes", Enumerable.Empty<DateTime>().ToLookup(_ => default(NotificationType)));

    [Option("Log LPNS")]
    public void Log() => ShowText("LPNs LOG", LocalNotificationsPlugin.QAHACK_LPNsLog.ToString);
}
