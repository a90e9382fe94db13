using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>One particle in flight. Place and speed are in the object's own points, or in those of the screen for a detached effect.</summary>
public struct Particle
{
    public Vector2 Position, Velocity;

    /// <summary>Seconds. Setting what remains to 0 ends it.</summary>
    public float Remaining, Lifetime;

    /// <summary>Points across, before the changes over its life.</summary>
    public float Size;

    /// <summary>Degrees, and degrees a second.</summary>
    public float Rotation, Spin;

    public SKColor Color;

    /// <summary>Sets it apart from its neighbours when all sway, twinkle or tumble.</summary>
    internal float Phase;
    internal int Picture;

    /// <summary>How much of its life is over, 0 to 1.</summary>
    public readonly float Age => Lifetime <= 0 ? 1 : Math.Clamp(1 - Remaining / Lifetime, 0, 1);

    internal readonly float Seconds => Lifetime - Remaining;
}
