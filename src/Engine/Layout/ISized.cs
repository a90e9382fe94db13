namespace Engine;

/// <summary>
/// Content that knows how large it wants to be: gives its object a size where none is set by hand. It calls
/// <see cref="SceneObject.LayoutChanged"/> when it is enabled and when it wants another size.
/// </summary>
public interface ISized
{
    float PreferredWidth { get; }

    /// <summary>For the width that the object has now.</summary>
    float PreferredHeight { get; }

    /// <summary>What is left of the width when a layout group is short of room.</summary>
    float MinimumWidth => PreferredWidth;
}
