/*
 * Turns a level's short description into a board with its goals. CreateLevel copies the normal
 * board, merges the dot, stone and loop layouts into it, counts the goals from the result, and
 * then applies the mechanics. That order matters, since each step reads what the one before has
 * left on the board. The shared layouts are only read; all changes go to the level's own copy.
 */
using Game;
using static Tessim.GridLayout;

namespace Tessim;

/// <summary>Makes playable levels from their short descriptions.</summary>
public static class LevelBuilder
{
    static GridLayoutDefinitions Layouts => MorvaneGameEcon.Instance.gridLayoutDefinitions;

    public static Level CreateZenLevel() => new()
    {
        gameMode = GameMode.Zen,
        levelId = Level.ZenLevelId,
        gridLayout = new(ZenGridLayout),
        colorsRemoved = [.. BlockColor.STANDARD_REGULAR_COLORS.Skip(1)],
    };

    public static Level CreateLevel(LevelRef source) => CreateLevel(source, Layouts, Random.Shared);

    public static Level CreateLevel(LevelRef source, GridLayoutDefinitions layouts, Random random)
    {
        // Layout ids start at 1, so id 0 looks up place −1 and finds nothing. A level without a
        // known board gets the first normal one, which must therefore exist.
        var level = new Level { levelId = source.levelId, gridLayout = new(Layout(NodeType.BlankSpace, source.layoutId) ?? layouts.NormalLayouts[0]) };
        foreach (var (flag, id) in new[] { (NodeType.Dot, source.dotLayoutId), (NodeType.Stone, source.stoneLayoutId), (NodeType.Loop, source.loopLayoutId) })
            if (Layout(flag, id) is { } special)
                MergeSpecialLayoutToLevelLayout(level.gridLayout, special, flag);
        // Must follow the merging, as jellies and stones are counted on the finished board. The
        // spread runs the iterator to its end here, before the mechanics are set up.
        level.goals = [.. Goals(source, level.gridLayout, random)];
        foreach (var mechanic in source.additionalMechanics ?? [])
        {
            if (mechanic.mechanicType == MechanicType.Loops)
                Loops.SetupLoops(level.gridLayout, mechanic);
            (level.additionalMechanics ??= []).Add(mechanic.Clone());
        }
        return level;

        GridLayout? Layout(NodeType flag, int id) => layouts.GetGridLayoutsByType(flag).ElementAtOrDefault(id - 1);
    }

    /// <summary>Loops come last: they take the place of jellies.</summary>
    public static void MergeSpecialLayoutToLevelLayout(GridLayout board, GridLayout special, NodeType flag)
    {
        for (var index = 0; index < Math.Min(board.gridData.Length, special.gridData.Length); index++)
        {
            // Places without a cell stay empty whatever the special layout marks. A dot is also
            // kept off a cell that already has a loop.
            if (special.gridData[index] != 1 || board.IsFlagSetOnGridDataNode(index, NodeType.Void) || flag == NodeType.Dot && board.IsFlagSetOnGridDataNode(index, NodeType.Loop))
                continue;
            // A cell of 3, BlankSpace and Dot, becomes 1 here and 65 once Loop is set, so its
            // jelly no longer counts towards the goal.
            if (flag == NodeType.Loop)
                board.RemoveFlagFromGridDataNode(index, NodeType.Dot | NodeType.ColorDot);
            board.SetFlagToGridDataNode(index, flag);
        }
        // Only the number is copied, into entries that the board owns: SetupLoops may turn paths
        // round in place, and that must not reach the shared layout.
        foreach (var data in special.extraGridData ?? [])
            board.GetOrAddExtraGridCellData(data.cellId).loopNextCell = data.loopNextCell;
    }

    /// <summary>Each goal for a colour has one of its own. What lies on the board is always a goal, and is counted there.</summary>
    static IEnumerable<Goal> Goals(LevelRef source, GridLayout board, Random random)
    {
        var colors = new RandomSet(random: random);
        foreach (var color in BlockColor.STANDARD_REGULAR_COLORS)
            colors.add((int)color, 1);
        List<GoalRef> wanted = [.. source.goals ?? []];
        // Adds the goal only if the level doesn't name it already. The 0 is a placeholder that the
        // count replaces below: six stones on the board give a target of 6.
        foreach (var (type, flag) in new[] { (Goal.GoalType.ClearJellies, NodeType.Dot), (Goal.GoalType.ClearStones, NodeType.Stone) })
            if (board.GridContainsNodeType(flag) && wanted.All(goal => goal.goalType != type))
                wanted.Add(new(type, 0));
        foreach (var goal in wanted)
            yield return new(goal.goalType, goal.goalType switch
            {
                Goal.GoalType.ClearJellies => board.GetNodeTypeGridCount(NodeType.Dot),
                Goal.GoalType.ClearStones => board.GetNodeTypeGridCount(NodeType.Stone),
                _ => goal.targetValue,
            }, Goal.IsGoalColorBased(goal.goalType) ? (BlockColorType)colors.roll() : BlockColorType.None);
    }
}
