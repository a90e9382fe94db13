using System.Numerics;

namespace Engine;

/// <summary>What the finger or mouse does. One object serves a whole gesture, from press to release; handlers may change what is writable.</summary>
public sealed class PointerEvent
{
    /// <summary>In points from the picture's centre, y up, like <see cref="SceneObject.ScreenPosition"/>.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>In window pixels from the top left corner.</summary>
    public Vector2 WindowPosition { get; internal set; }

    /// <summary>In points since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Moved more to the side than up or down since the press.</summary>
    public bool IsAcross => MathF.Abs(Position.X - PressPosition.X) > MathF.Abs(Position.Y - PressPosition.Y);

    /// <summary>The front-most object under the pointer.</summary>
    public SceneObject? Target { get; internal set; }

    /// <summary>The front-most object that lay under the press.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that gets the drag events. A handler may hand the rest of the drag to another object.</summary>
    public SceneObject? Dragged { get; set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The release will count as a click. True from the press until a drag begins or a handler clears it.</summary>
    public bool EligibleForClick { get; set; }

    /// <summary>At the release: the press ended from outside, and what was dragged goes back to where it was.</summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>Turns of the wheel: positive y scrolls towards the top.</summary>
    public Vector2 Scroll { get; internal set; }
}
