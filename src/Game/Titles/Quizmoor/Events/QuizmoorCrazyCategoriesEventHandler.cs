/*
 * Picks one of the offered categories and gives its stars a second time as a bonus.
 * RollBonusCategory has to run on the offers before BonusStars can match a result, as the two meet
 * only in BonusCategory.
 */
using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>One of the offers brings its stars twice.</summary>
public sealed class QuizmoorCrazyCategoriesEventHandler : QuizEvent
{
    public override string Type => "CrazyCategories";
    public override string Icon => "joker";
    public override SKColor Color => Palette.Hex("#F0803C");
    public override string Title => Localization.Localize("crazy_categories_upper", "CRAZY CATEGORIES");
    public override string TrackedAs => "Crazy Categories Event";
    public override string Explanation => Localization.Localize("crazy_categories_explanation", "Each level, one of the categories is crazy: all stars that you earn there count twice!");
    public override string Note => Localization.Localize("double_stars_upper", "STARS X2");

    public override int Done => 0;
    public override int Goal => 0;

    public string BonusCategory { get; private set; } = "";

    /// <param name="isNew">The player hasn't seen these offers before.</param>
    public void RollBonusCategory(List<string> offered, bool isNew)
    {
        // An earlier choice stays while it is still offered and the offers aren't new, so a
        // repeated call doesn't move it. The list must hold at least one name.
        if (!IsOn)
            BonusCategory = "";
        else if (isNew || !offered.Contains(BonusCategory))
            BonusCategory = offered[Random.Shared.Next(offered.Count)];
    }

    /// <summary>
    /// Only the extra is returned: 3 stars earned there bring 3 more.
    /// </summary>
    public override int BonusStars(QuizResult result) => IsRunning && result.Category == BonusCategory ? result.Stars : 0;
}
