namespace Game;

/// <summary>Turns its object whenever it appears, ever more slowly: who still looks has seen it, and light over the whole window is never drawn for nothing.</summary>
public sealed class ComingToRest(float degreesPerSecond) : Component
{
    const float Seconds = 9;

    Tween? turn;

    protected override void OnEnabled()
    {
        turn?.Kill();
        turn = Object.TurnBy(degreesPerSecond * Seconds, Seconds);
    }
}
