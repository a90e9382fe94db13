/*
 * Measures scene objects for layout groups, one axis at a time. Of merges an object's own or
 * content length with its LayoutItem's wishes. A nested group answers through Measure, which calls
 * Of for its children, so measuring runs down the tree. Widths must be set before heights are
 * measured.
 */
namespace Engine;

/// <summary>How long an object wants to be on one axis, and how short it can be made.</summary>
readonly record struct Extent(float Least, float Wanted)
{
    public static implicit operator Extent(float fixedLength) => new(fixedLength, fixedLength);

    public static Extent operator +(Extent extent, float more) => new(extent.Least + more, extent.Wanted + more);
    public static Extent operator +(Extent a, Extent b) => new(a.Least + b.Least, a.Wanted + b.Wanted);

    /// <summary>
    /// Each maximum is taken separately: (10, 50) with (30, 40) gives (30, 50).
    /// </summary>
    public Extent Or(Extent other) => new(MathF.Max(Least, other.Least), MathF.Max(Wanted, other.Wanted));

    public static Extent Of(SceneObject measured, int axis)
    {
        var item = measured.Get<LayoutItem>() is { Enabled: true } enabled ? enabled : null;
        var own = OfObject(measured, axis, item?.Grow > 0);
        if (item == null)
            return own;
        var least = axis == 0 ? item.MinWidth : item.MinHeight;
        var wanted = MathF.Max((axis == 0 ? item.Width : item.Height) ?? own.Wanted, least);
        // Without a minimum, a smaller wish lowers the least length too: own 80 with Width 50
        // gives (50, 50).
        return new(least > 0 ? least : MathF.Min(own.Least, wanted), wanted);
    }

    static Extent OfObject(SceneObject measured, int axis, bool grows)
    {
        var stretches = measured.Anchors.Stretches(axis);
        if (!measured.Fits(axis) && !stretches)
            return measured.OwnLength(axis);
        // Without content, a growing or stretching object wants 0 instead of the unset length.
        return OfContent(measured, axis) ?? new(0, stretches || grows ? 0 : SceneObject.UnsetLength);
    }

    /// <summary>A layout group speaks for its object; without one the largest of the other contents does.</summary>
    public static Extent? OfContent(SceneObject measured, int axis)
    {
        if (LayoutGroup.Of(measured) is { } group)
            return group.Measure(axis);
        Extent? largest = null;
        foreach (var component in measured.Components)
            if (component is ISized sized && component is { Enabled: true, IsDestroyed: false })
            {
                // A height converts to equal least and wanted lengths; only widths bring a
                // separate minimum.
                var extent = axis == 0 ? new Extent(sized.MinimumWidth, sized.PreferredWidth) : sized.PreferredHeight;
                largest = largest?.Or(extent) ?? extent;
            }
        return largest;
    }
}
