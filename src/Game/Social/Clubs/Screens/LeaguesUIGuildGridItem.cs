/*
 * Draws one club as a list row, in a ranking or in a list of clubs to look at. View places the
 * parts once, and Show fills them for a club, setting each mark both on and off so that the row
 * can take another club later. Open reads the current Item.
 */
using static Game.Look;

namespace Game;

/// <summary>A club in a list; a tap tells more of it.</summary>
/// <param name="isRanking">Shows the place, the points and what becomes of the club; otherwise its tier and members.</param>
/// <param name="isOnCard">In a popup, which is a card itself.</param>
sealed class LeaguesUIGuildGridItem(bool isRanking = false, bool isOnCard = false) : ListRow<Guild>
{
    public const float RowHeight = 164;

    /// <summary>
    /// Ranks 1 and 2 rise, 12 and below fall, and 3 to 11 stay, apart from the limits that Show
    /// sets at both ends of the tiers.
    /// </summary>
    const int LastToRise = 2, FirstToFall = 12;

    readonly Shape face = isOnCard ? Field() : CardFace(44);
    readonly Label rank = Heading(size: 60, name: "rank"), name = OneLine(50, "name"), tier = OneLine(36, "tier"), members = Heading(size: 42, name: "members");
    readonly Image emblem = Avatars.Club(0, 124), own = Icon("robot", 48), closed = Icon("lock", 44), arrow = Icon("arrow-up", 40);

    /// <summary>The tier that the ranking was played in; null for that of each club.</summary>
    public int? Tier { get; init; }

    PushButton button = null!;

    protected override SceneObject View()
    {
        // Players choose the names, so tags in them are shown as typed and not applied.
        name.IsRich = false;
        members.Align = Align.Right;
        members.Wraps = false;
        // Rank and arrow are placed only in a ranking, and the rest moves over for them: the
        // emblem stands at 192 instead of 92.
        var left = isRanking ? 100 : 0;
        return new SceneObject("club")
        {
            face, (button = new() { Clicked = Open }), new ButtonSound(),
            isRanking ? rank.Object.At(68, 14, Anchors.Left) : null,
            isRanking ? arrow.Object.At(68, -44, Anchors.Left) : null,
            emblem.Object.At(left + 92, 4, Anchors.Left),
            name.Object.Fill(left + 172, 22, 250, 74),
            tier.Object.Fill(left + 172, 92, 250, 26),
            new SceneObject("marks") { new Row { Spacing = 10, Align = Align.Right }, own.Object, closed.Object, members.Object }.AtRight(36),
        };
    }

    protected override void Show(Guild club)
    {
        var isMine = club.ServerId == LeaguesManager.DAO!.MyProfile.GuildServerId;
        button.Object.Name = $"Club{Index + 1}";
        face.Outline = isMine ? new(8, Palette.Accent) : null;
        emblem.Sprite = Avatars.OfClub(club.AvatarId);
        name.Text = club.Name;
        own.Object.Active = club.IsOwn;
        closed.Object.Active = !isRanking && club.InviteRequired;
        members.Text = isRanking ? LocalNumbers.Show(club.LeaguePointsFinal) : $"{club.MemberCount}/{club.maximumMembers}";
        var isInvited = !isRanking && LeaguesManager.DAO.GuildsInvited.Contains(club);
        // The given tier goes first, since the club may be in another one by now: with Tier 3 and
        // club.tier 2, arrow and reward are those of tier 3.
        var played = Tier ?? club.tier;
        // The highest tier has the smallest number. Second place there doesn't rise, and twelfth
        // place in the lowest tier doesn't fall, so both get neither arrow nor colour.
        var (rises, falls) = (club.rank <= LastToRise && played > GuildTiers.Highest, club.rank >= FirstToFall && played < GuildTiers.Lowest);
        rank.Text = club.rank.ToString();
        rank.Color = rises ? Palette.Green : falls ? Tone.Danger.Edge : Palette.Ink;
        arrow.Object.Active = isRanking && (rises || falls);
        arrow.Color = rank.Color;
        // The icon points up, so a half turn makes it the arrow for a fall.
        arrow.Object.Rotation = falls ? 180 : 0;
        // A ranking shows the reward for the tier played and the rank. Elsewhere an invitation
        // takes the place of the tier's name.
        tier.Text = isRanking ? string.Format(Localization.Localize("club_season_reward", "{0} coins each"), LocalNumbers.Show(LeaguesEconomy.GetSeasonReward(played, club.rank))) : isInvited ? Localization.Localize("club_invites_you", "Invites you!") : GuildTiers.NameOf(club.tier);
        tier.Color = isInvited ? Palette.DeepAccent : Palette.SoftInk;
    }

    void Open()
    {
        if (Item.ServerId != LeaguesManager.DAO!.MyProfile.GuildServerId)
            Popups.Open(new ClubInfo_Window { Club = Item });
    }

    static Label OneLine(float size, string name)
    {
        var label = Heading(size: size, name: name);
        (label.Wraps, label.Align) = (false, Align.Left);
        return label;
    }
}
