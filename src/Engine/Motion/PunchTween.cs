namespace Engine;

/// <summary>Struck once, swings back and forth and comes to rest.</summary>
/// <param name="vibrato">Swings a second.</param>
/// <param name="elasticity">How far it swings to the other side, 0 to 1.</param>
sealed class PunchTween(SceneObject target, Jolt blow, float seconds, int vibrato, float elasticity) : JoltTween(target, seconds)
{
    readonly int swings = Math.Max(1, (int)(vibrato * seconds));

    protected override Jolt At(float progress)
    {
        var at = progress * (swings + 1);
        var swing = (int)at;
        var (from, to, t) = (Turn(swing), Turn(swing + 1), at - swing);
        // The blow itself comes fast; all later swings turn softly.
        t = swing == 0 ? MathF.Sin(t * MathF.PI / 2) : t * t * (3 - 2 * t);
        return blow * (from + (to - from) * t);
    }

    /// <summary>Where the n-th swing turns.</summary>
    float Turn(int n) => n == 0 || n > swings ? 0 : (1 - (n - 1f) / swings) * (n % 2 == 1 ? 1 : -elasticity);
}
