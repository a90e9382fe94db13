namespace Tessim;

/// <summary>What a level asks for, and how much of it is done.</summary>
public sealed class Goal
{
    public enum GoalType { None, ClearColumns, ClearRows, RemoveBlocks, ClearJellies, ClearStones }

    public GoalType goalType;
    public int targetValue, currentValue;

    /// <summary>For <see cref="GoalType.RemoveBlocks"/>.</summary>
    public BlockColorType goalColorValue;

    public Goal() { }

    public Goal(GoalType type, int targetAmount, BlockColorType color) => (goalType, targetValue, goalColorValue) = (type, targetAmount, color);

    public int Remaining => Math.Max(0, targetValue - currentValue);
    public bool IsMet => Remaining == 0;

    public static bool IsGoalColorBased(GoalType type) => type == GoalType.RemoveBlocks;

    /// <summary>It is counted from the board.</summary>
    public static bool IsGoalGridObjective(GoalType type) => type is GoalType.ClearJellies or GoalType.ClearStones;
}
