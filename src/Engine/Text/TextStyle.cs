using SkiaSharp;

namespace Engine;

/// <summary>How a stretch of text looks; without a colour it has the label's.</summary>
readonly record struct TextStyle(Font Font, float Size, SKColor? Color = null, bool Underlined = false);

/// <summary>A stretch of text in one style, up to but not including <see cref="End"/>.</summary>
readonly record struct TextRun(int Start, int End, TextStyle Style);
