using SkiaSharp;

namespace Game;

/// <summary>One coin of the grid. It sparkles when it jumps, and fainter when it lands.</summary>
public sealed class AnimatedCoin : Component
{
    public Image image = null!;
    public Particles particleSystem = null!;

    GridCoinCollectAnimation? gridCoinCollectAnimation;
    ParticleEffect sparkle = null!;
    SKColor originalParticleColor, hidingParticleColor;

    [Template("Prefabs/StatViews/AnimatedCoin")]
    static SceneObject View(AnimatedCoin coin)
    {
        coin.image = Look.Icon("coin", GridCoinCollectAnimation.DefaultCoinSize.Y);
        coin.particleSystem = new(ParticleEffects.StarBurst with { Burst = 7, Speed = (260, 620), Size = (18, 40), Lifetime = (0.4f, 0.7f), From = BirthPlace.Ring(50) });
        var view = new SceneObject { coin, coin.image, new SceneObject("sparkle") { coin.particleSystem } };
        view.Size = GridCoinCollectAnimation.DefaultCoinSize;
        return view;
    }

    protected override void OnCreated()
    {
        sparkle = particleSystem.Effect;
        originalParticleColor = particleSystem.Color;
        hidingParticleColor = originalParticleColor.Fade(0.5f);
    }

    public void Reset(GridCoinCollectAnimation grid)
    {
        gridCoinCollectAnimation = grid;
        (Object.Position, Object.Scale, image.Enabled) = (Vector2.Zero, Vector2.One, true);
    }

    public void PlaySparkle(float delay) => Timer.Schedule(this, delay, () =>
    {
        Sparkle(1, originalParticleColor);
        gridCoinCollectAnimation?.OnSparkle();
    });

    /// <summary>It has landed.</summary>
    public void HideCoin()
    {
        image.Enabled = false;
        Sparkle(0.5f, hidingParticleColor);
        gridCoinCollectAnimation?.OnCoinDeposited();
    }

    void Sparkle(float lifetime, SKColor color)
    {
        particleSystem.Effect = sparkle with { Lifetime = sparkle.Lifetime * lifetime };
        particleSystem.Color = color;
        particleSystem.Play();
    }
}
