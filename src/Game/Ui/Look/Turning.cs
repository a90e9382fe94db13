namespace Game;

/// <summary>Turns its object for ever, by so many degrees a second.</summary>
public sealed class Turning(float degreesPerSecond) : Component
{
    protected override void OnStarted() => Object.TurnBy(360, 360 / degreesPerSecond).Loop();
}
