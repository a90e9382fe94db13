/*
 * Shows the player's own club on two cards, one about the club and one about its season. View
 * builds the tree once from the labels, emblem and meter held in fields, and makes the race track
 * there; Refresh later writes club data into those same objects, so it relies on View having run.
 * The numbers come from Data.MyGuild and Data.MyProfile, and the track also needs the clubs in the
 * player's tier.
 */
using static Game.Look;

namespace Game;

/// <summary>The player's club: its level, and how it does in this season.</summary>
public sealed class MyClubSheet : ClubSheet
{
    /// <summary>
    /// The difference is the cards' side padding: (1010 - 890) / 2 = 60 on each side. Inner equals
    /// the width of RaceTrack, which therefore just fits.
    /// </summary>
    const float Width = 1010, Inner = 890;

    readonly Label name = Heading(size: 64, name: "name"), tier = Heading(size: 46, name: "tier"), motto = Paragraph(size: 38, name: "motto");
    readonly Label level = Heading(size: 50, name: "level"), members = Heading(size: 46, name: "members");
    readonly Label points = Heading(size: 84, name: "points"), sum = Paragraph(size: 42, name: "sum"), ranks = Paragraph(size: 44, color: Palette.Ink, name: "ranks"), mine = Paragraph(size: 42, name: "mine");
    readonly Image emblem = Avatars.Club(0, 190);
    readonly Meter progress = Meter.View("progress", 330, 54);
    RaceTrack track = null!;

    protected override SceneObject View()
    {
        // Name and tier stay on one line each; the comparison lets the motto alone wrap.
        foreach (var line in new[] { name, tier, motto })
            (line.Align, line.Wraps) = (Align.Left, line == motto);
        (level.Size, level.Wraps, members.Size, members.Wraps) = (50, false, 46, false);
        (name.IsRich, motto.IsRich) = (false, false);
        (motto.Size, motto.MaxSize, motto.MinSize) = (0, 38, 29);
        // Beside the emblem's 190, these 560 leave 140 of Inner for the options button and the
        // gaps.
        name.Object.Size = new(560, 80);
        tier.Object.Size = new(560, 56);
        motto.Object.Size = new(560, 100);
        track = RaceTrack.View();
        return new SceneObject("Club")
        {
            new ScrollView(),
            new SceneObject("content")
            {
                new Column { Spacing = 26, Padding = new(0, 6, 0, 60), Align = Align.Top },
                Part("about",
                    InRow(28, emblem, InColumn(4, name, tier, motto), Disc("Options", "gear", 54).Do(() => Popups.Open(new LeaguesUI_OptionsWindow()))),
                    InRow(26, level, progress, InRow(10, Icon("home", 56), members), Disc("Contribute", "coin", 52).Do(() => Popups.Open(new ClubLevelContribution_Window())))),
                Part("season",
                    SeasonCountdown(),
                    points, sum,
                    Push("RaiseMultiplier", Localization.Localize("raise_multiplier_upper", "RAISE MULTIPLIER"), Tone.Action, () => Popups.Open(new ClubMultiplierPopup()), 600, 120, "growth"),
                    track,
                    ranks, mine),
            },
        }.Fill();
    }

    protected override void Refresh()
    {
        // Without a club the sheet keeps whatever it showed before.
        if (Data.MyGuild is not { } club)
            return;
        emblem.Sprite = Avatars.OfClub(club.AvatarId);
        (name.Text, tier.Text, motto.Text) = (club.Name, GuildTiers.NameOf(club.tier), club.Motto.Length > 0 ? club.Motto : " ");
        level.Text = string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), club.guildLevel);
        members.Text = $"{club.MemberCount}/{club.maximumMembers}";
        var (given, wanted) = club.LevelProgress;
        progress.Show(given, wanted);
        // Must follow Show, so that the full bar and its text replace the plain count for a club
        // that can't rise further.
        if (club.IsAtTop)
            (progress.Share, progress.Text) = (1, Localization.Localize("max_level", "MAX LEVEL"));

        points.Text = string.Format(Localization.Localize("club_points", "{0} points"), LocalNumbers.Show(club.LeaguePointsFinal));
        // The format drops trailing zeros: a multiplier of 1.50 reads "x 1.5", and 2.00 reads "x
        // 2".
        sum.Text = $"{LocalNumbers.Show(club.LeaguePoints)}  x {club.LeaguePointsMultiplier:0.##}";
        // A place of 0 or less leaves out the player's half of the line below, while a club rank
        // under 1 is shown as 1.
        var place = club.GetRankInGuildById(Data.MyProfile.ServerId);
        ranks.Text = $"{Localization.Localize("club_rank_upper", "CLUB RANK")}  <b>{Ordinal.GetOrdinalFormat(Math.Max(1, club.rank))}</b>"
            + (place > 0 ? $"   ·   {Localization.Localize("you_upper", "YOU")}  <b>{Ordinal.GetOrdinalFormat(place)}</b> {Localization.Localize("position_in_club", "IN CLUB")}" : "");
        mine.Text = string.Format(Localization.Localize("my_season_points", "You won {0} of these points"), LocalNumbers.Show(Data.MyProfile.leaguePoints))
            + (Manager.PointsUnderWay > 0 ? "\n" + string.Format(Localization.Localize("points_under_way", "{0} more are on their way"), LocalNumbers.Show(Manager.PointsUnderWay)) : "");
        // RaceTrack.PlaceOf reads the first and last club, so an empty list mustn't get there.
        // Until clubs arrive the track stays as it was.
        if (Data.GuildsInMyTier.Count > 0)
            track.Show(Data.GuildsInMyTier, club);
    }

    static SceneObject Part(string name, params ReadOnlySpan<SceneObject?> parts)
    {
        var card = new SceneObject(name) { CardFace(56), new Column { Spacing = 24, Padding = new((Width - Inner) / 2, 40), Align = Align.Center } };
        card.Width = Width;
        foreach (var part in parts)
            card.Add(part);
        return card;
    }
}
