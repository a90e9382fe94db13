/*
 * Offers PushNotificationPrompt as a start popup once PermissionRequested is false, the waiting
 * time is over and the level is reached. The prompt reports back through SetPromptSeen, which
 * moves the next date and raises the count.
 */
namespace Game;

/// <summary>Asks for the device's leave to show notifications, where it wants to be asked.</summary>
public sealed class NotificationPromptManager : Feature
{
    const string Next = "nextNotifAtDate", Seen = "notifPromptAppearances";

    static GameEcon Econ => App.getGameEcon;

    public static DateTime NotifyAtDate => KeptTime.Until(SecretPreferences.GetTime(Next), Econ.notificationUnlockInterval);
    public static int NumTimesSeen => SecretPreferences.GetInt(Seen);

    static bool IsDue => !LocalNotificationsPlugin.PermissionRequested && DateTimeCheat.UtcNow >= NotifyAtDate
        && GameEcon.IsEnabledAndLevelMet(App.Player.level, Econ.notificationPromptUnlockLevel);

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.PushPermission, StartKind.Request, static _ =>
    {
        if (IsDue && !Popups.IsOpen<PushNotificationPrompt>())
            Popups.Open(new PushNotificationPrompt());
    })];

    /// <summary>
    /// Counts the showing, not the answer: with an interval of 3, the next date is three days from
    /// now even if the player agreed.
    /// </summary>
    internal static void SetPromptSeen()
    {
        SecretPreferences.SetTime(Next, DateTimeCheat.UtcNow.AddDays(Econ.notificationUnlockInterval));
        SecretPreferences.SetInt(Seen, NumTimesSeen + 1);
    }
}
