namespace Game;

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
