using System.Numerics;

namespace Engine;

/// <summary>Trembles around its place.</summary>
/// <param name="vibrato">Turns a second.</param>
/// <param name="randomness">Degrees by which each turn may miss the opposite direction.</param>
sealed class ShakeTween(SceneObject target, Jolt strength, float seconds, int vibrato, float randomness, bool snap, bool fade) : JoltTween(target, seconds)
{
    readonly int turns = Math.Max(2, (int)(vibrato * seconds));
    readonly uint seed = (uint)Random.Shared.Next();

    /// <summary>A turn or a swelling has one axis only, which the shake must not miss.</summary>
    readonly float direction = strength.Offset == default ? 0 : Random.Shared.NextSingle() * MathF.Tau;

    protected override Jolt At(float progress)
    {
        var at = progress * turns;
        var turn = (int)at;
        var t = at - turn;
        var way = Vector2.Lerp(Turn(turn), Turn(turn + 1), t * t * (3 - 2 * t));
        var offset = strength.Offset * way;
        return new(snap ? Vector2.Round(offset) : offset, strength.Turn * way.X, strength.Swell * way);
    }

    Vector2 Turn(int n)
    {
        if (n == 0 || n >= turns)
            return default;
        var miss = Noise(n) * randomness * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(direction + n * MathF.PI + miss);
        return new Vector2(cos, sin) * (fade ? 1 - (float)n / turns : 1);
    }

    /// <summary>-1 to 1, the same for each n every time, so that the shake can also run backwards.</summary>
    float Noise(int n)
    {
        var mixed = (seed + (uint)n) * 0x9E3779B9;
        mixed = (mixed ^ mixed >> 15) * 0x85EBCA6B;
        return (mixed ^ mixed >> 13) / (float)uint.MaxValue * 2 - 1;
    }
}
