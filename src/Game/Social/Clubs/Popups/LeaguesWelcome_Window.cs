/*
 * Greets the player in a new club with a row of five faces and offers a tour. The faces are those
 * of other members as far as there are any; both buttons close the window, and the tour is opened
 * first.
 */
using static Game.Look;

namespace Game;

/// <summary>The members of the club that the player has just joined say hello.</summary>
public sealed class LeaguesWelcome_Window : Popup
{
    const int Faces = 5;

    public required Guild Club;

    public static LeaguesWelcome_Window Example() => new() { Club = new() { Name = "Word Friends" } };

    protected override SceneObject View()
    {
        // The player is left out, as the greeting comes from the others.
        var others = Club.members.Where(member => member.ServerId != LeaguesManager.DAO?.MyProfile.ServerId).OrderBy(member => member.UseFacebook).Take(Faces).Select(Avatars.Of).ToList();
        // Fills the row with random pictures: with two other members three are added, and a club
        // without others, as in Example, gets five.
        while (others.Count < Faces)
            others.Add(Avatars.OfMember(SocialManager.GetRandomAvatarID()));
        return Card(900,
            Avatars.Club(Club.AvatarId, 200).Object,
            Heading(Localization.Localize("welcome_upper", "WELCOME!")).Object,
            InRow(16, [.. others.Select(face => Avatars.View(face, 130).Object)]),
            Paragraph(string.Format(Localization.Localize("club_welcome_info", "The team members of {0} welcome you to the club!"), RichText.Escape(Club.Name))).Object,
            Choices(28,
                Push("Skip", Localization.Localize("skip_upper", "SKIP"), Tone.Quiet, Close, 340, 130),
                Push("Tour", Localization.Localize("take_tour_upper", "TAKE A TOUR"), Tone.Forward, () => LeadOn(new LeaguesTutorial_Window()), 400, 130)));
    }

    void LeadOn(Popup next)
    {
        Popups.OpenNext(next);
        Close();
    }
}
