namespace Game;

/// <summary>An object while it is lifted out of its parent.</summary>
sealed class OverlaidObject
{
    readonly SceneObject parent, carrier;
    readonly int siblingIndex;

    public readonly SceneObject transform, StandIn;

    public OverlaidObject(SceneObject lifted, SceneObject parent, SceneObject container)
    {
        (transform, this.parent, siblingIndex) = (lifted, parent, lifted.SiblingIndex);
        StandIn = MakeStandIn(lifted);
        carrier = MakeCarrier(lifted, parent, container);
        StandIn.MoveTo(parent, index: siblingIndex);
        // The move rewrites these to hold the object's place on the screen. Since the carrier
        // matches the old parent, the former local values fit again afterwards.
        var (position, scale, rotation) = (lifted.Position, lifted.Scale, lifted.Rotation);
        lifted.MoveTo(carrier, keepWorldPlace: true);
        (lifted.Position, lifted.Scale, lifted.Rotation) = (position, scale, rotation);
    }

    public void MoveToFront() => carrier.SiblingIndex = int.MaxValue;

    /// <summary>An object whose parent is gone goes with it.</summary>
    public void Return()
    {
        if (!parent.Exists())
            transform.Destroy();
        else if (transform.Exists())
        {
            transform.MoveTo(parent, index: StandIn.Exists() ? StandIn.SiblingIndex : siblingIndex);
            if (StandIn.Exists())
                transform.Position = StandIn.Position;
        }
        StandIn.Destroy();
        carrier.Destroy();
    }

    static SceneObject MakeStandIn(SceneObject lifted)
    {
        var size = lifted.Size;
        return new("[MaskStandIn] " + lifted.Name)
        {
            Anchors = lifted.Anchors,
            Pivot = lifted.Pivot,
            SizeDelta = lifted.SizeDelta,
            Position = lifted.Position,
            Content =
            {
                new LayoutItem { Width = size.X, MinWidth = size.X, Height = size.Y, MinHeight = size.Y, Ignored = lifted.Get<LayoutItem>() is { Ignored: true } },
            },
        };
    }

    /// <summary>Lies exactly over the old parent, so that the object's own place stays as it is and motions under way go on.</summary>
    static SceneObject MakeCarrier(SceneObject lifted, SceneObject parent, SceneObject container)
    {
        var carrier = new SceneObject("over " + parent.Name) { Pivot = parent.Pivot, Size = parent.Size };
        var matrix = parent.ToScreen;
        // The lengths of the matrix's axes give the scale, their direction the angle: M11 = 0 and
        // M12 = 0.5 make a horizontal scale of 0.5 and a turn of 90 degrees.
        carrier.Scale = new(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
        carrier.Rotation = MathF.Atan2(matrix.M12, matrix.M11) * 180 / MathF.PI;
        container.Add(carrier);
        carrier.ScreenPosition = parent.ScreenPosition;
        return carrier;
    }
}
