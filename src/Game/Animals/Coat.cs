using SkiaSharp;

namespace Animals;

/// <summary>A colour under light from above. Made from one colour, so that all pets stand in the same light.</summary>
sealed record Coat(SKColor Light, SKColor Mid, SKColor Dark)
{
    static readonly SKColor sun = SKColor.Parse("#FFF8DC"), dusk = SKColor.Parse("#5C1F4A");

    public static implicit operator Coat(string color) => From(SKColor.Parse(color));

    /// <summary>The same on the side away from the player.</summary>
    public Coat Far => From(Mid.Toward(dusk, 0.2f));

    static Coat From(SKColor mid) => new(mid.Toward(sun, 0.42f), mid, mid.Toward(dusk, 0.3f));
}
