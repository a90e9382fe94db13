namespace QMB.Minigames;

/// <summary>Answers as soon as a finger is down, where a button would wait for its release.</summary>
public sealed class QuickTouch(Action touched) : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => touched();
}
