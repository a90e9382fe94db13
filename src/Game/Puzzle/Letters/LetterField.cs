namespace Game;

/// <summary>
/// Letters on the screen that words are swiped through. Follows the finger from letter to letter, however fast it is; what makes a word is for those who
/// derive from it. Stands on an object that takes the touches of all letters.
/// </summary>
public abstract class LetterField<T> : Component, IPointerDown, IPointerUp, IDrag, ISwipeTarget where T : Component
{
    Vector2 finger;
    T? under;
    bool hasMoved;

    /// <summary>Those that can be touched now.</summary>
    protected abstract IEnumerable<T> Letters { get; }

    /// <summary>How far from its middle a letter feels the finger, in points of the screen.</summary>
    protected abstract float Reach { get; }

    /// <summary>A finger is on the field.</summary>
    public bool IsHeld { get; private set; }

    protected abstract void OnPressed(T letter);

    /// <summary>The finger has come to another letter.</summary>
    protected abstract void OnEntered(T letter);

    /// <param name="wasDragged">It has come to other letters; otherwise the first one was only tapped.</param>
    protected abstract void OnReleased(bool wasDragged);

    public abstract IReadOnlyList<Vector2>? PathOf(string letters);

    public abstract IEnumerable<string> OpenWords { get; }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        (finger, under) = (e.Position, At(e.Position));
        if (under == null)
            return;
        (IsHeld, hasMoved) = (true, false);
        OnPressed(under);
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (!IsHeld)
            return;
        var steps = MathF.Ceiling(Vector2.Distance(finger, e.Position) / (Reach / 2));
        for (var step = 1; step <= steps; step++)
            if (At(Vector2.Lerp(finger, e.Position, step / steps)) is { } letter && letter != under)
            {
                hasMoved = true;
                OnEntered(under = letter);
            }
        finger = e.Position;
    }

    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        if (!IsHeld)
            return;
        IsHeld = false;
        OnReleased(hasMoved);
    }

    T? At(Vector2 point)
    {
        var near = Letters.MinBy(letter => Vector2.DistanceSquared(letter.Object.ScreenPosition, point));
        return near != null && Vector2.Distance(near.Object.ScreenPosition, point) <= Reach ? near : null;
    }

    /// <summary>Whatever the finger still does is no part of a word, such as when the letters are hung anew.</summary>
    protected void LetGo() => IsHeld = false;

    protected override void OnDisabled() => LetGo();
}
