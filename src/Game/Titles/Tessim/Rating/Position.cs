using System.Runtime.CompilerServices;
using static Tessim.GridLayout;

namespace Tessim;

/// <summary>A game at one moment, small enough to be copied for every move that is thought of.</summary>
struct Position
{
    /// <summary>Up to so many goals ask for a colour.</summary>
    public const int MostColors = 3;

    [InlineArray(MostColors)]
    public struct ByColor<T> { T first; }

    /// <summary>Hard stones stand two more lines, soft ones one.</summary>
    public UInt128 Filled, Jellies, Hard, Soft;

    /// <summary>For each colour asked for, where it lies and how many have gone.</summary>
    public ByColor<UInt128> Colored;
    public ByColor<int> Gone;

    public int Rows, Columns;

    public static Position Of(Level level, Field field)
    {
        var (layout, blocks) = (level.gridLayout, level.gridLayout.gridBlockData);
        var stones = field.Where(cell => layout.IsFlagSetOnGridDataNode(cell, NodeType.Stone));
        var hard = stones & field.Where(cell => blocks[cell].breaksRequired != 1);
        var position = new Position
        {
            Filled = stones | field.Where(cell => blocks[cell].fillColorType != BlockColorType.None),
            Jellies = field.Where(cell => layout.IsFlagSetOnGridDataNode(cell, NodeType.Dot)),
            Hard = hard,
            Soft = stones & ~hard,
        };
        var color = 0;
        foreach (var goal in level.goals ?? [])
            switch (goal.goalType)
            {
                case Goal.GoalType.ClearRows: position.Rows = goal.currentValue; break;
                case Goal.GoalType.ClearColumns: position.Columns = goal.currentValue; break;
                case Goal.GoalType.RemoveBlocks:
                    position.Colored[color] = field.Where(cell => blocks[cell].fillColorType is var own && (own == BlockColorType.ColorRainbow || own == goal.goalColorValue));
                    position.Gone[color++] = goal.currentValue;
                    break;
            }
        return position;
    }

    /// <param name="color">The place of the piece's colour among those asked for; −1 for another.</param>
    public readonly Position After(UInt128 piece, int color, Field field)
    {
        var next = this;
        next.Filled |= piece;
        if (color >= 0)
            next.Colored[color] |= piece;
        var before = next.Filled;
        for (var line = 0; line < field.Lines.Length; line++)
        {
            var cells = field.Lines[line];
            if (cells == 0 || (before & cells) != cells)
                continue;
            (next.Rows, next.Columns) = line < field.Rows ? (next.Rows + 1, next.Columns) : (next.Rows, next.Columns + 1);
            next.Jellies &= ~cells;
            next.Filled &= ~cells | next.Hard;
            (next.Soft, next.Hard) = (next.Soft & ~cells | next.Hard & cells, next.Hard & ~cells);
            for (var wanted = 0; wanted < MostColors; wanted++)
            {
                next.Gone[wanted] += Field.Count(next.Colored[wanted] & cells);
                next.Colored[wanted] &= ~cells;
            }
        }
        return next;
    }
}
