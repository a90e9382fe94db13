using System.Numerics;

namespace Engine;

/// <summary>The two points of the parent's rectangle, (0, 0) bottom left to (1, 1) top right, that an object's edges follow.</summary>
public readonly record struct Anchors(Vector2 Min, Vector2 Max)
{
    public static readonly Anchors Center = At(.5f, .5f), Top = At(.5f, 1), Bottom = At(.5f, 0), Left = At(0, .5f), Right = At(1, .5f);
    public static readonly Anchors TopLeft = At(0, 1), TopRight = At(1, 1), BottomLeft = At(0, 0), BottomRight = At(1, 0);
    public static readonly Anchors Stretch = new(Vector2.Zero, Vector2.One);
    public static readonly Anchors StretchTop = new(new(0, 1), new(1, 1)), StretchBottom = new(new(0, 0), new(1, 0)), StretchMiddle = new(new(0, .5f), new(1, .5f));
    public static readonly Anchors StretchLeft = new(new(0, 0), new(0, 1)), StretchRight = new(new(1, 0), new(1, 1)), StretchCenter = new(new(.5f, 0), new(.5f, 1));

    /// <summary>Whether the object's length on this axis (0: width, 1: height) follows its parent's.</summary>
    internal bool Stretches(int axis) => Min[axis] != Max[axis];

    public static Anchors At(float x, float y) => new(new(x, y), new(x, y));
}
