using System.Numerics;

namespace Engine;

/// <summary>Something that things are dragged onto, and not just anywhere: it tells scripts where to let go.</summary>
public interface IDropTarget
{
    /// <summary>In points from the picture's centre; null when there is no place for it.</summary>
    Vector2? PlaceFor(SceneObject dragged);
}
