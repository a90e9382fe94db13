using Game;
using SkiaSharp;

namespace Ferrix;

/// <summary>The title's own pictures.</summary>
static class Pictures
{
    static readonly SKColor deepTeal = Palette.Hex("#07505E"), deepCoral = Palette.Hex("#8E1A2E");

    public static string Path(string name) => $"game/{GameNames.Ferrix}/pictures/{name}";

    public static Image Image(string name) => new(Resources.Sprite(Path(name))) { Touchable = false };

    /// <summary>Below the white letters of a cushion.</summary>
    public static SKColor Ink(bool isChosen) => isChosen ? deepCoral : deepTeal;
}
