using System.Numerics;

namespace Engine;

/// <summary>Something added for the moment to an object's position, rotation (degrees) and scale.</summary>
readonly record struct Jolt(Vector2 Offset = default, float Turn = 0, Vector2 Swell = default)
{
    public static Jolt operator +(Jolt a, Jolt b) => new(a.Offset + b.Offset, a.Turn + b.Turn, a.Swell + b.Swell);
    public static Jolt operator -(Jolt a, Jolt b) => new(a.Offset - b.Offset, a.Turn - b.Turn, a.Swell - b.Swell);
    public static Jolt operator *(Jolt jolt, float factor) => new(jolt.Offset * factor, jolt.Turn * factor, jolt.Swell * factor);
}
