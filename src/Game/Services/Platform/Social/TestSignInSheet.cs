/*
 * Asks for a first name and hands it to SignedIn. The name field and the sign-in button depend on
 * each other: typing enables the button, and the button reads the field. Cancel and the button
 * both close the sheet, but only the button calls SignedIn first.
 */
using static Game.Look;

namespace Game;

/// <summary>Stands where the social network would ask for name and password.</summary>
public sealed class TestSignInSheet : Popup
{
    const int LongestName = 20;

    /// <summary>Called with the first name before the sheet closes; without it the player has cancelled.</summary>
    public required Action<string> SignedIn;

    public Sprite? Picture;

    public override IWindowFamily? Family => SystemWindowManager.Ready;

    public static TestSignInSheet Example() => new() { SignedIn = _ => { }, Picture = TestAccount.PictureOf("1") };

    protected override SceneObject View()
    {
        var signIn = Push("SignIn", Localization.Localize("sign_in_upper", "SIGN IN"), Tone.Forward, 360, 136);
        // The field starts empty and its handler runs only on typing, so the button has to be
        // disabled here.
        signIn.Interactable = false;
        var name = Entry("FirstName", Localization.Localize("first_name", "Your first name"), typed => signIn.Interactable = typed.Trim().Length > 0, LongestName);
        // Set only now, because it needs the name field, whose own handler needs the button.
        signIn.Clicked = () =>
        {
            // Before Close, so that the account is stored when Closed tells the app to look.
            SignedIn(name.Text.Trim());
            Close();
        };
        return Card(880,
            Avatars.View(Picture, 220),
            Heading(Localization.Localize("test_account_upper", "TEST ACCOUNT"), 74),
            Paragraph(Localization.Localize("test_account_explanation", "This is no real sign-in: the account is made up on this computer, and so is its picture. Others in the game see both.")),
            name.Object,
            Choices(32, Push("Cancel", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, Close, 360, 136), signIn));
    }
}
