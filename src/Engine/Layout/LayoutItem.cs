namespace Engine;

/// <summary>An object's own wishes for its place in a layout group.</summary>
public sealed class LayoutItem : LayoutPart
{
    float? width, height;
    float minWidth, minHeight, grow;
    bool ignored;

    /// <summary>Wanted width, in place of the object's own or its content's.</summary>
    public float? Width { get => width; set => Set(ref width, value); }

    /// <summary>Wanted height, in place of the object's own or its content's.</summary>
    public float? Height { get => height; set => Set(ref height, value); }

    public float MinWidth { get => minWidth; set => Set(ref minWidth, value); }
    public float MinHeight { get => minHeight; set => Set(ref minHeight, value); }

    /// <summary>The share of the room that is left over in a row or column, against the other children's.</summary>
    public float Grow { get => grow; set => Set(ref grow, value); }

    /// <summary>The group leaves this object where it is.</summary>
    public bool Ignored { get => ignored; set => Set(ref ignored, value); }
}
