using Game;

namespace Quizmoor;

/// <summary>A sub-category that the player may choose.</summary>
public sealed record QuizmoorCategorySelectionInfo(string categoryName)
{
    /// <summary>Those for which a quiz in it counts. The first gives its icon.</summary>
    public List<QuizEvent> associatedEvents { get; } = [];
}
