namespace Game;

/// <summary>Lets something light or loose swing around its pivot now and then.</summary>
public sealed class Breeze : Component
{
    const float Degrees = 3, Seconds = 0.9f, Pause = 1.5f;

    protected override void OnStarted()
    {
        var upright = Object.Rotation;
        this.PlayNowAndThen(Pause, () => new Sequence()
            .Append(Object.TurnTo(upright + Degrees, Seconds).Ease(Ease.InOutSine))
            .Append(Object.TurnTo(upright - Degrees * 0.6f, Seconds * 1.3f).Ease(Ease.InOutSine))
            .Append(Object.TurnTo(upright, Seconds).Ease(Ease.InOutSine)));
    }
}
