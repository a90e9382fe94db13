/*
 * Renders a fixed table of pictures into PNG files, each entry holding a path, a size in pixels
 * and a painter. Draw wraps painters that work in points around the middle, while emblems get a
 * canvas of 100 units. Make runs the entries in parallel, so painters must not change anything
 * they share.
 */
using Content.Art.Titles;

namespace Content.Art.Minigames;

/// <summary>The emblems of the small games by their ids, and what moves in them: minigames/emblems/ID.png, minigames/pictures/NAME.png.</summary>
public sealed class MinigamePictureMaker : Maker
{
    const int PixelsPerPoint = 2, EmblemPixels = 288;

    static readonly Picture[] pictures =
    [
        Draw("hole", 340, 190, Toys.DrawHole), Draw("hammer", 560, 300, Toys.DrawHammer),
        Draw("bow", 780, 240, Archery.DrawBow), Draw("arrow", 120, 290, Archery.DrawArrow),
        .. IceCream.Flavours.Select((flavour, index) => Draw($"scoop{index + 1}", IceCream.Width, IceCream.Height, canvas => IceCream.DrawScoop(canvas, flavour))),
        Draw("cone", 280, 360, IceCream.DrawCone),
        Draw("pearl", 170, 170, Desert.DrawPearl), Draw("ruff", 190, 130, Desert.DrawRuff), Draw("glow", 260, 260, Desert.DrawGlow),
        Draw("pebbles", 1110, 60, Desert.DrawPebbles), Draw("finish", 262, 174, Desert.DrawFinish),
        .. Emblems.All.Keys.Select(game => new Picture($"minigames/emblems/{game}", EmblemPixels, EmblemPixels, canvas =>
        {
            // Scales by 2.88, so that an emblem painted 100 units wide fills its 288 pixels.
            canvas.Scale(EmblemPixels / 100f);
            Emblems.Paint(canvas, game);
        })),
    ];

    public override void Make(Workspace workspace) => pictures.AsParallel().ForAll(picture =>
    {
        using var image = Raster.Draw(picture.Width, picture.Height, picture.Paint);
        workspace.Write(picture.Path + ".png", image.ToPng());
    });

    /// <summary>In points, from the picture's middle.</summary>
    static Picture Draw(string name, int width, int height, Action<SkiaSharp.SKCanvas> paint) => new($"minigames/pictures/{name}", width * PixelsPerPoint, height * PixelsPerPoint, canvas =>
    {
        // Scaling comes first, so the shift counts in points: a hole of 340 by 190 becomes 680 by
        // 380 pixels with its origin at pixel (340, 190).
        canvas.Scale(PixelsPerPoint);
        canvas.Translate(width / 2f, height / 2f);
        paint(canvas);
    });
}
