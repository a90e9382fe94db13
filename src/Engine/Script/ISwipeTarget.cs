using System.Numerics;

namespace Engine;

/// <summary>A component on which words are swiped, such as the letter wheel: tells a script where to lead the finger.</summary>
public interface ISwipeTarget
{
    /// <summary>
    /// The points of the screen to pass for these letters, on a way that touches no others; null when they can't be swiped here now.
    /// </summary>
    IReadOnlyList<Vector2>? PathOf(string letters);

    /// <summary>The words that are still to be found.</summary>
    IEnumerable<string> OpenWords { get; }
}
