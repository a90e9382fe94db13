/*
 * Draws one ClubEntry, which is a member or, if Request is set, somebody asking to join.
 * ClubEntry.Of puts requests first with rank 0 and numbers the members from 1 in the order of the
 * club's list. View builds both the amounts and the answer buttons; Show decides by Request which
 * of them is seen. A tap on the row goes to the given open action, and the buttons go to Answer.
 */
using static Game.Look;

namespace Game;

/// <summary>A member of a club, or somebody who asks to become one; a tap tells more.</summary>
/// <param name="isOnCard">In a popup, which is a card itself.</param>
sealed class LeaguesUIMemberGridItem(Action<Profile> open, bool isOnCard = false) : ListRow<ClubEntry>
{
    public const float RowHeight = 150;

    readonly Shape face = isOnCard ? Field() : CardFace(44);
    readonly Label rank = Heading(size: 50, name: "rank"), name = Heading(size: 48, name: "name"), state = Paragraph(size: 34, name: "state");
    readonly Label points = Heading(size: 44, name: "points"), coins = Paragraph(size: 38, name: "coins");
    readonly Image avatar = Avatars.Member(0, 112), role = Icon("crown", 52), ticket = Icon("ticket-golden", 46);
    SceneObject gifts = null!, answers = null!;
    PushButton button = null!, accept = null!;

    protected override SceneObject View()
    {
        (name.IsRich, name.Wraps, name.Align) = (false, false, Align.Left);
        state.Align = Align.Left;
        accept = Push("Accept", "", Tone.Forward, () => Answer(true), 190, 88);
        // Amounts and answers share the right edge of the row, so they would overlap if Show
        // didn't activate exactly one of them.
        gifts = new SceneObject("gifts") { new Column { Spacing = 4, Align = Align.Right }, Amount("star", points), Amount("coin", coins) }.AtRight(36);
        answers = new SceneObject("answers") { new Row { Spacing = 14, Align = Align.Right }, accept.Object, Cross("Reject", 44).Do(() => Answer(false)).Object }.AtRight(30);
        // The tap reads Item when it happens, so it opens whomever the row shows by then.
        return new SceneObject("member")
        {
            face, (button = new() { Clicked = () => open(Item.Member) }), new ButtonSound(),
            rank.Object.At(60, 4, Anchors.Left),
            avatar.Object.At(170, 4, Anchors.Left),
            name.Object.Fill(246, 20, 320, 66),
            new SceneObject("marks") { new Row { Spacing = 12, Align = Align.Left }, role.Object, ticket.Object, state.Object }.Fill(246, 84, 320, 22),
            gifts, answers,
        };
    }

    protected override void Show(ClubEntry entry)
    {
        var member = entry.Member;
        button.Object.Name = $"Member{Index + 1}";
        face.Outline = member.ServerId == LeaguesManager.DAO!.MyProfile.ServerId ? new(8, Palette.Accent) : null;
        // The rank of a request is just a filler 0, so a mark stands there instead.
        rank.Text = entry.Request == null ? entry.Rank.ToString() : "!";
        rank.Color = entry.Request == null ? Palette.Ink : Tone.Danger.Edge;
        avatar.Sprite = Avatars.Of(member);
        name.Text = member.Name;
        role.Object.Active = member.Leads || member.IsOwn;
        // The master is asked for before the officer, and the robot is what remains. The sprite is
        // chosen even if the line above hides it.
        role.Sprite = Resources.Sprite(member.GuildMaster ? "icons/crown" : member.Officer ? "icons/medal-silver" : "icons/robot");
        ticket.Object.Active = member.hasSubscriptionActive;
        // The request is checked first, so somebody who asks to join is never called inactive or
        // given a level here.
        state.Text = entry.Request != null ? Localization.Localize("wants_to_join", "Wants to join")
            : !member.isMemberActive ? Localization.Localize("inactive_upper", "INACTIVE")
            : string.Format(Localization.Localize("member_level", "Level {0}"), member.Level);
        points.Text = MetricSystem.Abbreviate(member.leaguePoints, 3, true, false, 1000, false, false);
        coins.Text = MetricSystem.Abbreviate(member.leagueCoins, 3, true, false, 1000, false, false);
        (gifts.Active, answers.Active) = (entry.Request == null, entry.Request != null);
        // Without a known club the comparison is false, and accepting stays possible. A full club
        // locks only this button; a request can still be rejected.
        var isFull = LeaguesManager.DAO.MyGuild?.IsFull == true;
        accept.Interactable = !isFull;
        LabelOf(accept.Object).Text = isFull ? Localization.Localize("full_upper", "FULL") : Localization.Localize("accept_upper", "ACCEPT");
    }

    /// <summary>
    /// Relies on the answer buttons being active only for an entry with a request; for a member,
    /// Item.Request is null.
    /// </summary>
    void Answer(bool isAccepted) => LeaguesManager.DAO!.AnswerGuildRequest(Item.Request!, isAccepted);

    /// <summary>
    /// The icon is as large as the label's text, 44 beside the points and 38 beside the coins; a
    /// label without a size of its own gets 44.
    /// </summary>
    static SceneObject Amount(string icon, Label amount) => InRow(8, amount.Object, Icon(icon, amount.Size > 0 ? amount.Size : 44).Object);
}

/// <param name="Request">Null for a member.</param>
sealed record ClubEntry(Profile Member, int Rank, GuildJoinRequest? Request = null)
{
    /// <summary>Who asks to be let in stands before the members.</summary>
    public static List<ClubEntry> Of(Guild club) =>
        [.. club.pendingRequests.Select(request => new ClubEntry(request.Sender, 0, request)), .. club.members.Select((member, index) => new ClubEntry(member, index + 1))];
}
