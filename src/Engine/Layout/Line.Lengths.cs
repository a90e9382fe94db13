namespace Engine;

/// <summary>How the room along the line is divided.</summary>
public abstract partial class Line
{
    /// <summary>
    /// What a weight of 1 gets beyond its beginning, and how far the others are squeezed towards their least length, 0 to 1. Those that grow are
    /// the first to give way.
    /// </summary>
    (float Share, float Squeeze) Divide(out float unused)
    {
        Extent rigid = 0;
        var (count, least, anyGrows) = (0, 0f, false);
        foreach (var child in Object.Children)
        {
            if (!Arranges(child))
                continue;
            count++;
            var extent = Extent.Of(child, along);
            if (Weight(child) > 0)
                (least, anyGrows) = (least + extent.Least, true);
            else
                rigid += extent;
        }
        var room = Inside(along) - Gaps(count) - rigid.Wanted;
        var missing = MathF.Max(0, least - room);
        var squeeze = missing > 0 && rigid.Wanted > rigid.Least ? MathF.Min(1, missing / (rigid.Wanted - rigid.Least)) : 0;
        unused = anyGrows && missing == 0 ? 0 : room - least + squeeze * (rigid.Wanted - rigid.Least);
        return (anyGrows && missing == 0 ? Share(room) : float.NegativeInfinity, squeeze);
    }

    /// <summary>Those that would fall below their least length keep it, which leaves less for the rest: until all agree.</summary>
    float Share(float room)
    {
        for (var share = float.PositiveInfinity; ;)
        {
            var (left, weights) = (room, 0f);
            foreach (var child in Object.Children)
            {
                if (!Arranges(child) || Weight(child) is not (> 0 and var weight))
                    continue;
                var extent = Extent.Of(child, along);
                var isHeld = Begin(child, extent) + share * weight < extent.Least;
                left -= isHeld ? extent.Least : Begin(child, extent);
                weights += isHeld ? 0 : weight;
            }
            var next = weights > 0 ? left / weights : share;
            if (next >= share)
                return share;
            share = next;
        }
    }

    float Length(SceneObject child, float share, float squeeze)
    {
        var extent = Extent.Of(child, along);
        return Weight(child) is > 0 and var weight ? MathF.Max(extent.Least, Begin(child, extent) + share * weight)
            : extent.Wanted - squeeze * (extent.Wanted - extent.Least);
    }

    /// <summary>Who grows by its own wish does so from its wanted length; who grows with the whole line gets the same as the others.</summary>
    static float Begin(SceneObject child, Extent extent) => OwnWeight(child) > 0 ? extent.Wanted : 0;

    static float OwnWeight(SceneObject child) => child.Get<LayoutItem>() is { Enabled: true } item ? item.Grow : 0;

    float Weight(SceneObject child) => OwnWeight(child) is > 0 and var own ? own
        : child.Anchors.Stretches(along) || grow && child.Fits(along) ? 1 : 0;
}
