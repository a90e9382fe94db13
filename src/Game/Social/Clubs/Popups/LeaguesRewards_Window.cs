/*
 * Shows the rewards of one tier at a time, with arrows to turn to the next. View builds a row for
 * each entry of rows and keeps its changeable parts in shown; Step picks another tier and Show
 * fills those parts again. Tiers are numbered from 1, the highest, so a change of -1 means a rise.
 */
using static Game.Look;

namespace Game;

/// <summary>What each place brings at the end of a season, tier by tier.</summary>
public sealed class LeaguesRewards_Window : Popup
{
    /// <summary>Places that are paid alike, by the best of them, and where they lead.</summary>
    static readonly (string Text, int Rank, int Change)[] rows = [("1", 1, -1), ("2", 2, -1), ("3", 3, 0), ("4", 4, 0), ("5", 5, 0), ("6-11", 6, 0), ("12-15", 12, 1)];

    readonly Label title = Heading(size: 66, name: "tier");
    /// <summary>
    /// Filled in the order of rows, since Show pairs the two by position.
    /// </summary>
    readonly List<(Label Reward, Label Next, Image Arrow)> shown = [];
    /// <summary>
    /// Starts at the tier of the player's club, or at the highest without a club.
    /// </summary>
    int tier = LeaguesManager.DAO?.MyGuild?.tier ?? GuildTiers.Highest;

    protected override SceneObject View()
    {
        title.Object.Size = new(560, 90);
        var table = InColumn(12);
        foreach (var (text, _, _) in rows)
        {
            var (reward, next, arrow) = (Heading(size: 46, name: "reward"), Paragraph(size: 36, name: "next"), Icon("arrow-up", 42));
            shown.Add((reward, next, arrow));
            var row = new SceneObject("row")
            {
                Field(30), Heading(text, 46).Object.At(90, 0, Anchors.Left),
                new SceneObject("coins") { new Row { Spacing = 10, Align = Align.Left }, Icon(LeaguesManager.SeasonCurrency.Icon, 52), reward }.At(300, 0, Anchors.Left),
                new SceneObject("leads") { new Row { Spacing = 10, Align = Align.Right }, arrow, next }.AtRight(30),
            };
            row.Size = new(800, 92);
            table.Add(row);
        }
        // Only now, when all rows are in shown, is there something to fill.
        Show();
        return Card(920,
            Heading(Localization.Localize("season_rewards_upper", "SEASON REWARDS"), 60),
            InRow(20, Arrow("Previous", "arrow-left", 1), title, Arrow("Next", "arrow-right", -1)),
            table,
            Closer(Close));
    }

    PushButton Arrow(string name, string icon, int step)
    {
        var arrow = Disc(name, icon, 50).Do(() => Step(step));
        arrow.Object.Find(icon)!.Get<Image>()!.Color = Palette.Ink;
        return arrow;
    }

    /// <summary>After the highest comes the lowest.</summary>
    void Step(int by)
    {
        // Counts round from 1 to Lowest. With 5 tiers, a step of 1 from 5 gives (4 + 1 + 5) % 5 +
        // 1 = 1, and a step of -1 from 1 gives (0 - 1 + 5) % 5 + 1 = 5. Lowest is added because %
        // would keep a negative sign.
        tier = (tier - 1 + by + GuildTiers.Lowest) % GuildTiers.Lowest + 1;
        Show();
    }

    void Show()
    {
        title.Text = GuildTiers.NameOf(tier);
        foreach (var ((reward, next, arrow), (_, rank, change)) in shown.Zip(rows))
        {
            // Nobody rises above the highest tier or falls below the lowest: there the clubs stay,
            // and the arrow is hidden.
            var following = Math.Clamp(tier + change, GuildTiers.Highest, GuildTiers.Lowest);
            reward.Text = LocalNumbers.Show(LeaguesEconomy.GetSeasonReward(tier, rank));
            next.Text = GuildTiers.NameOf(following);
            arrow.Object.Active = following != tier;
            // Rows without a change get the colour of a fall too, but their arrow is hidden.
            arrow.Color = change < 0 ? Palette.Green : Tone.Danger.Edge;
            arrow.Object.Rotation = change < 0 ? 0 : 180;
        }
    }
}
