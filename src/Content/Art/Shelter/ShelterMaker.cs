/*
 * Renders the pictures of one title through the local Write, which takes sizes in points, doubles
 * them to pixels and saves a PNG. The painters draw in points too, so only Write knows the
 * resolution. Everything runs in turn, and Write has finished with a painter when it returns.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>What the pets' title is made of: cushions and what lies on them, and the house with a face.</summary>
public sealed class ShelterMaker : Maker
{
    const string Folder = "game/Ferrix/pictures";
    const int PixelsPerPoint = 2;

    public override void Make(Workspace workspace)
    {
        // The crate and the web share the cushions' size, margins included, so all of them fit the
        // same place without an offset.
        var (width, height) = (Cushion.Width + 2 * Cushion.Aside, Cushion.Height + Cushion.Above + Cushion.Below);
        foreach (var (name, cloth) in Cloth.All)
            Write(name, width, height, canvas => Cushion.Draw(canvas, cloth));
        Write("crate", width, height, Cushion.DrawCrate);
        Write("web", width, height, Cushion.DrawWeb);
        Write("balloon", 120, 190, Cushion.DrawBalloon);
        Write("mattress", 1060, 150, Furniture.DrawMattress);
        // Each pass writes one state of house, window and lamp; both states have equal sizes, so
        // one can replace the other in place.
        foreach (var isDusk in new[] { false, true })
        {
            Write(isDusk ? "house-dusk" : "house", ShelterHouse.Width, ShelterHouse.Height, canvas => ShelterHouse.Draw(canvas, isDusk));
            Write(isDusk ? "window-lit" : "window", 260, 260, canvas => ShelterHouse.DrawWindow(canvas, isDusk));
            Write(isDusk ? "lamp-lit" : "lamp", 140, 140, canvas => Furniture.DrawLamp(canvas, isDusk));
        }
        Write("sill", 260, 260, ShelterHouse.DrawSill);
        Write("door", 260, 380, ShelterHouse.DrawDoor);
        Write("doorway", 260, 380, ShelterHouse.DrawDoorway);

        void Write(string name, int wide, int high, Action<SKCanvas> draw)
        {
            // A balloon of 120 by 190 points becomes 240 by 380 pixels.
            using var picture = Raster.Draw(wide * PixelsPerPoint, high * PixelsPerPoint, canvas =>
            {
                canvas.Scale(PixelsPerPoint);
                draw(canvas);
            });
            workspace.Write($"{Folder}/{name}.png", picture.ToPng());
        }
    }
}
