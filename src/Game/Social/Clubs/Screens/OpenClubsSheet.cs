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
