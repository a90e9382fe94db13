namespace Engine;

// What a component implements to take part in pointer events. Each kind goes by itself to the nearest object, from the one that was hit
// upwards, with an active component that handles it. To pass an event on, call the other object's handler.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent e);
}

/// <summary>
/// The release of a press, wherever the pointer is by then. It comes early when another object takes the gesture over as its drag.
/// </summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent e);
}

/// <summary>Pressed and released on the same object, without a drag. Comes after the release.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent e);
}

/// <summary>The pointer came over the object or something below it, pressed or not. Every handler up to the root gets it.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent e);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent e);
}

/// <summary>The press moved beyond the threshold. Begin and end go to the object that handles <see cref="IDrag"/>.</summary>
public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent e);
}

public interface IDrag
{
    void OnDrag(PointerEvent e);
}

/// <summary>Comes last at the release.</summary>
public interface IEndDrag
{
    void OnEndDrag(PointerEvent e);
}

public interface IScroll
{
    void OnScroll(PointerEvent e);
}
