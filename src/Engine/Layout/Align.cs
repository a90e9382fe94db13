namespace Engine;

/// <summary>Where content sits in a larger rectangle, as fractions: (0, 0) bottom left, (1, 1) top right.</summary>
public readonly record struct Align(float X, float Y)
{
    public static readonly Align Center = new(.5f, .5f), Top = new(.5f, 1), Bottom = new(.5f, 0), Left = new(0, .5f), Right = new(1, .5f);
    public static readonly Align TopLeft = new(0, 1), TopRight = new(1, 1), BottomLeft = new(0, 0), BottomRight = new(1, 0);

    internal float this[int axis] => axis == 0 ? X : Y;
}
