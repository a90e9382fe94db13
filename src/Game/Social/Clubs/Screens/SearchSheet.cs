/*
 * Searches clubs by name: the entry is given Data.GetGuildsByName to call, and Refresh shows what
 * then stands in Data.GuildsFound.
 */
using static Game.Look;

namespace Game;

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
        // One letter, or only spaces, doesn't bring up the notice: " a " trims to a length of 1,
        // while "ab" with no result shows it.
        nothing.Object.Active = Data.GuildsFound.Count == 0 && entry.Text.Trim().Length > 1;
    }
}
