/*
 * Lists the clubs of the player's tier below a header with the tier's name, the season countdown
 * and a button for the rewards. View creates the list and header, and Refresh feeds them from
 * Data.GuildsInMyTier and the club's tier.
 */
using static Game.Look;

namespace Game;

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
        // A player without a club sees the name and colour of the lowest tier.
        var played = Data.MyGuild?.tier ?? GuildTiers.Lowest;
        (tier.Text, tier.Color) = (GuildTiers.NameOf(played), GuildTiers.ColorOf(played));
    }
}
