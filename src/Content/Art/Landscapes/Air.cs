using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>The haze that far things fade into.</summary>
/// <param name="Reach">The distance in metres at which a third of a thing's own colour is left.</param>
sealed record Air(Vector3 Haze, float Reach)
{
    public Air(string haze, float reach) : this(Tone.Of(haze), reach) { }

    public Vector3 Over(Vector3 tone, float distance) => Vector3.Lerp(Haze, tone, Clear(distance));

    public SKColorFilter Filter(float distance)
    {
        var clear = Clear(distance);
        var haze = Haze * (1 - clear);
        return SKColorFilter.CreateColorMatrix(
        [
            clear, 0, 0, 0, haze.X,
            0, clear, 0, 0, haze.Y,
            0, 0, clear, 0, haze.Z,
            0, 0, 0, 1, 0,
        ]);
    }

    float Clear(float distance) => MathF.Exp(-distance / Reach);
}
