/*
 * Builds the settings as one card: toggles, buttons that lead on, and version and support ID at
 * the bottom. Way makes the buttons alike. Rules and odds go through LeadTo with a function that
 * makes new settings, while help, quit and home call the platform or the app directly.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>Sound and music, the rules of the money, help, and the way out.</summary>
public sealed class RubblonSettingsPopup : Popup
{
    protected override SceneObject View()
    {
        // Decides the last button: the lobby offers to quit the program, any other scene to go
        // home. It is read once, when the view is built.
        var isInLobby = App.Meta.getActiveSceneType() == SceneType.Lobby;
        // The odds open for the kind of card played last, or for the enum's zero value when none
        // has been played.
        return Card(880,
            Heading(Localization.Localize("settings_upper", "SETTINGS")),
            InColumn(20, SettingToggle.Sound(), SettingToggle.Music()),
            Way("Rules", Localization.Localize("rvk_rules_upper", "RULES"), "question-mark", Tone.Calm, () => LeadTo(Rules(), () => new RubblonSettingsPopup())),
            Way("Support", Localization.Localize("rvk_support_upper", "SUPPORT"), "speech", Tone.Calm, HelpshiftPlugin.ShowFAQs),
            Way("Odds", Localization.Localize("rvk_odds_upper", "THE ODDS"), "info", Tone.Calm, () => LeadTo(new RubblonOddsPopup { Type = RubblonGameController.Instance.LastPlayed ?? default }, () => new RubblonSettingsPopup())),
            isInLobby ? Way("Quit", Localization.Localize("quit_upper", "QUIT"), "door", Tone.Quiet, App.Quit) : Way("Home", Localization.Localize("home_upper", "HOME"), "home", Tone.Quiet, GoHome),
            InColumn(8,
                Paragraph($"{Localization.Localize("version", "Version")}: {DeviceIdPlugin.GetClientVersion()}", 34, name: "version"),
                Paragraph($"{Localization.Localize("support_id", "Support ID")}: {App.Player.support}", 34, name: "support")),
            Closer(Close));
    }

    /// <summary>
    /// The name identifies the button and isn't translated; the text is what the player reads.
    /// </summary>
    static PushButton Way(string name, string text, string icon, Tone tone, Action clicked) => Push(name, text, tone, clicked, SettingsRow.Width, 124, icon);

    void GoHome()
    {
        // The popup goes first, since the call after it leaves the scene it was opened in.
        Close();
        App.Meta.OnClickHome();
    }

    /// <summary>
    /// The least payout is put behind the third text, so a translation of it has to end where the
    /// number belongs. The number is in whole dollars: 5050 cents show as 50. It is the same figure
    /// that the cash-out popup compares the bank with, so rule and button agree.
    /// </summary>
    static Message Rules() => new()
    {
        Title = Localization.Localize("rvk_rules_upper", "RULES"),
        Text = string.Join("\n\n",
            Localization.Localize("rvk_rules_1", "All scratch card winnings go into your Bank"),
            Localization.Localize("rvk_rules_2", "You may always convert Bank balance to Scratch Cash and play additional scratch cards"),
            Localization.Localize("rvk_rules_3", "To cash out your Bank for real cash, you must have an ID verified account and a Bank balance above $") + RubblonEcon.Current.LeastPayout,
            Localization.Localize("rvk_rules_4", "\"Real cash\" is part of the game: all of it is play money, and nobody is ever paid")),
        HasCross = true,
    };
}
