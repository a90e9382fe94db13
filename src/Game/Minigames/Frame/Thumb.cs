namespace QMB.Minigames;

/// <summary>Leads something by the same way that a finger goes, from its first point on, wherever it touches.</summary>
/// <param name="moved">Told how far, in points of the screen.</param>
public sealed class Thumb(Action<Vector2> moved) : Component, IPointerDown
{
    Vector2 last;
    bool isHeld;

    /// <summary>Since the object is there.</summary>
    public bool WasUsed { get; private set; }

    public void OnPointerDown(PointerEvent e) => (isHeld, last) = (true, e.Position);

    protected override void OnFrame()
    {
        if (isHeld && Pointer.Position != last)
        {
            WasUsed = true;
            moved(Pointer.Position - last);
            last = Pointer.Position;
        }
        isHeld &= Pointer.IsPressed;
    }
}
