/*
 * Builds the view of one flying piece, whose owner then calls Sparkle for the jump, TakeOff for
 * the flight and Land at the end. Land hides the image and swaps the sparkle's effect, and nothing
 * here undoes that, so a piece serves for one flight.
 */
using SkiaSharp;

namespace Game;

/// <summary>One of the coins, or whatever it is, that fly to a counter. It sparkles when it jumps and when it lands, and leaves a trail in between.</summary>
sealed class FlyingPiece : Component
{
    const float Size = 127;

    static readonly ParticleEffect flash = new()
    {
        Pictures = new(ParticleShapes.Glow), Burst = 1, Lifetime = 0.32f, Size = 340, Colors = [Palette.Gold.Fade(0.3f)], Glows = true,
        SizeOverLife = Curve.Smooth((0, 0.5f), (1, 1)), AlphaOverLife = Curve.Smooth((0, 1), (1, 0)),
    };

    static readonly ParticleEffect sparkles = ParticleEffects.StarBurst with
    {
        Burst = 7, From = BirthPlace.Ring(50), Speed = (260, 620), Size = (18, 40), Lifetime = (0.4f, 0.7f), Glows = true, Below = [flash],
    };

    /// <summary>
    /// Static fields are set in textual order, so this must stay below sparkles, as sparkles must
    /// stay below flash. Halving the lifetime gives 0.2 to 0.35 seconds.
    /// </summary>
    static readonly ParticleEffect landing = sparkles with { Lifetime = sparkles.Lifetime * 0.5f };

    static readonly ParticleEffect dust = ParticleEffects.Sparkle with
    {
        Rate = 70, Duration = 1, Loop = true, From = BirthPlace.Circle(36), Lifetime = (0.2f, 0.45f), Size = (24, 54), Detached = true,
    };

    Image image = null!;
    Particles sparkle = null!, trail = null!;

    public static SceneObject View(FlyingPiece piece, string icon)
    {
        var view = new SceneObject(icon)
        {
            piece,
            new SceneObject("trail") { (piece.trail = new(dust)) },
            (piece.image = Look.Icon(icon, Size)),
        };
        var burst = new SceneObject("sparkle");
        piece.sparkle = sparkles.AddTo(burst);
        view.Add(burst);
        view.Size = new(Size);
        return view;
    }

    public void Sparkle() => sparkle.Play();

    public void TakeOff() => trail.Play();

    public void Land()
    {
        // Only the image goes out; the object stays active, since the burst below still has to
        // play on its child.
        image.Enabled = false;
        trail.Stop();
        (sparkle.Effect, sparkle.Color) = (landing, sparkle.Color.Fade(0.5f));
        sparkle.Play();
    }
}
