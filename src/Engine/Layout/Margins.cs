namespace Engine;

/// <summary>Distances from the four sides of a rectangle.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public Margins(float sides, float topAndBottom) : this(sides, topAndBottom, sides, topAndBottom) { }

    public static implicit operator Margins(float all) => new(all, all, all, all);

    /// <summary>Both sides together: 0 for left and right, 1 for top and bottom.</summary>
    internal float Sum(int axis) => axis == 0 ? Left + Right : Top + Bottom;

    /// <summary>At the low end of the axis: left or bottom.</summary>
    internal float Low(int axis) => axis == 0 ? Left : Bottom;
}
