namespace Engine;

/// <summary>Children one after the other.</summary>
public abstract partial class Line : LayoutGroup
{
    readonly int along;
    float spacing;
    bool stretch, grow;

    private protected Line(int along) => this.along = along;

    /// <summary>Between two neighbours; may be negative.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Children without a length of their own across the line fill it.</summary>
    public bool Stretch { get => stretch; set => Set(ref stretch, value); }

    /// <summary>Children without a length of their own along the line share its room evenly.</summary>
    public bool Grow { get => grow; set => Set(ref grow, value); }

    internal override Extent Measure(int axis)
    {
        Extent all = 0;
        var count = 0;
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            var extent = Extent.Of(child, axis);
            all = axis == along ? all + extent : all.Or(extent);
            count++;
        }
        return all + (Padding.Sum(axis) + (axis == along ? Gaps(count) : 0));
    }

    internal override void Arrange(int axis)
    {
        if (axis == along)
            ArrangeAlong();
        else
            ArrangeAcross(axis);
    }

    void ArrangeAlong()
    {
        var (share, squeeze) = Divide(out var unused);

        // Rows run from the left, columns from the top, where y is highest.
        var at = along == 0 ? LowEdge(0) + unused * Align.X : LowEdge(1) + Inside(1) - unused * (1 - Align.Y);
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            var length = Length(child, share, squeeze);
            Put(child, along, along == 0 ? at : at - length, length);
            at += along == 0 ? length + spacing : -length - spacing;
        }
    }

    void ArrangeAcross(int axis)
    {
        var (inside, low) = (Inside(axis), LowEdge(axis));
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            var extent = Extent.Of(child, axis);
            var fills = child.Anchors.Stretches(axis) || stretch && child.Fits(axis);
            var length = fills ? MathF.Max(inside, extent.Least) : MathF.Max(extent.Least, MathF.Min(extent.Wanted, inside));
            Put(child, axis, low + (inside - length) * Align[axis], length);
        }
    }

    float Gaps(int count) => spacing * Math.Max(0, count - 1);
}

/// <summary>Children side by side, from the left.</summary>
public sealed class Row() : Line(0);

/// <summary>Children below each other, from the top.</summary>
public sealed class Column() : Line(1);
