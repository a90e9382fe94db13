using SkiaSharp;

namespace Game;

/// <summary>The board's colours and parts in one theme.</summary>
public sealed class ThemeSettings
{
    public SKColor lineDragColor = SKColors.White, tileHighlightColor = SKColors.White;
    public Template<Cell>? cellTile;
    public Template<LetterTile>? LetterTile;
}
