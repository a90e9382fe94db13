using System.Numerics;

namespace Engine;

/// <summary>Children in equal cells, row by row from the top left.</summary>
public sealed class Grid : LayoutGroup
{
    int columns;
    Vector2 cellSize = new(100), spacing;

    /// <summary>How many cells make a row; 0 for as many as fit.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    /// <summary>The size that every child gets.</summary>
    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    /// <summary>Between neighbours; may be negative.</summary>
    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    internal override Extent Measure(int axis)
    {
        var count = Count();
        var across = Across(count, axis == 0);
        return Length(axis, axis == 0 ? across : Down(count, across)) + Padding.Sum(axis);
    }

    internal override void Arrange(int axis)
    {
        var count = Count();
        var across = Across(count, false);
        var low = LowEdge(axis);
        var unused = Inside(axis) - Length(axis, axis == 0 ? across : Down(count, across));
        var start = axis == 0 ? low + unused * Align.X : low + Inside(1) - unused * (1 - Align.Y) - cellSize.Y;
        var index = 0;
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            var steps = (cellSize[axis] + spacing[axis]) * (axis == 0 ? index % across : -(index / across));
            Put(child, axis, start + steps, cellSize[axis]);
            index++;
        }
    }

    /// <summary>Cells in a row. A grid that may choose its own width puts all in one.</summary>
    int Across(int count, bool widthIsOpen)
    {
        if (columns > 0)
            return columns;
        if (widthIsOpen || cellSize.X + spacing.X <= 0)
            return Math.Max(1, count);
        // The tolerance keeps a width that was measured for n cells from losing the last one to rounding.
        return Math.Max(1, (int)((Inside(0) + spacing.X) / (cellSize.X + spacing.X) + .001f));
    }

    static int Down(int count, int across) => (count + across - 1) / across;

    float Length(int axis, int cells) => cells == 0 ? 0 : cellSize[axis] * cells + spacing[axis] * (cells - 1);

    int Count()
    {
        var count = 0;
        foreach (var child in Object.Children)
            if (Arranges(child))
                count++;
        return count;
    }
}
