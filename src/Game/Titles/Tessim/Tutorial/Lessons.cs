/*
 * Picks the lesson that is due, at a level's start or after a move, and opens a
 * TessimTutorialDemoWindow for it. Both checks pass through CanShow first, then ask the player's
 * stored tutorial status, so a finished lesson doesn't come back. They return true when a lesson
 * is on its way.
 */
using Game;

namespace Tessim;

/// <summary>Decides which lesson is due.</summary>
static class Lessons
{
    /// <summary>From a level's end to the next one's beginning.</summary>
    public static bool AreSuppressed { get; set; }

    static MorvanePlayer Player => MorvanePlayer.Instance;

    /// <summary>
    /// Without a window manager the answer is no, and an open or waiting window also holds lessons
    /// back, so they don't pile up.
    /// </summary>
    static bool CanShow => !AreSuppressed && WindowManager.Instance is { } windows && windows.GetActiveAndQueuedWindowCount() == 0;

    /// <summary>At the beginning of a level, and whenever a window was closed.</summary>
    public static bool CheckShowTutorial(Level level)
    {
        if (!CanShow || DueAtStart(level) is not { } step)
            return false;
        Popups.Open(new TessimTutorialDemoWindow(step));
        return true;
    }

    static TutorialId? DueAtStart(Level level)
    {
        // The order is the priority. On level 1 with dots on the board, the rules come first, and
        // the dots wait until a later check finds the rules marked as seen.
        var econ = MorvaneGameEcon.Instance;
        (TutorialId Step, bool IsDue)[] steps =
        [
            (TutorialId.HOWTOPLAY_POPUP, Player.level <= 1),
            (TutorialId.BLOCKS_DOT, level.gridLayout.GridContainsNodeType(GridLayout.NodeType.Dot)),
            (TutorialId.BLOCKS_STONE, level.gridLayout.GridContainsNodeType(GridLayout.NodeType.Stone)),
            (TutorialId.POWERUP_BOMB, level.levelId == econ.powerupBombTutorialLevel),
            (TutorialId.POWERUP_FILL, level.levelId == econ.powerupFillTutorialLevel),
            .. (level.goals ?? []).Where(goal => !Goal.IsGoalGridObjective(goal.goalType)).Select(goal => (StepOf(goal.goalType), true)),
        ];
        // The cast to a nullable makes FirstOrDefault return null when nothing is due. Without it
        // the enum's default value would pass for a lesson.
        return steps.Where(step => step.IsDue && !Player.GetTutorialStatus(step.Step)).Select(step => (TutorialId?)step.Step).FirstOrDefault();
    }

    /// <summary>The lesson that explains this kind of goal.</summary>
    public static TutorialId StepOf(Goal.GoalType goal) => goal switch
    {
        Goal.GoalType.ClearColumns => TutorialId.GOAL_COLUMNS,
        Goal.GoalType.ClearRows => TutorialId.GOAL_ROWS,
        Goal.GoalType.RemoveBlocks => TutorialId.GOAL_REMOVEBLOCK,
        Goal.GoalType.ClearJellies => TutorialId.BLOCKS_DOT,
        Goal.GoalType.ClearStones => TutorialId.BLOCKS_STONE,
        _ => TutorialId.NONE,
    };

    /// <summary>After a move. Input waits until the lesson is there.</summary>
    public static bool CheckShowTutorialOnInputResolved(Level level, Component owner)
    {
        if (!CanShow || DueAfterMove(level) is not { } due)
            return false;
        // The transparent dimmer is up during the delay. The piece in due was chosen before the
        // wait, so the window checks again whether it still exists.
        Dimmer.Show(SkiaSharp.SKColors.Transparent);
        owner.After(due.Delay, () => Dimmer.Hide(() => Popups.Open(new TessimTutorialDemoWindow(due.Step, due.Target))));
        return true;
    }

    static (TutorialId Step, ShapeInfo? Target, float Delay)? DueAfterMove(Level level)
    {
        var tray = BlockShapeSpawner.Instance!;
        // The pattern matches a tray with exactly one piece: neither two pieces nor an empty tray
        // bring this lesson.
        if (!Player.GetTutorialStatus(TutorialId.SHAPE_ROTATE) && level.levelId == 1 && tray.Shapes.ToArray() is [var last])
            return (TutorialId.SHAPE_ROTATE, last, 0.2f);
        // Comes only when no piece in the tray fits, and takes one of these as the piece to point
        // at.
        if (!Player.GetTutorialStatus(TutorialId.POWERUP_TRASH) && tray.IsAllPiecesUnplaceable())
            return (TutorialId.POWERUP_TRASH, tray.AnyUnplaceablePieces(), 0.25f);
        return null;
    }
}
