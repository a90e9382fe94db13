/*
 * Builds the pages of the sign-in popup: a page method returns its parts in order, and UpdateState
 * picks the method by state and has Show put the result on the card. Buttons move on with
 * UpdateState, close the popup, or pass a request to Wait, which puts up a ring and then calls the
 * manager. After such a request the next page comes from the manager's answer, through Follow or
 * Fail, and not from the button. Texts are formatted once, while the page is built, so a changed
 * value shows only after a rebuild.
 */
using System.Globalization;
using static Game.Look;

namespace Game;

public sealed partial class RestoreProgressionPopup
{
    /// <summary>
    /// UpdateState comes here by its default arm, so InitLogin shows this page without being named
    /// there.
    /// </summary>
    SceneObject?[] Welcome() =>
    [
        Icon("email", 150).Object,
        Heading(Localization.Localize("save_your_progress_upper", "SAVE YOUR PROGRESS")).Object,
        Paragraph(Localization.Localize("sign_in_explanation", "Sign in to keep your progress safe, and to go on with it on another device.")).Object,
        SignIn("EmailLogin", Localization.Localize("sign_in_email_upper", "SIGN IN WITH E-MAIL")),
        Versions(),
    ];

    /// <summary>
    /// Its button needs no check of the connection: it only leads to the welcome page, whose own
    /// button makes that check.
    /// </summary>
    SceneObject?[] Reminder() =>
    [
        Icon("trophy", 170).Object,
        Heading(Localization.Localize("dont_lose_progress_upper", "YOU'VE COME FAR!")).Object,
        Paragraph(Localization.Localize("sign_in_reminder", "Sign in, and your progress is safe even if you lose this device.")).Object,
        Push("SignIn", Localization.Localize("sign_in_upper", "SIGN IN"), Tone.Forward, () => UpdateState(State.InitLogin)).Object,
    ];

    /// <summary>
    /// Needs progress that is really waiting, since both columns read it. Taking it over goes
    /// straight to the manager with true, while keeping this device's only opens the ConfirmKeep
    /// page, where a second tap sends false. Cancelling asks the manager for a logout.
    /// </summary>
    SceneObject?[] Offer(Progression saved) =>
    [
        Heading(Localization.Localize("welcome_back_upper", "WELCOME BACK!")).Object,
        Both(saved),
        Paragraph(Localization.Localize("previous_progression_question", "Go on from there? It replaces the progress on this device."), 40).Object,
        InColumn(22,
            Push("Import", Localization.Localize("restore_progress_upper", "GO ON FROM THERE"), Tone.Forward, () => Wait(() => Manager.ConfirmImport(true))),
            Push("Keep", Localization.Localize("keep_progress_upper", "KEEP THIS DEVICE'S"), Tone.Quiet, () => UpdateState(State.ConfirmKeep), height: 116),
            Push("Cancel", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, () => Wait(Manager.LogoutRequest), height: 116)),
    ];

    /// <summary>One tap is too easily made for what it costs.</summary>
    SceneObject?[] Keep(Progression saved) =>
    [
        Heading(Localization.Localize("are_you_sure_upper", "ARE YOU SURE?")).Object,
        Both(saved),
        Paragraph(string.Format(Localization.Localize("keep_progress_explanation", "You go on at level {0}, and your saved progress at level {1} ends. For a month a code in your mail brings it back."), App.Player.level, saved.level), 40).Object,
        InColumn(22,
            Push("Back", Localization.Localize("back_upper", "BACK"), Tone.Forward, () => UpdateState(State.PreviousProgression)),
            Push("ConfirmKeep", Localization.Localize("keep_progress_upper", "KEEP THIS DEVICE'S"), Tone.Quiet, () => Wait(() => Manager.ConfirmImport(false)), height: 116)),
    ];

    /// <summary>
    /// The gap of 24 is also subtracted in Side's width, so the two numbers have to change
    /// together.
    /// </summary>
    static SceneObject Both(Progression saved) => InRow(24,
        Side("saved", Localization.Localize("saved_progress_upper", "SAVED"), saved),
        Side("here", Localization.Localize("this_device_upper", "THIS DEVICE"), Progression.Here));

    static SceneObject Side(string name, string title, Progression progression)
    {
        // Two equal boxes and the gap fill the card inside its padding: with a Width of 900 each
        // gets (900 - 24) / 2 = 438, less one CardPadding.
        var side = Box(name, (Width - 2 * CardPadding - 24) / 2);
        side.Add(Field());
        side.Add(new Column { Spacing = 10, Padding = new(20, 26), Align = Align.Center });
        side.Add(Heading(title, 44));
        // The invariant culture keeps the slashes and the order of month and day in every
        // language: the fifth of March begins with 03/05. A translation may reorder {0} to {3},
        // but a higher index would make string.Format throw.
        side.Add(Paragraph(string.Format(Localization.Localize("previous_progression", "Last Played: {0}\nLevel: {1}\nCoins: {2}\nGolden Apples: {3}"),
            progression.lastPlayed.ToString("MM/dd/yyyy", CultureInfo.InvariantCulture), progression.level, LocalNumbers.Show(progression.coins), LocalNumbers.Show(progression.goldenCurrency)), 32, name: "progression"));
        return side;
    }

    SceneObject?[] SignedOut()
    {
        // Building the page already counts as having told the player. Fail builds the current page
        // anew, so this can run more than once for one popup and has to bear repetition.
        Manager.HaveToldSignedOut();
        return
        [
            Icon("email", 150).Object,
            Heading(Localization.Localize("signed_out_upper", "YOU'RE SIGNED OUT")).Object,
            Paragraph(Localization.Localize("signed_out_explanation", "Your account goes on elsewhere: another device has signed in. What you win here is no longer saved to it.")).Object,
            InColumn(22,
                Push("SignInAgain", Localization.Localize("sign_in_again_upper", "SIGN IN AGAIN"), Tone.Forward, () => UpdateState(State.EmailLogin)),
                Push("PlayOn", Localization.Localize("play_on_upper", "PLAY ON HERE"), Tone.Quiet, Close, height: 116)),
        ];
    }

    /// <summary>
    /// Reached when the manager reports a login, be it on opening or after an answer. Logging out
    /// isn't requested from here, but only after the question on the ConfirmLogout page.
    /// </summary>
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

    /// <summary>
    /// The state is still ConfirmLogout when Wait runs, and by that Wait finds the text about
    /// logging out. If the request fails, the same state brings this question back.
    /// </summary>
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
        // Push gets no click action here, because the reaction depends on the connection:
        // OnConnectionClick is told whether there is one. Without it, Fail replaces the popup by
        // the message that internet is required, and the e-mail page is never reached.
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
