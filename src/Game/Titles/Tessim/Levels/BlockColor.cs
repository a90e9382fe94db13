/*
 * Names the kinds of block colour and pairs them with a value and a word; a cell that is empty or
 * holds a stone has None.
 */
using SkiaSharp;

namespace Tessim;

public enum BlockColorType { None, ColorRainbow, Color1, Color2, Color3, Color4, Color5, Color6 }

/// <param name="Word">As texts name it.</param>
public sealed record BlockColor(BlockColorType blockColor, SKColor colorValue, string Word = "")
{
    public static readonly BlockColorType[] STANDARD_REGULAR_COLORS =
        [BlockColorType.Color1, BlockColorType.Color2, BlockColorType.Color3, BlockColorType.Color4, BlockColorType.Color5, BlockColorType.Color6];
}
