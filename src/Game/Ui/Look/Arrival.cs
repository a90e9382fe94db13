namespace Game;

/// <summary>Brings its object in when the scene starts, from a little way off and with a slight overshoot.</summary>
public sealed class Arrival(float delay = 0, float fromX = 0, float fromY = 0) : Component
{
    const float Seconds = 0.5f;

    protected override void OnStarted()
    {
        var place = Object.Position;
        var group = Object.GetOrAdd<OpacityGroup>();
        group.Alpha = 0;
        Object.Position = place + new Vector2(fromX, fromY);
        group.FadeTo(1, Seconds / 3).After(delay);
        Object.MoveTo(place, Seconds).Ease(Ease.OutBack).After(delay);
    }
}
