namespace Engine;

/// <summary>Children one after the other.</summary>
public abstract class Line : LayoutGroup
{
    readonly int along;
    float spacing;
    bool stretch, grow;

    private protected Line(int along) => this.along = along;

    /// <summary>Between two neighbours; may be negative.</summary>
    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Children without a length of their own across the line fill it.</summary>
    public bool Stretch { get => stretch; set => Set(ref stretch, value); }

    /// <summary>Children without a length of their own along the line share what room is left.</summary>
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
        Extent all = 0;
        var (count, weights) = (0, 0f);
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            all += Extent.Of(child, along);
            weights += Weight(child);
            count++;
        }
        var room = Inside(along) - Gaps(count) - all.Wanted;
        var shrink = room < 0 && all.Wanted > all.Least ? MathF.Min(1, -room / (all.Wanted - all.Least)) : 0;
        var share = room > 0 && weights > 0 ? room / weights : 0;
        var unused = share > 0 ? 0 : room + shrink * (all.Wanted - all.Least);

        // Rows run from the left, columns from the top, where y is highest.
        var at = along == 0 ? LowEdge(0) + unused * Align.X : LowEdge(1) + Inside(1) - unused * (1 - Align.Y);
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            var extent = Extent.Of(child, along);
            var length = extent.Wanted - shrink * (extent.Wanted - extent.Least) + share * Weight(child);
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

    float Weight(SceneObject child) => child.Get<LayoutItem>() is { Enabled: true, Grow: > 0 } item ? item.Grow
        : child.Anchors.Stretches(along) || grow && child.Fits(along) ? 1 : 0;

    float Gaps(int count) => spacing * Math.Max(0, count - 1);
}

/// <summary>Children side by side, from the left.</summary>
public sealed class Row() : Line(0);

/// <summary>Children below each other, from the top.</summary>
public sealed class Column() : Line(1);
