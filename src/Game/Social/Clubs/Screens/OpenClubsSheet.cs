using static Game.Look;

namespace Game;

/// <summary>Clubs that would take the player; those that invited them stand first.</summary>
sealed class OpenClubsSheet : ClubSheet
{
    LongList<Guild> list = null!;

    protected override SceneObject View()
    {
        list = LongList<Guild>.View(LeaguesUIGuildGridItem.RowHeight, () => new LeaguesUIGuildGridItem());
        return list.Object.Fill(35, 0, 35);
    }

    protected override void Refresh() => list.Follow([.. Data.GuildsInvited, .. Data.GuildsToJoin.Except(Data.GuildsInvited)]);
}

/// <summary>Clubs whose name begins as the player types.</summary>
sealed class SearchSheet : ClubSheet
{
    LongList<Guild> list = null!;
    readonly Label nothing = Pill(Localization.Localize("no_clubs_found", "No club is called that"), name: "nothing");
    TextInput entry = null!;

    protected override SceneObject View()
    {
        entry = Entry("SearchName", Localization.Localize("club_name", "CLUB NAME"), Data.GetGuildsByName, longest: 24, width: 940);
        list = LongList<Guild>.View(LeaguesUIGuildGridItem.RowHeight, () => new LeaguesUIGuildGridItem());
        return new SceneObject("Search") { entry.Object.At(0, -70, Anchors.Top), list.Object.Fill(35, 150, 35), nothing.Object.At(0, -230, Anchors.Top) }.Fill();
    }

    protected override void Refresh()
    {
        list.Follow(Data.GuildsFound);
        nothing.Object.Active = Data.GuildsFound.Count == 0 && entry.Text.Trim().Length > 1;
    }
}

/// <summary>The player's group in this season, and until when it runs.</summary>
sealed class RanksSheet : ClubSheet
{
    LongList<Guild> list = null!;
    readonly Label tier = Pill("", 46, name: "tier");

    protected override SceneObject View()
    {
        list = LongList<Guild>.View(LeaguesUIGuildGridItem.RowHeight, () => new LeaguesUIGuildGridItem(isRanking: true));
        return new SceneObject("Ranks")
        {
            new SceneObject("season") { new Row { Spacing = 24, Align = Align.Center }, tier.Object, SeasonCountdown(38), Disc("Rewards", "gift", 50).Do(() => Popups.Open(new LeaguesRewards_Window())).Object }.At(0, -58, Anchors.Top),
            list.Object.Fill(35, 126, 35),
        }.Fill();
    }

    protected override void Refresh()
    {
        list.Follow(Data.GuildsInMyTier);
        var played = Data.MyGuild?.tier ?? GuildTiers.Lowest;
        (tier.Text, tier.Color) = (GuildTiers.NameOf(played), GuildTiers.ColorOf(played));
    }
}

/// <summary>Who is in the player's club, and who wants to be.</summary>
sealed class LeaguesUIMembersView : ClubSheet
{
    LongList<ClubEntry> list = null!;

    protected override SceneObject View()
    {
        list = LongList<ClubEntry>.View(LeaguesUIMemberGridItem.RowHeight, () => new LeaguesUIMemberGridItem(member => Popups.Open(new Profile_Window { Shown = member })));
        return list.Object.Fill(35, 0, 35);
    }

    protected override void Refresh()
    {
        if (Data.MyGuild is { } club)
            list.Follow(ClubEntry.Of(club));
    }
}
