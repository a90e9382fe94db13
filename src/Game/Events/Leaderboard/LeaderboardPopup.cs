/*
 * Puts the player's rank, golden currency and distance to the next rival above two tabs. Leaders
 * fills a long list with the event's ranking, and Prizes builds one row for each tier. The event
 * supplies all the numbers, read when the view or a sheet is built; only the countdown goes on by
 * itself, and it closes the popup at the end of the run.
 */
using static Game.Look;

namespace Game;

/// <summary>The player's standing, the time that is left, and two sheets: who is where, and what that brings.</summary>
public sealed class LeaderboardPopup : Popup
{
    const float Width = 980, Inside = 868, SheetHeight = 800;

    public required LeaderboardEventHandler Board;

    public static LeaderboardPopup Example() => new() { Board = new() };

    protected override SceneObject View()
    {
        var sheets = Tabs(Inside, new Tab("Leaders", "leaders_upper", "LEADERS", Leaders), new Tab("Prizes", "prizes_upper", "PRIZES", Prizes));
        // Both sheets fill their parent, so the parent needs a size of its own.
        var place = new SceneObject("sheets") { sheets };
        place.Size = new(Inside, SheetHeight);
        return FoldedCard(Width,
            [
                Heading(Board.Title, 72),
                Board.Run is { } run ? Countdown.View(() => run.timeEnd, Close, 38) : null,
                Paragraph(Board.Explanation),
                InRow(20, Avatars.Me(110), Heading($"#{Board.RankText}", 74, name: "rank"), Icon(Currency.Golden.Icon, 74), Heading(ClashBoard.Short(Board.Done), 64, name: "apples")),
                Board.Rival is var (rival, lead) ? Paragraph(string.Format(Localization.Localize("leaderboard_rival", "{0} more, and you pass {1}!"), LocalNumbers.Show(lead), rival), 42, name: "rival") : null,
            ],
            [place],
            Closer(Close));
    }

    SceneObject Leaders()
    {
        var list = LongList<LeaderboardPlayerInfo>.View(LeaderboardRow.RowHeight, () => new LeaderboardRow(), 12);
        // The ranking is worked out anew on each read, so the list gets one fixed copy of it.
        list.Items = Board.Ranking;
        return list.Object.Fill();
    }

    SceneObject Prizes()
    {
        var rows = Board.Tiers.Select(tier =>
        {
            var row = new SceneObject($"Tier{tier.First}") { Field(36), Heading($"#{tier.Ranks}", 46).Object.At(150, 0, Anchors.Left), InRow(14, Icon(Currency.Coins.Icon, 60), Heading(LocalNumbers.Show(tier.Reward), 46)).At(-150, 0, Anchors.Right) };
            row.Size = new(Inside, 104);
            return row;
        });
        var sheet = InColumn(14, [.. rows]);
        // With the pivot on its upper edge and the anchor at the top, the column hangs from the
        // top of the sheet and grows downwards with the number of tiers.
        sheet.Pivot = new(0.5f, 1);
        return new SceneObject("prizes") { sheet.At(0, 0, Anchors.Top) }.Fill();
    }
}
