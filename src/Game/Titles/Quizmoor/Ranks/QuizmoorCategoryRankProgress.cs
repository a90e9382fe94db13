using Game;

namespace Quizmoor;

/// <summary>A right answer on the way to the next rank. The shares are of the right answers that a rank asks for.</summary>
/// <param name="Risen">The rank that it has brought; 0 for none.</param>
public sealed record QuizmoorCategoryRankProgress(string categoryName, float lastRankProgress, float currentRankProgress, int Risen = 0);
