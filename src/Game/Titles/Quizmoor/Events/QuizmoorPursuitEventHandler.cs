/*
 * Runs a hunt through three drawn sub-categories, each with its own count of won quizzes in
 * Progress. Register marks the offers that fit, or puts one in when none has come up for some
 * levels, and OnCategoryComplete counts the wins. Collecting the prize or paying for a redraw
 * replaces the three and sets their counts to 0. The details list shows one row for each category.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Quizmoor;

/// <summary>Three sub-categories are drawn for the player, and a few quizzes won in each of them bring the prize. Then three others are drawn.</summary>
public sealed class QuizmoorPursuitEventHandler : QuizEvent
{
    public const string EventType = "QuizmoorPursuit";
    const string Chosen = "chosen", Won = "won ", NextLevel = "next";
    const int Count = 3, UsualQuizzes = 3, UsualGems = 120, UsualReroll = 25, UsualLeast = 2, UsualMost = 6;
    const float RowWidth = 720, RowHeight = 96;

    public override string Type => EventType;
    public override string Icon => "target";
    public override SKColor Color => Palette.Hex("#8A5AE0");
    public override string Title => Localization.Localize("quizmoor_pursuit_upper", "ORLINDE PURSUIT");
    public override string TrackedAs => "Quizmoor Pursuit";
    protected override string RewardSource => "Quizmoor Pursuit reward";
    public override string Explanation => Localization.Localize("pursuit_explanation", "Complete Levels in select Categories to earn a big reward!");

    int Quizzes => Math.Max(1, Economy.getInt("req", UsualQuizzes));
    int RerollCost => Economy.getInt("reroll", UsualReroll);

    /// <summary>
    /// The getter of Categories draws when nothing is stored, so even asking for Done can write to
    /// Progress.
    /// </summary>
    public override int Done => Categories.Sum(WonIn);
    public override int Goal => Count * Quizzes;
    public override EventReward Reward => new(Gems: Economy.getInt("rew", UsualGems));

    /// <summary>Drawn when there are none.</summary>
    List<string> Categories
    {
        get
        {
            if (Progress.Texts(Chosen) is { Count: > 0 } known)
                return known;
            Draw();
            return Progress.Texts(Chosen);
        }
    }

    /// <summary>
    /// Capped, so one category can't make up for another, even if the economy lowers the number: 3
    /// stored wins count as 2 when 2 are asked for.
    /// </summary>
    int WonIn(string category) => Math.Min(Quizzes, Progress[Won + category]);

    bool IsOpen(string category) => WonIn(category) < Quizzes;

    void Draw()
    {
        var names = QuizmoorDataParser.Draw(QuizmoorDataParser.Instance.getAvailableSubCategories(), Count);
        // Counts are kept under the category's name, so one that is drawn again would otherwise
        // start with its old wins.
        foreach (var name in names)
            Progress[Won + name] = 0;
        Progress.SetTexts(Chosen, names);
    }

    protected override void Begin() => Progress[NextLevel] = Level;

    /// <summary>When none of them was offered for some levels, one takes another's place.</summary>
    public override void Register(List<QuizmoorCategorySelectionInfo> offers)
    {
        var open = Categories.FindAll(IsOpen);
        var matching = offers.FindAll(offer => open.Contains(offer.categoryName));
        foreach (var offer in matching)
            offer.associatedEvents.Add(this);
        // An offer that fits puts the forced one off again, counted from the current level.
        if (matching.Count > 0)
            Progress[NextLevel] = LevelIn(Economy.getInt("min", UsualLeast), Economy.getInt("max", UsualMost));
        else if (Level >= Progress[NextLevel] && open.Count > 0)
        {
            // The same index serves both lists, so the shorter one limits it: with 3 open
            // categories and 2 offers it is 0 or 1. The caller's list is changed in place, and the
            // offer that stood there is gone.
            var place = Random.Shared.Next(Math.Min(open.Count, offers.Count));
            offers[place] = new(open[place]) { associatedEvents = { this } };
        }
    }

    public override void OnCategoryComplete(string category)
    {
        // Wins in a category that is already full change nothing and don't call Succeed.
        if (!Categories.Contains(category) || !IsOpen(category))
            return;
        Progress[Won + category]++;
        Succeed();
    }

    protected override void OnCollected() => Draw();

    /// <summary>
    /// The button for other categories is there only while nothing has been won, so a redraw from
    /// here gives up no progress.
    /// </summary>
    public override SceneObject Details() => InColumn(18, [.. Categories.Select(Row), Done > 0 ? null : Push("Redraw", Localization.Localize("other_categories_upper", "OTHERS"), Tone.Calm, Redraw, 460, 104).WithPrice(Currency.Gems, RerollCost)]);

    SceneObject Row(string category)
    {
        // Name and meter have fixed places in the row: the name is kept to one line between the
        // icon and the 250 left free for the meter.
        var (icon, name, bar) = (Icon(SubCategory.IconOf(category), 76), Heading(category, 44, name: "category"), Meter.View("won", 210, 48));
        (name.Wraps, name.Align) = (false, Align.Left);
        bar.Show(WonIn(category), Quizzes);
        var row = new SceneObject("row") { Field(30), icon.Object.At(64, 0, Anchors.Left), name.Object.Fill(120, 0, 250, 0), bar.Object.At(-126, 0, Anchors.Right) };
        row.Size = new(RowWidth, RowHeight);
        return row;
    }

    void Redraw()
    {
        // The popup shows the old three, so it is closed first and opened anew after the draw.
        // Without enough gems nothing is drawn: the store opens, and the event comes back when it
        // closes.
        Popups.Find<EventPopup>()?.Close();
        if (Currency.Gems.TryCharge(RerollCost, "Quizmoor Pursuit Reroll"))
        {
            Draw();
            Open();
        }
        else
            GameStoreManager.ShowStore(StoreCategory.Gems, closed: _ => Open());
    }

    public override void Win()
    {
        // Fills each category by itself, because Done adds up capped counts: with 3 quizzes asked
        // for, three categories give 9 of 9.
        foreach (var category in Categories)
            Progress[Won + category] = Quizzes;
    }
}
