using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Says in a balloon what a goal asks for.</summary>
public sealed class TessimGoalTooltipPopup(GoalDisplayIcon icon) : Popup
{
    TutorialTooltip bubble = null!;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.INVISIBLE;
    protected override WindowTransitionTween? Transition => null;

    static string TextOf(Goal goal)
    {
        var count = goal.IsMet ? goal.targetValue : goal.Remaining;
        return string.Format(goal.goalType switch
        {
            Goal.GoalType.ClearColumns => Localization.Localize("goal_columns", "Fill {0} column{1}"),
            Goal.GoalType.ClearRows => Localization.Localize("goal_rows", "Fill {0} row{1}"),
            Goal.GoalType.RemoveBlocks => Localization.Localize("goal_tiles", "Break {0} {2} tile{1}: fill the rows and columns that they lie in"),
            Goal.GoalType.ClearStones => Localization.Localize("goal_stones", "Break {0} stone{1}: fill their row or column twice"),
            Goal.GoalType.ClearJellies => Localization.Localize("goal_flowers", "Clear {0} flower{1}: fill the rows or columns that they are in"),
            _ => "",
        }, count, count == 1 ? "" : "s", Tile.ColorOf(goal.goalColorValue).Word);
    }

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
