/*
 * Shows the terms and the privacy policy and waits for Continue. Agree then stores the consent,
 * asks for it to be sent to the server, closes the popup and posts a notification, on which
 * UserConsentManager lets the first scene move on.
 */
using varnholt.plugins;
using static Game.Look;

namespace Game;

/// <summary>Asks the player to agree to the terms. There is no way past it but Continue.</summary>
public sealed class UserConsentPopup : Popup
{
    /// <summary>
    /// UserConsentManager observes this name without passing a handler, and has a method spelled
    /// the same, so rename both together.
    /// </summary>
    public const string GDPRConsented = "GDPRConsented";

    /// <summary>The first scene has no popups of its own.</summary>
    public override IWindowFamily? Family => base.Family ?? SystemWindowManager.Ready;
    public override bool HearsBackKey => false;

    protected override SceneObject View() => Card(880,
        Icon("wave", 150),
        Heading(Localization.Localize("welcome_upper", "WELCOME!")),
        Paragraph(Localization.Localize("consent_explanation", "Please read our terms and how we treat your data. By continuing you agree to both.")),
        InColumn(20,
            Document("TermsOfService", Localization.Localize("terms_of_service", "Terms of Service"), "scroll", () => PublicPage.Terms),
            Document("PrivacyPolicy", Localization.Localize("privacy_policy", "Privacy Policy"), "lock", () => PublicPage.Privacy)),
        Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Agree));

    /// <summary>
    /// The address comes as a function, so it is looked up when the button is tapped and not when
    /// the popup is built.
    /// </summary>
    static PushButton Document(string name, string text, string icon, Func<string> address) =>
        Push(name, text, Tone.Quiet, () => SharePlugin.OpenURL(address()), height: 104, icon: icon);

    void Agree()
    {
        var properties = App.Player.Properties;
        properties.gdprConsent = true;
        // Written to the preferences first, so the consent is kept even when there is no server
        // handler to flush it.
        properties.Save(writePrefs: true);
        ServerHandler.Instance?.RequestDataFlush(immediate: true, reset: false);
        Close();
        NotificationCenter.DefaultCenter.PostNotification(this, GDPRConsented);
    }
}
