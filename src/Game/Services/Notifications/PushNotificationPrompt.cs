/*
 * Explains why notifications are useful before the device's own request is made. Creating it
 * already counts as seen; both buttons close it, but only Allow asks for access.
 */
using static Game.Look;

namespace Game;

public sealed class PushNotificationPrompt : Popup
{
    protected override SceneObject View() => Card(880,
        Icon("bell", 200),
        Heading(Localization.Localize("push_prompt_upper", "DON'T MISS A THING")),
        Paragraph(Localization.Localize("push_prompt", "Shall we tell you when your daily bonus is ready, or a free hint waits for you?")),
        Push("Yes", Localization.Localize("push_prompt_yes_upper", "YES, PLEASE"), Tone.Forward, Allow),
        Push("NoThanks", Localization.Localize("no_thanks_upper", "NO, THANKS"), Tone.Quiet, Close));

    /// <summary>
    /// Done here rather than in the buttons, so closing by other means counts too.
    /// </summary>
    protected override void OnCreated() => NotificationPromptManager.SetPromptSeen();

    void Allow()
    {
        LocalNotificationsPlugin.RequestNotificationAccess();
        Close();
    }
}
