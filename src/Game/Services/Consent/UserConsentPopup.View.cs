/*
 * Builds the look of the consent popup from a heading, a text, two document buttons and Continue.
 * While the parts are put together, the buttons are also stored in the popup's own members, so
 * they can be reached once View has returned. No action is attached to them here.
 */
using static Game.Look;

namespace Game;

public partial class UserConsentPopup
{
    [Template("ui/UserConsentPopup")]
    static SceneObject View(UserConsentPopup popup)
    {
        var view = Popup(popup, 880,
            Icon("wave", 150).Object,
            Heading(Localization.Localize("welcome_upper", "WELCOME!")).Object,
            Paragraph(Localization.Localize("consent_explanation", "Please read our terms and how we treat your data. By continuing you agree to both.")).Object,
            Column(20, popup.Button_TermsOfService = Document("TermsOfService", Localization.Localize("terms_of_service", "Terms of Service"), "scroll"),
                popup.Button_PrivacyPolicy = Document("PrivacyPolicy", Localization.Localize("privacy_policy", "Privacy Policy"), "lock")),
            (popup.Button_Continue = Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward)).Object);
        // Consent has to be given by Continue, so the back button mustn't close the window.
        view.Add(new WindowSetting { backButtonCanClose = false });
        return view;
    }

    static PushButton Document(string name, string text, string icon) => Push(name, text, Tone.Quiet, height: 104, icon: icon);

    /// <summary>
    /// Stacks the buttons in the order given, with 16 units of padding on one side.
    /// </summary>
    static SceneObject Column(float spacing, params ReadOnlySpan<Button> buttons)
    {
        var column = new SceneObject("documents") { new Column { Spacing = spacing, Padding = new(0, 0, 0, 16) } };
        foreach (var button in buttons)
            column.Add(button);
        return column;
    }
}
