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

    /// <summary>A cream disc with a dark sign.</summary>
    public static PushButton InkDisc(string name, string icon, float radius)
    {
        var disc = Look.Disc(name, icon, radius);
        disc.Object.Find(icon)!.Get<Image>()!.Color = Palette.Ink;
        return disc;
    }
}
