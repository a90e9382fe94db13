/*
 * Lists this title's pictures and ties each name and size to the code that paints it. An entry
 * hands a name, a size in points and a paint action to Draw, which makes the room in pixels and
 * scales the canvas, so the painters count in points. Cushion entries pass through OnCushion
 * first, which gives them one common size.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ferrix;

/// <summary>Cushions and what lies on them, and the house with a face. The yard behind them is painted by the game, for any window.</summary>
public sealed class FerrixArt : TitleArt
{
    /// <summary>
    /// Draw takes both the picture's size and the canvas's scale from it, so the two can't drift
    /// apart.
    /// </summary>
    const int PixelsPerPoint = 2;

    protected override IReadOnlyList<Picture> Pictures =>
    [
        .. Cloth.All.Select(kind => OnCushion(kind.Name, canvas => Cushion.Draw(canvas, kind.Cloth))),
        OnCushion("crate", Cushion.DrawCrate),
        OnCushion("web", Cushion.DrawWeb),
        Draw("balloon", 120, 190, Cushion.DrawBalloon),
        Draw("mattress", 1060, 150, Furniture.DrawMattress),
        Draw("lamp", 140, 140, canvas => Furniture.DrawLamp(canvas, isLit: false)),
        Draw("lamp-lit", 140, 140, canvas => Furniture.DrawLamp(canvas, isLit: true)),
        Draw("house", ShelterHouse.Width, ShelterHouse.Height, canvas => ShelterHouse.Draw(canvas, isDusk: false)),
        Draw("house-dusk", ShelterHouse.Width, ShelterHouse.Height, canvas => ShelterHouse.Draw(canvas, isDusk: true)),
        Draw("window", 260, 260, canvas => ShelterHouse.DrawWindow(canvas, isLit: false)),
        Draw("window-lit", 260, 260, canvas => ShelterHouse.DrawWindow(canvas, isLit: true)),
        Draw("sill", 260, 260, ShelterHouse.DrawSill),
        Draw("door", 260, 380, ShelterHouse.DrawDoor),
        Draw("doorway", 260, 380, ShelterHouse.DrawDoorway),
    ];

    Picture OnCushion(string name, Action<SKCanvas> paint) => Draw(name, Cushion.Width + 2 * Cushion.Aside, Cushion.Height + Cushion.Above + Cushion.Below, paint);

    /// <summary>In points of the screen.</summary>
    Picture Draw(string name, int width, int height, Action<SKCanvas> paint) => new($"game/{Title}/pictures/{name}", width * PixelsPerPoint, height * PixelsPerPoint, canvas =>
    {
        // Has to come before paint: the balloon's 120 by 190 points get 240 by 380 pixels, and
        // unscaled it would fill just the upper left quarter.
        canvas.Scale(PixelsPerPoint);
        paint(canvas);
    });
}
