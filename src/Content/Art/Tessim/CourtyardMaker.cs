/*
 * Renders the scenery of the block game, with all sizes in pixels and no scaling in between. Each
 * painter is told the size of its canvas or, like the view, relies on the one given here. The
 * ending of the name decides the format.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The block game's world as game/Tessim/courtyard/NAME.</summary>
public sealed class CourtyardMaker : Maker
{
    const int Width = 1600, Height = 2000, BorderTile = 216, Quality = 91;

    public override void Make(Workspace workspace)
    {
        var boat = new IconPackage(workspace, "fluent-emoji").Load("sailboat");
        Write("wall.jpg", Width, Height, canvas => Courtyard.Wall(canvas, Width, Height, isEvening: false));
        Write("evening.jpg", Width, Height, canvas => Courtyard.Wall(canvas, Width, Height, isEvening: true));
        Write("shade.png", 800, 800, canvas => Courtyard.Shade(canvas, 800, 800));
        Write("border.png", BorderTile, BorderTile, canvas => Courtyard.BorderTile(canvas, BorderTile));
        Write("view.png", 1040, 1140, canvas => Courtyard.View(canvas, boat));

        void Write(string name, int width, int height, Action<SKCanvas> paint)
        {
            using var picture = Raster.Draw(width, height, paint);
            // JPEG keeps no transparency, so a picture that needs it must be named .png; the
            // quality of 91 applies to JPEG alone.
            using var file = name.EndsWith(".jpg") ? picture.Encode(SKEncodedImageFormat.Jpeg, Quality) : picture.Encode(SKEncodedImageFormat.Png, 100);
            workspace.Write($"game/Tessim/courtyard/{name}", file.ToArray());
        }
    }
}
