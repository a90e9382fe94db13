/*
 * Clips the canvas to a rounded frame, lets the painter that All holds for the title fill it, and
 * lays a pale rim over the result; painters work in a square of 100 by 100.
 */
using SkiaSharp;

namespace Content.Art.Titles.Icons;

/// <summary>The icons of the titles: one thing from each one's world, on its own ground.</summary>
static partial class TitleIcons
{
    public static readonly Dictionary<string, Action<SKCanvas>> All = new()
    {
        ["Tandrel"] = Palm, ["Caskel"] = Castle, ["Ravelle"] = Sheep, ["Quizmoor"] = Star, ["Zentivo"] = Acorn,
        ["Ferrix"] = House, ["Tessim"] = Tiles, ["Cadrelles"] = Balloons, ["Ombrel"] = Umbrella, ["Rubblon"] = Foil,
    };

    public static void Paint(SKCanvas canvas, string title)
    {
        var frame = new SKRoundRect(SKRect.Create(1, 1, 98, 98), 23);
        canvas.ClipRoundRect(frame, antialias: true);
        All[title](canvas);
        // The rim is centred on the frame's edge, so the clip leaves only its inner half, 1.7 of
        // 3.4.
        canvas.DrawRoundRect(frame, Brush.Down(0, 100, "#B0FFFFFF", "#20FFFFFF", "#40000A30").Stroked(3.4f));
    }

    static void Ground(this SKCanvas canvas, params string[] colours) => canvas.DrawRect(0, 0, 100, 100, Brush.Down(0, 100, colours));
}
