namespace Game;

/// <summary>Takes its object away when the level is over.</summary>
public sealed class Farewell(float delay = 0) : Component
{
    const float Seconds = 0.35f;

    protected override void OnStarted() => MainController.instance?.onLevelComplete += () => Object.ScaleTo(0, Seconds).Ease(Ease.InBack).After(delay);
}
