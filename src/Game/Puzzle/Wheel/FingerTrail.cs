namespace Game;

/// <summary>
/// The last stretch of a finger's way. Where it turns near a letter, the letter was meant, although a quick finger cuts the corner; where it goes
/// straight past one on its way to another, it wasn't.
/// </summary>
struct FingerTrail(Vector2 start)
{
    /// <summary>Points of the screen from one look to the next, so that a trembling finger doesn't turn.</summary>
    const float Step = 40;
    static readonly float straight = MathF.Cos(float.DegreesToRadians(30));

    Vector2 last = start, direction;

    /// <summary>The corner behind the finger, once it has left it in another direction.</summary>
    public Vector2? Turn(Vector2 at)
    {
        var (way, before, corner) = (at - last, direction, last);
        if (way.Length() < Step)
            return null;
        (last, direction) = (at, Vector2.Normalize(way));
        return before != Vector2.Zero && Vector2.Dot(before, direction) < straight ? corner : null;
    }
}
