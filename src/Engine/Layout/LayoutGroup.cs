namespace Engine;

/// <summary>
/// Arranges the children of its object. Switched off, it leaves them where they are.
/// Children keep a size set by hand; the others take that of their content.
/// </summary>
public abstract class LayoutGroup : LayoutPart, ISized
{
    Margins padding;
    Align align = Align.Center;

    /// <summary>Room between the object's edges and its children.</summary>
    public Margins Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children sit when there is more room than they need.</summary>
    public Align Align { get => align; set => Set(ref align, value); }

    public float PreferredWidth => Measure(0).Wanted;
    public float PreferredHeight => Measure(1).Wanted;
    public float MinimumWidth => Measure(0).Least;

    /// <summary>The group that arranges this object's children, if any.</summary>
    internal static LayoutGroup? Of(SceneObject? parent)
    {
        if (parent == null)
            return null;
        foreach (var component in parent.Components)
            if (component is LayoutGroup { Enabled: true, IsDestroyed: false } group)
                return group;
        return null;
    }

    /// <summary>How long the object must be for its children. Heights are asked for when all widths are known.</summary>
    internal abstract Extent Measure(int axis);

    /// <summary>Gives the children their lengths and places on one axis.</summary>
    internal abstract void Arrange(int axis);

    /// <summary>The group decides this child's place.</summary>
    internal virtual bool Arranges(SceneObject child) =>
        child is { Active: true, IsDestroyed: false } && child.Get<LayoutItem>() is not { Ignored: true, Enabled: true };

    /// <summary>Puts the child there and arranges what is in it.</summary>
    protected static void Put(SceneObject child, int axis, float edge, float length)
    {
        child.Fit(axis, length);
        child.PutEdge(axis, edge);
        Of(child)?.Arrange(axis);
    }

    protected float Inside(int axis) => Object.Size[axis] - padding.Sum(axis);

    /// <summary>The lowest coordinate for children in the object's own coordinates.</summary>
    protected float LowEdge(int axis) => Object.Box.Min[axis] + padding.Low(axis);
}
