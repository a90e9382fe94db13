/*
 * Builds the address page and the code page, and checks what is typed before it goes to the
 * manager. EmailEntry stores the address in the player's record and asks for a code; CodeEntry
 * sends the typed code or has another one mailed to the stored address. Both requests go through
 * Wait. The pages share one message line, which Alert must create before Say can write to it.
 */
using static Game.Look;

namespace Game;

/// <summary>The two pages on which the player types: the address, then the code that was mailed there.</summary>
public sealed partial class RestoreProgressionPopup
{
    /// <summary>Of a mailed code, and of the longer ones that the help desk gives and that come when many were asked for.</summary>
    const int CodeLength = 8, LongCodeLength = 12;

    Label? alert;
    /// <summary>
    /// Carries the wish for a "code sent" notice from Resend to the next CodeEntry, which clears
    /// it.
    /// </summary>
    bool resendCodeRequest;

    SceneObject?[] EmailEntry()
    {
        // The local is the scene object to place on the page; Say writes to the label in the field
        // of the same name.
        var alert = Alert();
        var submit = Push("Submit", Localization.Localize("submit_upper", "SUBMIT"), Tone.Forward);
        submit.Interactable = false;
        var input = Entry("Email", Localization.Localize("your_email", "Your e-mail address"), typed =>
        {
            submit.Interactable = EmailAddress.IsOne(typed);
            Say("");
        });
        input.Text = App.Player.Email;
        // Complains only once typing has ended, and not about an empty entry; the next change
        // clears the message.
        input.Ended = typed => Say(typed.Length == 0 || EmailAddress.IsOne(typed) ? "" : Localization.Localize("email_invalid", "That is no e-mail address yet."));
        submit.Clicked = () =>
        {
            var address = input.Text.Trim();
            // Stored before the request, because the code page shows this address, and both
            // confirming and resending read it from the player.
            App.Player.Email = address;
            App.Player.SaveState();
            Wait(() => Manager.OnEmailLogin(address));
        };
        return
        [
            Heading(Localization.Localize("sign_in_upper", "SIGN IN")).Object,
            Paragraph(Localization.Localize("email_code_explanation", "We'll send you a code to make sure that it's you.")).Object,
            input.Object, alert, submit.Object,
        ];
    }

    SceneObject?[] CodeEntry()
    {
        var submit = Push("SubmitCode", Localization.Localize("submit_upper", "SUBMIT"), Tone.Forward);
        submit.Interactable = false;
        var input = Entry("Code", "00000000", typed => submit.Interactable = IsCode(typed), 20, 560);
        input.Filter = typed => char.IsAsciiLetterOrDigit(typed) || typed is '-' or ' ' ? char.ToUpperInvariant(typed) : '\0';
        submit.Clicked = () => Wait(() => Manager.ConfirmVerificationCode(input.Text));
        var resend = Push("Resend", Localization.Localize("resend_code_upper", "SEND ANOTHER CODE"), Tone.Quiet, Resend, height: 116);
        var page = new[]
        {
            Heading(Localization.Localize("check_your_mail_upper", "CHECK YOUR MAIL")).Object,
            Paragraph(string.Format(Localization.Localize("code_was_sent", "Type the code that was sent to\n{0}"), App.Player.Email)).Object,
            input.Object, Alert(), InColumn(22, submit, resend), Mailbox(),
        };
        // Has to follow the building of the page: Alert, called there, makes the label and empties
        // it.
        if (resendCodeRequest)
            Say(Localization.Localize("code_sent", "Code Sent! Check your Inbox!"));
        resendCodeRequest = false;
        return page;
    }

    /// <summary>
    /// Separators don't count: "1234-5678" passes as 8 digits, "ABCD-1234" fails for its letters,
    /// and "ABCD-EFGH-1234" passes with 12 signs.
    /// </summary>
    static bool IsCode(string typed)
    {
        var signs = typed.Where(char.IsAsciiLetterOrDigit).ToList();
        return signs.Count == LongCodeLength || signs.Count == CodeLength && signs.TrueForAll(char.IsAsciiDigit);
    }

    void Resend()
    {
        resendCodeRequest = true;
        Wait(() => Manager.OnEmailLogin(App.Player.Email));
    }

    /// <summary>The server that belongs to this computer sends no mail into the world.</summary>
    static SceneObject? Mailbox() => ServerAddress.Mailbox is not { } folder ? null : InColumn(12,
        Paragraph(Localization.Localize("local_mail", "This computer is its own server: the mail is in a folder here."), 36),
        Push("Mailbox", Localization.Localize("open_folder_upper", "OPEN THE FOLDER"), Tone.Quiet, () => Browser.Open(new(folder)), 520, 96));

    SceneObject Alert()
    {
        alert = Paragraph("", 38, Palette.DeepAccent, "alert");
        Say("");
        return alert.Object;
    }

    void Say(string text)
    {
        alert!.Text = text;
        alert.Object.Active = text.Length > 0;
    }
}
