using System.Globalization;
using static Game.Look;

namespace Game;

public sealed partial class RestoreProgressionPopup
{
    SceneObject?[] Welcome() =>
    [
        Icon("email", 150).Object,
        Heading(Localization.Localize("save_your_progress_upper", "SAVE YOUR PROGRESS")).Object,
        Paragraph(Localization.Localize("sign_in_explanation", "Sign in to keep your progress safe, and to go on with it on another device.")).Object,
        SignIn("EmailLogin", Localization.Localize("sign_in_email_upper", "SIGN IN WITH E-MAIL")),
        Versions(),
    ];

    SceneObject?[] Reminder() =>
    [
        Icon("trophy", 170).Object,
        Heading(Localization.Localize("dont_lose_progress_upper", "YOU'VE COME FAR!")).Object,
        Paragraph(Localization.Localize("sign_in_reminder", "Sign in, and your progress is safe even if you lose this device.")).Object,
        Push("SignIn", Localization.Localize("sign_in_upper", "SIGN IN"), Tone.Forward, () => UpdateState(State.InitLogin)).Object,
    ];

    SceneObject?[] Offer(Progression progression) =>
    [
        Heading(Localization.Localize("welcome_back_upper", "WELCOME BACK!")).Object,
        Paragraph(string.Format(Localization.Localize("previous_progression", "Last Played: {0}\nLevel: {1}\nCoins: {2}\nGolden Apples: {3}"),
            progression.lastPlayed.ToString("MM/dd/yyyy", CultureInfo.InvariantCulture), progression.level, LocalNumbers.Show(progression.coins), LocalNumbers.Show(progression.goldenCurrency)), name: "progression").Object,
        Paragraph(Localization.Localize("previous_progression_question", "Go on from there? It replaces the progress on this device."), 40).Object,
        InColumn(22,
            Push("Import", Localization.Localize("restore_progress_upper", "GO ON FROM THERE"), Tone.Forward, () => Wait(() => Manager.ConfirmImport(true))),
            Push("Keep", Localization.Localize("keep_progress_upper", "KEEP THIS DEVICE'S"), Tone.Quiet, () => Wait(() => Manager.ConfirmImport(false)), height: 116),
            Push("Cancel", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, () => Wait(Manager.LogoutRequest), height: 116)),
    ];

    SceneObject?[] SignedIn() =>
    [
        Icon("check-sign", 150).Object,
        Heading(Localization.Localize("signed_in_upper", "SIGNED IN")).Object,
        Paragraph(string.Format(Localization.Localize("logged_text", "Thank you for Signing in with your {0} Account! Your progress will be saved automatically!"), "Email")).Object,
        InColumn(22,
            Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close),
            Push("Logout", Localization.Localize("logout_upper", "LOGOUT"), Tone.Quiet, () => UpdateState(State.ConfirmLogout), height: 116)),
        Versions(),
    ];

    SceneObject?[] SigningOut() =>
    [
        Heading(Localization.Localize("logout_upper", "LOGOUT")).Object,
        Paragraph(Localization.Localize("logout_question", "Your progress stays on this device, but is no longer saved to your account. Do you want to sign out?")).Object,
        InColumn(22,
            Push("Stay", Localization.Localize("stay_signed_in_upper", "STAY SIGNED IN"), Tone.Forward, () => UpdateState(State.Login)),
            Push("ConfirmLogout", Localization.Localize("logout_upper", "LOGOUT"), Tone.Quiet, () => Wait(Manager.LogoutRequest), height: 116)),
    ];

    SceneObject SignIn(string name, string text)
    {
        var button = Push<NetworkedButton>(name, text, Tone.Action, 720);
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
                UpdateState(State.EmailLogin);
            else
                Fail(isConnection: true);
        };
        return button.Object;
    }

    /// <summary>What the help desk asks for.</summary>
    static SceneObject Versions() => Paragraph($"{Localization.Localize("support_id", "Support ID")}: {App.Player.support}   ·   {DeviceIdPlugin.GetClientVersion()}", 34, name: "support").Object;
}
