/*
 * Shows one player's card: name, picture, numbers, club, and the buttons that fit the viewer's
 * rank. View builds every part once, and Refresh fills, shows or hides them from the latest data.
 * Shown only says whom the card is about; Now and Request look up the current state by server id.
 * Actions that lead elsewhere get Again as their way back, while answers, promotions and removals
 * close the card.
 */
using static Game.Look;

namespace Game;

/// <summary>A member's card. On the player's own the name and the picture can be changed; on others stands what the player's rank allows.</summary>
public sealed class Profile_Window : ClubPopup
{
    const float Width = 900;

    public required Profile Shown;

    /// <summary>Where features add what players can do with their own card.</summary>
    public readonly SceneObject Rows = InColumn(20);

    readonly Label name = Heading(size: 70, name: "name"), state = Paragraph(size: 42, name: "state"), club = Heading(size: 48, name: "club"), tier = Heading(size: 40, name: "tier");
    readonly Label iq = Heading(size: 56, name: "iq"), golden = Heading(size: 56, name: "golden"), points = Heading(size: 56, name: "points");
    readonly Image avatar = Avatars.Member(0, 240), emblem = Avatars.Club(0, 130);
    SceneObject clubGroup = null!, noClub = null!, answers = null!;
    PushButton editAvatar = null!, kick = null!, promote = null!, demote = null!, accept = null!;

    public static Profile_Window Example() => new() { Shown = new() { Name = "Clever Koala" } };

    /// <summary>
    /// Compares ids and not objects, because Shown may be an older copy of the profile.
    /// </summary>
    bool IsMe => Shown.ServerId == Data.MyProfile.ServerId;

    /// <summary>As the server last told it.</summary>
    Profile Now => IsMe ? Data.MyProfile : Data.MyGuild?.members.Find(member => member.ServerId == Shown.ServerId) ?? Shown;

    /// <summary>
    /// Null without a club, or when this player hasn't asked to join it.
    /// </summary>
    GuildJoinRequest? Request => Data.MyGuild?.pendingRequests.Find(request => request.Sender.ServerId == Shown.ServerId);

    protected override SceneObject View()
    {
        (name.IsRich, name.Wraps, club.IsRich, club.Wraps) = (false, false, false, false);
        // The player's own name is narrower, to leave room for the pencil beside it.
        name.Object.Width = IsMe ? 600 : 740;
        club.Object.Width = 480;
        clubGroup = new SceneObject("clubGroup") { Field(), new Row { Spacing = 26, Padding = new(30, 22), Align = Align.Center }, new PushButton { Clicked = ShowClub }, new ButtonSound(), emblem.Object, InColumn(6, club.Object, tier.Object) };
        noClub = Paragraph(Localization.Localize("no_club", "In no club yet"), name: "noClub").Object;
        kick = Push("Kick", Localization.Localize("kick_upper", "REMOVE"), Tone.Danger, Kick, 330, 120);
        promote = Push("Promote", Localization.Localize("promote_upper", "PROMOTE"), Tone.Forward, () => SetOfficer(true), 330, 120);
        demote = Push("Demote", Localization.Localize("demote_upper", "DEMOTE"), Tone.Calm, () => SetOfficer(false), 330, 120);
        editAvatar = Disc("EditAvatar", "pencil", 50).Do(ChooseAvatar);
        accept = Push("AcceptMember", Localization.Localize("accept_upper", "ACCEPT"), Tone.Forward, () => Answer(true), 330, 120);
        answers = Choices(28, Push("RejectMember", Localization.Localize("reject_upper", "REJECT"), Tone.Quiet, () => Answer(false), 330, 120), accept);
        // Must come before the card is built: Rows is placed only if it has children by then.
        if (IsMe)
            Features.Tell(feature => feature.AddTo(this));
        return Card(Width,
            IsMe ? InRow(0, avatar.Object, editAvatar.Object) : avatar.Object,
            IsMe ? InRow(18, name.Object, Disc("EditName", "pencil", 46).Do(ChangeName).Object) : name.Object,
            state.Object,
            InRow(26, Words(), Fact(GoldenCurrencyName.Icon, golden), Fact("star", points)),
            clubGroup,
            noClub,
            InRow(28, kick.Object, promote.Object, demote.Object),
            answers,
            Rows.Children.Count > 0 ? Rows : null,
            Closer(Close));
    }

