/*
 * Adds ranges and shapes of chance to Random.
 */
using System.Numerics;

namespace Content.Art;

static class Chance
{
    /// <summary>Even from minus the reach to the reach.</summary>
    public static float Spread(this Random random, float reach) => (random.NextSingle() * 2 - 1) * reach;

    public static float Between(this Random random, float from, float to) => from + (to - from) * random.NextSingle();

    public static Vector2 InCircle(this Random random)
    {
        // The square root spreads points evenly over the disc; without it, half of them would fall
        // into the inner quarter of its area.
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle());
    }
}
