/*
 * Offers a member the ways to learn about, support, edit or leave the club. Each button opens its
 * window and closes this one. Editing is offered only to the guild master, which is decided once,
 * when the view is built.
 */
using static Game.Look;

namespace Game;

/// <summary>What a member can do with the club.</summary>
public sealed class LeaguesUI_OptionsWindow : ClubPopup
{
    protected override bool NeedsClub => true;

    protected override SceneObject View() => Card(760,
        Heading(Localization.Localize("club_upper", "CLUB")),
        Row("Info", "club_info_upper", "HOW CLUBS WORK", Tone.Calm, () => Popups.OpenNext(new LeaguesHelp_Window())),
        Row("Give", "contribute_upper", "CONTRIBUTE", Tone.Calm, () => Popups.OpenNext(new ClubLevelContribution_Window())),
        LeaguesManager.DAO?.MyProfile.GuildMaster == true ? Row("Edit", "edit_club_upper", "EDIT CLUB", Tone.Calm, () => Popups.OpenNext(new ClubEdit_Window())) : null,
        Row("Leave", "leave_club_upper", "LEAVE CLUB", Tone.Danger, ClubMoves.Leave),
        Closer(Close));

    /// <summary>
    /// Takes the key and the English text apart, so that each button is localized here, and adds
    /// the closing that all of them share.
    /// </summary>
    SceneObject Row(string name, string key, string text, Tone tone, Action open) => Push(name, Localization.Localize(key, text), tone, () =>
    {
        open();
        Close();
    }, 600, 130).Object;
}
