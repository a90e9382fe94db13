namespace Game;

/// <summary>Lets its object fade and brighten slowly, also while the game's time stands still.</summary>
public sealed class Glow : Component
{
    public float cycleDuration = 5, maxAlpha = 1, minAlpha = 0.5f;

    Tween? pulse;

    protected override void OnEnabled()
    {
        var group = Object.GetOrAdd<OpacityGroup>();
        group.Alpha = maxAlpha;
        pulse = group.FadeTo(minAlpha, cycleDuration / 2).Ease(Ease.InOutQuad).Yoyo().RealTime();
    }

    protected override void OnDisabled() => pulse?.Kill();
}
