/*
 * Shows a single flying coin with its sparkle and trail, and tells the GridCoinCollectAnimation
 * handed to Reset of sparkles and landings. View builds the picture and both particle systems, and
 * OnCreated notes the two colours that Sparkle switches between. Reset readies the coin for a
 * flight; it also brings back the picture, which HideCoin switches off at the landing.
 */
using SkiaSharp;

namespace Game;

/// <summary>One of the coins that fly to a counter. It sparkles when it jumps and when it lands, and leaves a trail in between.</summary>
public sealed class AnimatedCoin : Component
{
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
    /// Loops, so the trail lasts as long as the flight does, until HideCoin or Reset stops it.
    /// </summary>
    static readonly ParticleEffect dust = ParticleEffects.Sparkle with
    {
        Rate = 70, Duration = 1, Loop = true, From = BirthPlace.Circle(36), Lifetime = (0.2f, 0.45f), Size = (24, 54), Detached = true,
    };

    public Image image = null!;
    public Particles particleSystem = null!, trail = null!;

    GridCoinCollectAnimation? gridCoinCollectAnimation;
    SKColor originalParticleColor, hidingParticleColor;

    [Template("Prefabs/StatViews/AnimatedCoin")]
    static SceneObject View(AnimatedCoin coin)
    {
        var view = new SceneObject
        {
            coin,
            new SceneObject("trail") { (coin.trail = new(dust)) },
            (coin.image = Look.Icon("coin", GridCoinCollectAnimation.DefaultCoinSize.Y)),
        };
        var sparkle = new SceneObject("sparkle");
        coin.particleSystem = sparkles.AddTo(sparkle);
        view.Add(sparkle);
        view.Size = GridCoinCollectAnimation.DefaultCoinSize;
        return view;
    }

    protected override void OnCreated()
    {
        // Must be read before the first Sparkle, which overwrites the colour.
        originalParticleColor = particleSystem.Color;
        hidingParticleColor = originalParticleColor.Fade(0.5f);
    }

    public void Reset(GridCoinCollectAnimation grid)
    {
        gridCoinCollectAnimation = grid;
        (Object.Position, Object.Scale, Object.Rotation, image.Enabled) = (Vector2.Zero, Vector2.One, 0, true);
        StopAllRoutines();
        trail.StopAndClear();
    }

    /// <summary>
    /// The grid is looked up when the delay ends, not when the call is made; without one, only the
    /// sparkle shows.
    /// </summary>
    public void PlaySparkle(float delay) => Timer.Schedule(this, delay, () =>
    {
        Sparkle(1, originalParticleColor);
        gridCoinCollectAnimation?.OnSparkle();
    });

    public void TakeOff() => trail.Play();

    /// <summary>It has landed.</summary>
    public void HideCoin()
    {
        image.Enabled = false;
        trail.Stop();
        Sparkle(0.5f, hidingParticleColor);
        gridCoinCollectAnimation?.OnCoinDeposited();
    }

    void Sparkle(float lifetime, SKColor color)
    {
        // Scaled from the unchanging sparkles rather than from the current effect, so that
        // shortening doesn't add up: a landing gets 0.2 to 0.35 seconds, and the next jump 0.4 to
        // 0.7 again.
        particleSystem.Effect = particleSystem.Effect with { Lifetime = sparkles.Lifetime * lifetime };
        particleSystem.Color = color;
        particleSystem.Play();
    }
}
