namespace Engine;

/// <summary>
/// What an animation changes about a part, always seen from the part at rest: offsets and turns are added, scales and opacity multiply.
/// </summary>
public enum Channel
{
    X,
    Y,
    Rotation,
    Scale,
    ScaleX,
    ScaleY,
    Alpha,

    /// <summary>Active from 0.5 on.</summary>
    Active,
}
