/*
 * Builds the popup that lists the player's standing from the progress kept for each sub-category.
 * View puts two totals on top, faultless quizzes and right answers, and below them a scrolling
 * list with a row for each entry of SubCategory.All. Answered turns a stored rank and its partial
 * progress into one count, which serves both the total and the order of the rows. Nothing is
 * stored here, so the numbers are those of the moment when View ran.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>How far the player is: crowns, right answers, and a row for each sub-category, the most played first. What is still closed says when it opens.</summary>
public sealed class QuizmoorPlayerProgressWindow : Popup
{
    const float Width = 980, RowWidth = Width - 2 * CardPadding, RowHeight = 118, Gap = 14, ListHeight = 1060;

    static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

    protected override SceneObject View()
    {
        // Unlocked ones share the key 0 and so come first, the most answered on top. Closed ones
        // follow by the level that opens them. With rank goals of 5 and 10, rank 2 and 3 more
        // answers count as 18.
        var rows = InColumn(Gap, [.. SubCategory.All.OrderBy(one => one.IsUnlocked ? 0 : one.UnlockLevel).ThenByDescending(Answered).Select(Row)]);
        var list = new SceneObject("scroll") { new ScrollView(), rows };
        list.Size = new(RowWidth, ListHeight);
        return Card(Width,
            Heading(Localization.Localize("your_ranks_upper", "YOUR RANKS")),
            InRow(70, Total("crown", Kept.GetCrownsCollected(), Localization.Localize("quizzes_without_fault", "faultless quizzes")), Total("check-sign", SubCategory.All.Sum(Answered), Localization.Localize("right_answers", "right answers"))),
            list, Closer(Close));
    }

    /// <summary>All ranks' answers and those on the way to the next one.</summary>
    static int Answered(SubCategory one) => Kept.GetSubCatProgress(one.Name) is { } progress ? QuizmoorEcon.Ranks.Take(progress.rank).Sum(rank => rank.Goal) + progress.rankProgress : 0;

    static SceneObject Total(string icon, int count, string text) => InRow(16, Icon(icon, 90), InColumn(0, Heading(LocalNumbers.Show(count), 64), Paragraph(text, 32)));

    static SceneObject Row(SubCategory one)
    {
        var name = Heading(one.Name, 44, name: "name");
        (name.Wraps, name.Align) = (false, Align.Left);
        var row = new SceneObject("row") { Field(30), Icon(one.Icon, 84).Object.At(70, 0, Anchors.Left), name.Object.Fill(134, 0, 380, 0) };
        row.Size = new(RowWidth, RowHeight);
        // A closed row ends here, with its level in place of bar and star, and the opacity group
        // dims the whole row.
        if (!one.IsUnlocked)
        {
            row.Add(Paragraph(string.Format(Localization.Localize("level_#", "Level {0}"), one.UnlockLevel), 40).Object.At(-150, 0, Anchors.Right));
            row.Add(new OpacityGroup { Alpha = 0.6f, Saturation = 0.3f });
            return row;
        }
        // A sub-category without stored progress is shown as a blank one.
        var progress = Kept.GetSubCatProgress(one.Name) ?? new();
        var bar = Meter.View("rank", 220, 48);
        bar.Share = QuizmoorCategoryRankController.GetCategoryProcess(progress);
        // Ranks is indexed by the current rank to get the goal of the next. At the highest rank
        // there is no next goal to read, so the text stays empty.
        bar.Text = progress.rank >= QuizmoorCategoryRankController.Highest ? "" : $"{progress.rankProgress}/{QuizmoorEcon.Ranks[progress.rank].Goal}";
        var star = new SceneObject("star") { Icon(progress.rank > 0 ? "star" : "star-empty", 92), progress.rank > 0 ? Heading($"{progress.rank}", 40).Object : null };
        star.Size = new(92);
        row.Add(star.At(-320, 0, Anchors.Right));
        row.Add(bar.Object.At(-138, 0, Anchors.Right));
        return row;
    }
}
