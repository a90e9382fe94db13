/*
 * Turns the length of a run into the opacity of an edge glow and a rate of sparks. WordStreak adds
 * View to the level's overlay and calls Show with each new length, or 0 when the run breaks. The
 * level's end shows 0 too.
 */
using static Game.Look;

namespace Game;

/// <summary>The screen's edges glow and sparkle, more with every word of a run.</summary>
public sealed class StreakGlow : SceneInstance<StreakGlow>
{
    const int GlowsFrom = 2, Steps = 11;
    const float Seconds = 0.5f, Faintest = 0.3f, Brightest = 0.95f;
    const float FewSparks = 3, ManySparks = 42;

    static readonly ParticleEffect sparks = ParticleEffects.Sparkle with
    {
        Rate = 0, Duration = 1, Loop = true, From = BirthPlace.Outline, Lifetime = (0.7f, 1.4f), Size = (18, 46), Speed = (10, 60), Gravity = new(0, 40),
    };

    readonly Particles border = new(sparks);
    readonly OpacityGroup glow = new() { Alpha = 0, BlocksTouches = false };

    public static SceneObject View()
    {
        var effect = new StreakGlow();
        return new SceneObject("StreakGlow")
        {
            effect,
            new SceneObject("glow") { effect.glow, new EdgeGlow { Color = Palette.Gold, Touchable = false } }.Fill(),
            new SceneObject("sparks") { effect.border }.Fill(),
        }.Fill();
    }

    protected override void OnStarted() => LevelFlow.instance?.Ended += () => Show(0);

    /// <summary>Beyond the last step it stays as it is; without a run it fades.</summary>
    public void Show(int streak)
    {
        // Runs from 0 at a streak of 2 to 1 at 11 and beyond: 6 gives 4/9, so a rate of about 20
        // and an opacity of 0.59. Below 2 it is negative and goes unused.
        var share = (Math.Min(streak, Steps) - GlowsFrom) / (float)(Steps - GlowsFrom);
        if (streak < GlowsFrom)
            border.Stop();
        else
        {
            border.Effect = sparks with { Rate = float.Lerp(FewSparks, ManySparks, share) };
            if (!border.IsPlaying)
                border.Play();
        }
        // An earlier fade still running would pull the opacity towards its old target.
        glow.KillTweens();
        glow.FadeTo(streak < GlowsFrom ? 0 : float.Lerp(Faintest, Brightest, share), Seconds);
    }
}
