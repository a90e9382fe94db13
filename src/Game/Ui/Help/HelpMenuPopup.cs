/*
 * Builds a card with help buttons above the version, the support id and the closing button. View
 * fills Rows in order: rules, privacy, then what features add through AddTo, so theirs come last.
 * Where a button leads to another popup, LeadTo also gets a function that makes a new
 * HelpMenuPopup.
 */
using varnholt.plugins;
using static Game.Look;

namespace Game;

/// <summary>The rules, the privacy policy, and what the help desk asks for: the version and the player's support id.</summary>
public sealed class HelpMenuPopup : Popup
{
    /// <summary>Where features add more ways to help.</summary>
    public readonly SceneObject Rows = InColumn(22);

    protected override SceneObject View()
    {
        // A title whose CreateRules gives null gets no button. The rules are made here, with the
        // view, and not at the click.
        if (Title.Running.CreateRules() is { } rules)
            Rows.Add(Push("HowToPlay", Localization.Localize("how_to_play_upper", "HOW TO PLAY"), Tone.Calm, () => LeadTo(rules, () => new HelpMenuPopup()), SettingsRow.Width, 130, "question-mark"));
        Rows.Add(PrivacyButton());
        Features.Tell(feature => feature.AddTo(this));
        return Card(880,
            Heading(Localization.Localize("help_upper", "HELP")),
            Rows,
            InColumn(8, Fact("version", Localization.Localize("version", "Version"), DeviceIdPlugin.GetClientVersion()), Fact("support", Localization.Localize("support_id", "Support ID"), App.Player.support)),
            Closer(Close));
    }

    NetworkedButton PrivacyButton()
    {
        var button = Push<NetworkedButton>("PrivacyPolicy", Localization.Localize("privacy_policy", "Privacy Policy").ToUpperInvariant(), Tone.Quiet, SettingsRow.Width, 130, "lock");
        // The policy is a web page, so the click reports whether there is a connection, and
        // without one a message takes its place.
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
                SharePlugin.OpenURL(PublicPage.Privacy);
            else
                LeadTo(Message.InternetRequired(), () => new HelpMenuPopup());
        };
        return button;
    }

    static Label Fact(string name, string caption, string value) => Paragraph($"{caption}: {value}", 36, name: name);
}
