namespace Engine;

/// <summary>
/// Gives an object and all below it their own place in the drawing order: higher <see cref="Order"/> is drawn later, over everything lower.
/// Objects outside any canvas are drawn at order 0.
/// </summary>
public sealed class Canvas : Component
{
    int order;

    public int Order
    {
        get => order;
        set
        {
            order = value;
            Screen.Redraw();
        }
    }

    /// <summary>When off, nothing below it is drawn or touchable, but its objects stay active.</summary>
    public bool Visible
    {
        get => visible;
        set
        {
            visible = value;
            Screen.Redraw();
        }
    }

    bool visible = true;

    /// <summary>A top-level canvas that shows although its scene is resting.</summary>
    public bool IsAwake { get; init; }
}
