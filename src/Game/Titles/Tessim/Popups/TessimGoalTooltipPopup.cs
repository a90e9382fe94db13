using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Says in a balloon what a goal asks for.</summary>
public sealed class TessimGoalTooltipPopup(GoalDisplayIcon icon) : Popup
{
    const string horizontalGoalText = "Clear {0} horizontal line{1}", verticalGoalText = "Clear {0} vertical line{1}", blocksGoalText = "Clear {0} {2} block{1} by using them to clear lines",
        stonesGoalText = "Clear all {0} stone{1} by using them twice to clear lines", dotsGoalText = "Clear all {0} dot{1} by clearing lines where the dots are";

    TutorialTooltip bubble = null!;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.INVISIBLE;
    protected override WindowTransitionTween? Transition => null;

    public static string TextOf(Goal goal) => string.Format(goal.goalType switch
    {
        Goal.GoalType.ClearColumns => verticalGoalText,
        Goal.GoalType.ClearRows => horizontalGoalText,
        Goal.GoalType.RemoveBlocks => blocksGoalText,
        Goal.GoalType.ClearStones => stonesGoalText,
        Goal.GoalType.ClearJellies => dotsGoalText,
        _ => "",
    }, goal.Remaining, goal.Remaining == 1 ? "" : "s", Tile.ColorOf(goal.goalColorValue).Word);

    protected override SceneObject View()
    {
        var area = new SceneObject("Area") { new TouchArea(), new Button { Clicked = Close } }.Fill();
        bubble = TutorialTooltip.View(area, TextOf(icon.Goal));
        area.Add(new SceneObject("Front") { new Canvas { Order = Depth.Spotlight + 1 }, bubble }.Fill());
        return area;
    }

    protected override void OnStarted()
    {
        Dimmer.Show(SKColors.Black.Fade(0.5f), icon.Object);
        Layouts.RebuildNow(bubble.Object);
        bubble.PointAt(icon.Object);
    }

    protected override void OnDisabled() => Dimmer.Hide();
}
