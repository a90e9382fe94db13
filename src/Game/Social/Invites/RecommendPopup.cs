/*
 * Asks a long-time player to invite friends, and leads to the Invite popup or, when offline, to a
 * message about the connection. It stores no answer: InviteManager.Recommend has counted and saved
 * the showing before it opens this, so every way out is equal for the next recommendation.
 */
using static Game.Look;

namespace Game;

/// <summary>Asks somebody who has played for long whether friends would like the game, too.</summary>
public sealed class RecommendPopup : Popup
{
    protected override SceneObject View()
    {
        var invite = Push<NetworkedButton>("Invite", Localization.Localize("invite_friends_upper", "INVITE FRIENDS"), Tone.Forward, 700);
        invite.OnConnectionClick = isConnected =>
        {
            Popups.OpenNext<Popup>(isConnected ? new Invite() : Message.InternetRequired());
            Close();
        };
        return Card(880,
            Shining("heart", 190),
            Heading(Localization.Localize("recommend_upper", "ENJOYING YOURSELF?")),
            Paragraph(string.Format(Localization.Localize("recommend_info", "Tell your friends about {0}, and find words together!"), App.Configuration.appConfig.gameName)),
            invite.Object,
            Push("NotNow", Localization.Localize("not_now_upper", "NOT NOW"), Tone.Quiet, Close, height: 116),
            Closer(Close));
    }
}
