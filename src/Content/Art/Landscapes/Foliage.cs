using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>The colours of a plant in the light of its scene.</summary>
/// <param name="Sun">Where the light comes from: -1 left to 1 right, and from above.</param>
sealed record Foliage(Vector3 Shade, Vector3 Body, Vector3 Lit, Vector3 Bark, Vector2 Sun)
{
    public Foliage(string shade, string body, string lit, string bark, float sunX, float sunY)
        : this(Tone.Of(shade), Tone.Of(body), Tone.Of(lit), Tone.Of(bark), Vector2.Normalize(new(sunX, sunY))) { }

    /// <summary>The colour of a spot that faces the given way, for a light value shifted by chance.</summary>
    public SKColor Facing(Vector2 way, float chance) =>
        Tone.Ramp(.42f + .5f * Vector2.Dot(way, Sun) + chance, Shade, Body, Lit).Ink();
}
