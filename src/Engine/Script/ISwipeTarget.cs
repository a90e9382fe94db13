using System.Numerics;

namespace Engine;

/// <summary>A component on which words are swiped, such as the letter wheel: tells a script where to lead the finger.</summary>
public interface ISwipeTarget : IPlayable
{
    /// <summary>Where these letters are on the screen; null when they can't be swiped here now.</summary>
    IReadOnlyList<Vector2>? PathOf(string letters);

    /// <summary>The words that are still to be found.</summary>
    IEnumerable<string> OpenWords { get; }

    bool IPlayable.IsOpen => OpenWords.Any();

    IEnumerable<string> IPlayable.NextMove(bool wins) => OpenWords.Where(word => wins && PathOf(word) != null).Take(1).Select(word => $"swipe {word}");
}
