namespace Game;

/// <summary>Swells now and then, as the one thing to touch next. Belongs around a button, not on it.</summary>
public sealed class Beckoning : Component
{
    const float Swell = 1.035f, Seconds = 0.45f, Pause = 3.5f;

    protected override void OnStarted() =>
        this.PlayNowAndThen(Pause, () => new Sequence()
            .Append(Object.ScaleTo(Swell, Seconds).Ease(Ease.InOutSine))
            .Append(Object.ScaleTo(1, Seconds).Ease(Ease.InOutSine)));
}
