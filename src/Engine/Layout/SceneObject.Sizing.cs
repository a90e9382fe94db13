using System.Numerics;

namespace Engine;

/// <summary>
/// Who decides the object's size: a width or height set by hand stays; until then it is that of the content, such as a text, a picture or a
/// layout group.
/// </summary>
public sealed partial class SceneObject
{
    /// <summary>The length of an object that has neither content nor a length set by hand.</summary>
    internal const float UnsetLength = 100;

    /// <summary>The lengths set by hand, which a layout group may stretch; not a number where there are none.</summary>
    Vector2 ownSize = new(float.NaN);

    internal bool LayoutIsStale;

    /// <summary>Moved here as it looked elsewhere: keeps that size, whatever the content wants, until it moves on or joins a layout group.</summary>
    internal bool SizeIsHeld { get; private set; }

    /// <summary>The width follows the content, and the wishes of the layout group it stands in. Ends when a width is set.</summary>
    public bool FitsWidth
    {
        get => Fits(0);
        set => SetFits(0, value);
    }

    /// <summary>The height follows the content, and the wishes of the layout group it stands in. Ends when a height is set.</summary>
    public bool FitsHeight
    {
        get => Fits(1);
        set => SetFits(1, value);
    }

    internal bool Fits(int axis) => float.IsNaN(ownSize[axis]);

    internal float OwnLength(int axis) => ownSize[axis];

    void SetFits(int axis, bool fits)
    {
        if (fits == Fits(axis))
            return;
        ownSize[axis] = fits ? float.NaN : sizeDelta[axis];
        SizeIsHeld = false;
        LayoutChanged();
    }

    void SetLength(int axis, float delta)
    {
        if (ownSize[axis] == delta && sizeDelta[axis] == delta)
            return;
        ownSize[axis] = sizeDelta[axis] = delta;
        PlaceChanged();
        SizeChanged();
    }

    void HoldSize(Vector2 size)
    {
        SizeIsHeld = true;
        for (var axis = 0; axis < 2; axis++)
        {
            Fit(axis, size[axis]);
            if (!Fits(axis) && anchors.Stretches(axis))
                ownSize[axis] = sizeDelta[axis];
        }
    }

    /// <summary>Gives a length that the content or a layout group decided.</summary>
    internal void Fit(int axis, float length)
    {
        var delta = length - (anchors.Stretches(axis) ? AnchorBox.Size[axis] : 0);
        if (sizeDelta[axis] == delta)
            return;
        sizeDelta[axis] = delta;
        PlaceChanged();
        Layouts.SizesChanged = true;
        if (LayoutGroup.Of(this) == null)
            StretchChildren();
    }

    /// <summary>Moves the low edge to this coordinate of the parent.</summary>
    internal void PutEdge(int axis, float edge)
    {
        var place = edge + pivot[axis] * Size[axis] - AnchorBox.At(pivot)[axis];
        if (position[axis] == place)
            return;
        position[axis] = place;
        PlaceChanged();
    }

    internal void SurroundingsChanged()
    {
        PlaceChanged();
        if (anchors.Min != anchors.Max)
            SizeChanged();
    }

    void SizeChanged()
    {
        Layouts.SizesChanged = true;
        LayoutChanged();
        StretchChildren();
    }

    void StretchChildren()
    {
        foreach (var child in children)
            if (child.anchors.Min != child.anchors.Max)
                child.SizeChanged();
    }

    /// <summary>Asks for the object's size and its children's places to be found again before the next draw.</summary>
    public void LayoutChanged() => Layouts.MarkStale(this);
}
