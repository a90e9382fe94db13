using Game;
using SkiaSharp;
using static Game.Look;

namespace Tessim;

/// <summary>The parts of this title's screens: white plates on the wall, with cobalt letters.</summary>
static class Plaster
{
    const float HeaderMargin = 20;

    public static readonly SKColor Ink = Palette.Hex("#16306E"), SoftInk = Palette.Hex("#4A68A8"), Cobalt = Palette.Hex("#1B46A8"), Lemon = Palette.Hex("#F5B51E"), Done = Palette.Hex("#177A40");

    static readonly SKColor edge = Palette.Hex("#9FB3D4"), shade = Palette.Hex("#0A1E50").Fade(0.4f);

    public static Shape Plate(float radius = 30, float depth = 10) => new()
    {
        Fill = new(SKColors.White, Palette.Hex("#E8EFF9")), Radius = radius, Lip = new(depth, edge), Shadow = new(depth * 1.8f, depth * 1.2f, shade),
    };

    /// <summary>Puts something on the middle line of a tall window, or of the right half of a wide one: smaller where there is less room.</summary>
    /// <param name="y">From the top when negative, else from the foot; the same for wide windows.</param>
    public static SceneObject Place(SceneObject part, float y, float yInWide)
    {
        Layouts.RebuildNow(part);
        var place = new SceneObject($"{part.Name}Place") { Fitting.View(part) };
        return place.Arrange(isWide =>
        {
            var (from, height) = (isWide ? 0.5f : 0, isWide ? yInWide : y);
            var side = height < 0 ? 1 : 0;
            place.Anchors = new(new(from, side), new(1, side));
            place.Position = new(isWide ? -Stage.Margin / 4 : 0, height);
            place.SizeDelta = new(isWide ? -Stage.Margin * 3 / 2 : 0, part.Height);
        });
    }

    /// <summary>As large as it was made, or as there is room for.</summary>
    public static void Fit(SceneObject header, float room) => header.Scale = new(MathF.Min(1, (room - 2 * HeaderMargin) / MathF.Max(1, header.Width)));

    public static Label Number(string text, float size, string name = "number")
    {
        var number = Caption(text, size, name);
        number.Color = Ink;
        number.FitLine(size, size / 2);
        return number;
    }
}
