using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>The pictures of the glazed tiles, and the colours that go with them.</summary>
public static class Tile
{
    const string Folder = "game/Tessim/tiles/";

    /// <summary>A picture's width against that of its tile: the rest is shadow.</summary>
    public const float Reach = 1.2f;

    public const string Dot = Folder + "dot", Stone = Folder + "stone", Cracked = Folder + "cracked", Gold = Folder + "gold", Row = Folder + "row", Column = Folder + "column";
    public const string Bomb = "icons/bomb", Trash = "icons/wastebasket";

    static readonly Dictionary<BlockColorType, BlockColor> colors = new BlockColor[]
    {
        new(BlockColorType.Color1, Palette.Hex("#1F5FD6"), "blue"), new(BlockColorType.Color2, Palette.Hex("#1F9A52"), "green"),
        new(BlockColorType.Color3, Palette.Hex("#7B45C6"), "purple"), new(BlockColorType.Color4, Palette.Hex("#DB3F36"), "red"),
        new(BlockColorType.Color5, Palette.Hex("#149BA8"), "teal"), new(BlockColorType.Color6, Palette.Hex("#F2AE16"), "yellow"),
    }.ToDictionary(color => color.blockColor);

    public static BlockColor ColorOf(BlockColorType type) => colors.GetValueOrDefault(type) ?? new(type, SKColors.White);

    public static string PathOf(BlockColorType type) => Folder + (colors.TryGetValue(type, out var color) ? color.Word : "rainbow");

    /// <summary>Reads them all before they are needed.</summary>
    public static void Preload() => Resources.Preload(colors.Keys.Select(PathOf).Concat([PathOf(BlockColorType.ColorRainbow), Dot, Stone, Cracked, Gold]));
}
