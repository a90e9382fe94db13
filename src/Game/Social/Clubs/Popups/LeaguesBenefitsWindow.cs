/*
 * Invites the player to join a club, with one button to the explanation and one to the clubs
 * screen. The explanation gets a way back that builds this window anew.
 */
using static Game.Look;

namespace Game;

/// <summary>What a player without a club has just missed, and the way to one.</summary>
public sealed class LeaguesBenefitsWindow : Popup
{
    protected override SceneObject View() => Card(900,
        Shining("shield", 220),
        Heading(Localization.Localize("join_a_club_upper", "JOIN A CLUB!")),
        Paragraph(string.Format(Localization.Localize("league_benefit_info", "Free Coins each day when earning first {0}"), App.Meta.GetGoldenCurrencyName())),
        Choices(28,
            Push("MoreInfo", Localization.Localize("more_info_upper", "MORE INFO"), Tone.Quiet, () => LeadTo(new LeaguesHelp_Window(), () => new LeaguesBenefitsWindow()), 350, 130),
            Push("JoinAClub", Localization.Localize("join_club", "JOIN CLUB"), Tone.Forward, Join, 400, 130)),
        Closer(Close));

    void Join()
    {
        // The window may stand above the clubs screen already; then closing is enough and no
        // second one is opened.
        if (!ClubsScreen.IsOpen)
            FeatureScreens.Open(new ClubsScreen());
        Close();
    }
}
