using SkiaSharp;

namespace Zentivo;

/// <summary>One piece of paper.</summary>
/// <param name="Fold">When it unfolds: 0 the stem, 1 to 3 the sheets behind each other, 4 what hangs on them.</param>
readonly record struct Cut(SKPath Path, SKColor Color, int Fold = 0);
