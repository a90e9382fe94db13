using System.Numerics;

namespace Engine;

/// <summary>How a part differs from itself at rest; no <see cref="Active"/> means as at rest.</summary>
readonly record struct Pose(Vector2 Offset, float Turn, Vector2 Scale, float Alpha, bool? Active)
{
    public static readonly Pose Rest = new(Vector2.Zero, 0, Vector2.One, 1, null);

    /// <summary>Both at once.</summary>
    public static Pose operator *(in Pose a, in Pose b) =>
        new(a.Offset + b.Offset, a.Turn + b.Turn, a.Scale * b.Scale, a.Alpha * b.Alpha, b.Active ?? a.Active);

    public static Pose Mix(in Pose a, in Pose b, float t) =>
        new(Vector2.Lerp(a.Offset, b.Offset, t), float.Lerp(a.Turn, b.Turn, t), Vector2.Lerp(a.Scale, b.Scale, t), float.Lerp(a.Alpha, b.Alpha, t), t < .5f ? a.Active : b.Active);
}
