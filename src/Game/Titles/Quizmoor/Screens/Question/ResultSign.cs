/*
 * Builds a sign with the verdict and, when rank progress is given, a category icon beside a meter.
 * View has to run before Show or Hide, because it puts this component on its object and creates
 * the progress row.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>Says whether the answer was right, and what it has done for the player's rank.</summary>
public sealed class ResultSign : Component
{
    const float Width = 840, Height = 130, IconSize = 84, FillSeconds = 0.8f, Delay = 0.25f;

    readonly Label verdict = Heading(size: 64, name: "Verdict");
    readonly Image icon = Icon("question-mark", IconSize);
    readonly Meter rank = Meter.View("rank", 300, 40);
    SceneObject progress = null!;

    public SceneObject View()
    {
        verdict.Wraps = false;
        progress = InRow(16, icon, rank);
        var sign = new SceneObject("Result") { this, new Shape(), new Row { Spacing = 40, Padding = new(50, 0), Align = Align.Center }, verdict, progress };
        sign.Size = new(Width, Height);
        Skin.Current.PaintPush(sign.Get<Shape>()!, Tone.Action, Height);
        return sign;
    }

    public void Hide() => Object.Active = false;

    /// <param name="risen">None after a wrong answer, and where ranks don't count.</param>
    public void Show(string text, QuizmoorCategoryRankProgress? risen)
    {
        Object.Active = true;
        verdict.Text = text;
        // Without rank progress the icon and the meter both go, and the verdict stands alone.
        progress.Active = risen != null;
        Object.PunchScale(0.06f, 0.4f, vibrato: 1);
        if (risen == null)
            return;
        icon.Sprite = Resources.Sprite("icons/" + SubCategory.IconOf(risen.categoryName));
        // Set back to the old share first, so the tween has a way to go: from 0.4 to 0.7, say,
        // within 0.8 seconds after a wait of 0.25.
        rank.Share = risen.lastRankProgress;
        Tweens.To(() => rank.Share, share => rank.Share = share, risen.currentRankProgress, FillSeconds).After(Delay);
    }
}
