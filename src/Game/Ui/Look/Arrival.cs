namespace Game;

/// <summary>Brings its object in when the scene starts, from a little way off and with a slight overshoot.</summary>
public sealed class Arrival(float delay = 0, float fromX = 0, float fromY = 0) : Component
{
    const float Seconds = 0.5f;

    protected override void OnStarted()
    {
        var group = Object.GetOrAdd<OpacityGroup>();
        group.Alpha = 0;
        group.FadeTo(1, Seconds / 3).After(delay);
        Object.ComeFrom(new(fromX, fromY), Seconds, Ease.OutBack).After(delay);
    }
}
