namespace Game;

public enum TimeEffect { SpeedUp = 0, SlowDown = 1, Pause = 2 }

/// <summary>Changes the pace of the game while it is held. A pause lasts until the next press.</summary>
public sealed class SpeedUpButton : Component, IPointerDown, IPointerUp, IPointerExit
{
    const float fastTimeScale = 8, slowTimeScale = 0.2f, pauseTimeScale = 0, ResetDelay = 0.01f;

    public TimeEffect timeEffect;

    DelayedCall? reset;

    public void OnPointerDown(PointerEvent e) => Clock.Scale = Clock.Scale == 0 ? 1 : timeEffect switch
    {
        TimeEffect.SpeedUp => fastTimeScale,
        TimeEffect.SlowDown => slowTimeScale,
        _ => pauseTimeScale,
    };

    public void OnPointerUp(PointerEvent e) => ResetSoon();
    public void OnPointerExit(PointerEvent e) => ResetSoon();

    public void ResetTimeScale() => Clock.Scale = 1;

    /// <summary>In game time, which stands still during a pause.</summary>
    void ResetSoon()
    {
        reset?.Cancel();
        reset = After(ResetDelay, ResetTimeScale);
    }
}
