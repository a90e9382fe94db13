/*
 * Shows one club, given by the caller, with its members, its demands and the buttons to join or to
 * turn down an invitation. The window asks for the club and its members when it starts and keeps
 * asking while Refresh, run by the base class, puts what is known into the labels and the list.
 * Join and Ignore pass the choice on and close the card without waiting for an answer.
 */
using static Game.Look;

namespace Game;

/// <summary>A club that isn't the player's: who is in it, what it asks for, and the way in.</summary>
public sealed class ClubInfo_Window : ClubPopup
{
    const float Width = 980, ListHeight = 640;
    const float BetweenLooks = 50;

    public required Guild Club;

    readonly Label name = Heading(size: 70, name: "name"), facts = Paragraph(size: 42, name: "facts"), requirement = Paragraph(size: 42, name: "requirement");
    LongList<ClubEntry> list = null!;
    PushButton join = null!, ignore = null!;

    /// <summary>
    /// Looked up at each use, so an invitation that comes or goes while the card is open counts at
    /// the next Refresh.
    /// </summary>
    bool IsInvited => Data.GuildsInvited.Contains(Club);

    public static ClubInfo_Window Example() => new() { Club = new() { Name = "Word Friends", Motto = "One word at a time", MemberCount = 1, maximumMembers = 10, members = { new() { Name = "Ada" } } } };

    protected override SceneObject View()
    {
        (name.IsRich, name.Wraps, name.Align) = (false, false, Align.Left);
        var motto = Paragraph(Club.Motto, 42, name: "motto");
        // As with the name, tags in a motto then show as plain characters and can't style the
        // card.
        motto.IsRich = false;
        list = LongList<ClubEntry>.View(LeaguesUIMemberGridItem.RowHeight, () => new LeaguesUIMemberGridItem(Show, isOnCard: true));
        list.Object.Size = new(Width - 80, ListHeight);
        var note = Paragraph(Localization.Localize("own_club_note", "A club of the game's own, for company"), 36);
        note.Wraps = false;
        join = Push("Join", Localization.Localize("join_club", "JOIN CLUB"), Tone.Forward, Join, 560, 136);
        ignore = Push("Ignore", Localization.Localize("ignore_upper", "IGNORE"), Tone.Quiet, Ignore, 300, 136);
        name.Object.Width = 680;
        return Card(Width,
            InRow(30, Avatars.Club(Club.AvatarId, 150).Object, name.Object),
            Club.Motto.Length > 0 ? motto.Object : null,
            Club.IsOwn ? InRow(14, Icon("robot", 54), note) : null,
            facts.Object,
            list.Object,
            requirement.Object,
            InRow(24, ignore.Object, join.Object),
            Closer(Close));
    }

    protected override void OnStarted() => Ask();

    /// <summary>
    /// Asks once and then books its own next call, so one call from OnStarted keeps the card up to
    /// date.
    /// </summary>
    void Ask()
    {
        Data.GetGuildAndMembers(Club.ServerId);
        After(BetweenLooks, Ask);
    }

    protected override void Refresh()
    {
        var me = Data.MyProfile;
        name.Text = Club.Name;
        // The no-break spaces keep each number on one line with its word.
        facts.Text = $"{GuildTiers.NameOf(Club.tier)}\n{Club.MemberCount}/{Club.maximumMembers}\u00a0{Localization.Localize("members_upper", "MEMBERS")}  ·  {LocalNumbers.Show(Club.LeaguePointsFinal)}\u00a0{Localization.Localize("points_lower", "points")}";
        list.Follow(ClubEntry.Of(Club));
        // Having just as much as is asked is enough: with 200 required, 199 turns the line to the
        // danger colour and 200 doesn't.
        var (isMet, isRequested) = (Currency.Golden.Count >= Club.requiredGolden, me.PendingGuildId == Club.ServerId);
        requirement.Object.Active = Club.requiredGolden > 0;
        requirement.Text = string.Format(Localization.Localize("club_asks_for", "For players with {0} {1}"), LocalNumbers.Show(Club.requiredGolden), App.Meta.GetGoldenCurrencyName());
        requirement.Color = isMet ? Palette.SoftInk : Tone.Danger.Edge;
        // An invitation doesn't lift the golden requirement, nor does it make room in a full club.
        join.Interactable = isMet && !isRequested && !Club.IsFull;
        ignore.Object.Active = IsInvited;
        join.Object.Active = Club.ServerId != me.GuildServerId;
        // The first case that fits wins. A full club says so even to an invited player, and the
        // two request texts are left for clubs that want a request from a player they haven't
        // invited.
        LabelOf(join.Object).Text = Club.IsFull ? Localization.Localize("club_full", "Club is full!")
            : !Club.InviteRequired || IsInvited ? Localization.Localize("join_club", "JOIN CLUB")
            : isRequested ? Localization.Localize("requested_upper", "REQUESTED")
            : Localization.Localize("request_join", "REQUEST JOIN");
    }

    void Join()
    {
        // ClubMoves opens the question or the waiting window itself, so this card needn't stay for
        // it.
        ClubMoves.Join(Club, IsInvited);
        Close();
    }

    void Ignore()
    {
        Data.RespondToClubInvite(Club, accepted: false);
        Close();
    }

    void Show(Profile member) => LeadTo(new Profile_Window { Shown = member }, () => new ClubInfo_Window { Club = Club });
}