    protected override void Refresh()
    {
        // Now searches the member list at each call, so it is read once and the whole Refresh
        // works with the same member.
        var (member, me, mine) = (Now, Data.MyProfile, Data.MyGuild);
        avatar.Sprite = IsMe ? Avatars.Mine : Avatars.Of(member);
        // With a Facebook picture there is nothing to choose, so the pencil goes.
        editAvatar.Object.Active = FacebookPlugin.MyPicture == null;
        name.Text = IsMe ? SocialManager.ProfileName : member.Name;
        // Null both for a player without a club and for a club that isn't loaded yet; OnStarted
        // asks for the latter.
        var home = Data.GetGuild(member.GuildServerId);
        var role = member.GuildMaster ? Localization.Localize("leader_upper", "LEADER") : member.Officer ? Localization.Localize("co_leader_upper", "CO-LEADER") : null;
        // 0 stands for no rank and leaves the place out of the text below.
        var rank = home?.GetRankInGuildById(member.ServerId) ?? 0;
        // OfType drops the nulls, so no separator is left over. A leader at level 12 reads "LEVEL
        // 12  ·  LEADER" with the place on a new line; without a role the place follows on the
        // same line.
        state.Text = string.Join("  ·  ", new[]
        {
            string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), LocalNumbers.Show(IsMe ? App.Meta.PlayerLevel : member.Level)),
            role,
            home == null || IsMe ? null : !member.isMemberActive ? Localization.Localize("inactive_upper", "INACTIVE") : null,
        }.OfType<string>())
            + (rank > 0 ? $"{(role == null ? "  ·  " : "\n")}{Ordinal.GetOrdinalFormat(rank)} {Localization.Localize("position_in_club", "IN CLUB")}" : "")
            + (member.IsOwn ? "\n" + Localization.Localize("own_member", "played by the game") : "");
        iq.Text = WordIQManager.FormatPoints(member.WordIQ);
        // The player's own count comes from the currency itself, that of others from their
        // profile.
        golden.Text = LocalNumbers.Show(IsMe ? Currency.Golden.Count : member.goldenCurrency);
        points.Text = LocalNumbers.Show(member.leaguePoints);

        // Someone who has asked to join shows the answer buttons, if the viewer leads, and not the
        // line about having no club.
        var request = Request;
        (clubGroup.Active, noClub.Active, answers.Active) = (home != null, home == null && request == null, request != null && me.Leads);
        if (home != null)
            (emblem.Sprite, club.Text, tier.Text) = (Avatars.OfClub(home.AvatarId), home.Name, GuildTiers.NameOf(home.tier));
        // Off when the club is full, and also when there is none.
        accept.Interactable = mine is { IsFull: false };

        // Someone else in the same club; without this none of the three buttons below appears.
        var isMate = mine != null && !IsMe && member.GuildServerId == mine.ServerId;
        // && binds tighter than ||: the guild master manages every mate, an officer only those who
        // don't lead.
        var manages = isMate && (me.GuildMaster || me.Officer && !member.Leads);
        // A member who doesn't lead can still remove a mate who is inactive.
        kick.Object.Active = manages || isMate && !me.Leads && !member.isMemberActive;
        // Promote and demote are for the guild master alone, and never both at once, as they
        // depend on the same Officer flag.
        promote.Object.Active = manages && me.GuildMaster && !member.Officer;
        demote.Object.Active = manages && me.GuildMaster && member.Officer;
        // The parent is the row of all three buttons. Promote and demote both need manages, which
        // also shows kick, so without kick the row is empty and is hidden with its space.
        kick.Object.Parent!.Active = kick.Object.Active;
    }

    protected override void OnStarted()
    {
        // An id below zero counts as no club. Otherwise the club is asked for only if it isn't
        // known yet.
        if (Shown.GuildServerId >= 0 && Data.GetGuild(Shown.GuildServerId) == null)
            Data.GetGuildAndMembers(Shown.GuildServerId);
    }

    static SceneObject Fact(string icon, Label amount)
    {
        amount.Wraps = false;
        var fact = new SceneObject("fact") { Field(), new Column { Spacing = 4, Padding = new(16, 18), Align = Align.Center }, Icon(icon, 84).Object, amount.Object };
        fact.Width = 240;
        return fact;
    }

    /// <summary>Opens the player's own words, or what they are all about. Not every title counts them.</summary>
    SceneObject? Words()
    {
        // Without the manager there is no such number to show; the row is then built from the
        // other two facts.
        if (WordIQManager.Instance == null)
            return null;
        var fact = Fact("brain", iq);
        fact.Name = "WordIQ";
        fact.Add(new PushButton { Clicked = () => LeadTo(IsMe ? new WordIQFoundWordsMenu() : new WordIQInfoPopup(), Again) });
        fact.Add(new ButtonSound());
        return fact;
    }

    /// <summary>The player's own is what the screen shows anyway.</summary>
    void ShowClub()
    {
        // For the player's own club, or one that isn't known, the card just closes.
        if (Data.GetGuild(Now.GuildServerId) is { } home && home != Data.MyGuild)
            LeadTo(new ClubInfo_Window { Club = home }, Again);
        else
            Close();
    }

    /// <summary>
    /// Gives the inherited check a way back to this card, so that callers needn't build one.
    /// </summary>
    public Action IfConnected(Action clicked) => IfConnected(clicked, Again);

    /// <summary>
    /// Reads Now when the way back is taken, so the new card starts from the latest profile.
    /// </summary>
    Popup Again() => new Profile_Window { Shown = Now };

    void ChooseAvatar() => LeadTo(new ChoosePicturePopup
    {
        Title = Localization.Localize("choose_avatar_upper", "YOUR PICTURE"), Count = Avatars.Members, Picture = Avatars.OfMember, Current = SocialManager.AvatarID, Chosen = MyProfile.SetAvatar,
    }, Again);

    void ChangeName() => LeadTo(new ChangeNamePopup(), Again);

    void Answer(bool isAccepted)
    {
        // The request may have gone since the card was drawn; then there is nothing to answer and
        // the card only closes.
        if (Request is { } request)
            Data.AnswerGuildRequest(request, isAccepted);
        Close();
    }

    void SetOfficer(bool isOfficer)
    {
        // Kept for the answer, which can come after the card has closed, so that the message names
        // the member as of the tap.
        var member = Now;
        Data.SetOfficer(member, isOfficer, isDone =>
        {
            if (isDone)
                Popups.OpenNext(new MessageFlyout
                {
                    Text = string.Format(isOfficer
                        ? Localization.Localize("member_promoted_co_leader", "{0} promoted to Co-Leader!")
                        : Localization.Localize("member_no_longer_co_leader", "{0} is no longer a Co-Leader!"), RichText.Escape(member.Name)),
                });
        });
        Close();
    }

    void Kick()
    {
        // Both answers below use this member, whatever becomes of the club's list while the
        // question is open.
        var member = Now;
        // The club is surely there when the button shows, since only mates get it. Cancel opens a
        // new card, because this one closes below without waiting for the answer.
        Popups.OpenNext(new Message
        {
            Text = string.Format(Localization.Localize("confirm_kick_member_from_club", "Are you sure you want to kick {0} from {1}?"), RichText.Escape(member.Name), RichText.Escape(Data.MyGuild!.Name)),
            Answers = { new(Localization.Localize("cancel_upper", "CANCEL"), () => Popups.OpenNext(new Profile_Window { Shown = member })), new(Localization.Localize("yes_kick_UPPER", "YES, KICK"), () => Data.RemoveGuildMember(member)) },
        });
        Close();
    }
}
