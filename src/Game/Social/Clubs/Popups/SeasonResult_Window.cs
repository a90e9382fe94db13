/*
 * Shows the final ranking, the best members and the reward, and leads on to the next season. View
 * builds the parts, OnStarted fills the list, and both the button and the back key end in Collect.
 * Collect hands over the reward once, and GoOn then opens the next window and closes this one.
 */
using static Game.Look;

namespace Game;

/// <summary>How the season ended for the player's club, and the reward to collect.</summary>
public sealed class SeasonResult_Window : Popup
{
    const float Width = 980;

    public required SeasonResult Season;

    LongList<Guild> list = null!;
    PushButton collect = null!;

    public static SeasonResult_Window Example() => new() { Season = SeasonResult.Example() };

    protected override SceneObject View()
    {
        list = LongList<Guild>.View(LeaguesUIGuildGridItem.RowHeight, () => new LeaguesUIGuildGridItem(isRanking: true, isOnCard: true) { Tier = Season.LastTier });
        list.Object.Size = new(Width - 80, 620);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect, 560, 140);
        // The place is at least 1 here, so a last rank of 0 reads as first.
        return Card(Width,
            Heading(Localization.Localize("season_over_upper", "SEASON OVER"), 76),
            Heading($"{GuildTiers.NameOf(Season.LastTier)}  ·  {Ordinal.GetOrdinalFormat(Math.Max(1, Season.LastRank))}", 54, Palette.SoftInk),
            list,
            Season.Mvps.Count > 0 ? InRow(20, Icon("crown", 80), InRow(14, [.. Season.Mvps.Select(Best)])) : null,
            InRow(16, Icon(LeaguesManager.SeasonCurrency.Icon, 110), Heading(LocalNumbers.Show(Season.Reward), 96, name: "reward")),
            collect);
    }

    static SceneObject Best(Profile member)
    {
        var name = Paragraph(member.Name, 34);
        (name.IsRich, name.Size, name.MaxSize, name.MinSize) = (false, 0, 34, 29);
        name.Object.Size = new(230, 84);
        return InColumn(4, Avatars.Member(member, 96), name);
    }

    protected override void OnStarted()
    {
        list.Items = Season.Ranking;
        // Keeps the rows just above the club in sight: rank 10 scrolls to 7, while ranks 1 to 3
        // stay at 0.
        After(0, () => list.ScrollTo(Math.Max(0, Season.LastRank - 3)));
    }

    protected internal override void OnBackKey() => Collect();

    void Collect()
    {
        // The disabled button doubles as the mark that collecting has begun, so a back key during
        // the flight of the coins can't collect a second time.
        if (!collect.Interactable)
            return;
        collect.Interactable = false;
        LeaguesManager.Instance?.CollectSeason();
        if (Season.Reward > 1)
            LeaguesManager.SeasonCurrency.Fly(from: collect.Object, amount: Season.Reward, then: GoOn);
        else
            GoOn();
    }

    void GoOn()
    {
        // Who is no longer in that club doesn't rise or fall with it.
        if (Season.Club == LeaguesManager.DAO?.MyProfile.GuildServerId)
            Popups.OpenNext(new SeasonBegin_Window { Season = Season });
        Close();
    }
}
