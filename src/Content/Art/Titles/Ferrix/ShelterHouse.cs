/*
 * Paints the shelter's house, and as pictures of their own the window, sill, door and doorway that
 * go onto it. Draw, DrawDoor and DrawDoorway think in one large set of coordinates and shift the
 * canvas to bring their part into the picture, while DrawWindow and DrawSill use the picture's
 * own. Door gives closed door and open doorway the same outline, so one can take the other's
 * place. The shifts stay on the canvas afterwards.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ferrix;

/// <summary>The shelter is a house with a cat's ears. Who lives there looks out of its windows, which are put in later, as is the door.</summary>
static class ShelterHouse
{
    /// <summary>It stands in the middle of the lower edge.</summary>
    public const int Width = 980, Height = 1060;

    const string Roof = "#FF8A72", DeepRoof = "#E8484A", Lip = "#A92438";

    public static void Draw(SKCanvas canvas, bool isDusk)
    {
        // Brings x from 50 to 1030 and y from 510 to 1570 into the picture of 980 by 1060, so a
        // change of Width or Height needs a look at this too.
        canvas.Translate(-50, -510);
        canvas.DrawPath(Paths.Round(150, 830, 780, 720, 60), isDusk ? Brush.Down(830, 1550, "#F8DCC8", "#E8A890") : Brush.Down(830, 1550, "#FFFBEA", "#FFE7BE"));
        for (var y = 962; y < 1540; y += 62)
            canvas.DrawLine(160, y, 920, y, Brush.Line("#30D9A058", 5));
        // Each x is 540 plus or minus a distance, so one outline serves both ears: the tips stand
        // at 168 and 912. They come before the roof, which covers their feet.
        foreach (var side in new[] { -1f, 1 })
        {
            canvas.Solid(Paths.Trace($"M{540 + side * 424} 800 Q{540 + side * 424} 640 {540 + side * 372} 540 Q{540 + side * 262} 580 {540 + side * 190} 690 Z"), Brush.Down(560, 800, Roof, DeepRoof), Lip, 8);
            canvas.DrawPath(Paths.Trace($"M{540 + side * 384} 760 Q{540 + side * 388} 660 {540 + side * 356} 596 Q{540 + side * 290} 624 {540 + side * 236} 700 Z"), Brush.Fill("#FFC2B0"));
        }
        canvas.Solid(Paths.Trace($"M90 890 Q110 640 540 620 Q970 640 990 890 Q990 930 950 930 H130 Q90 930 90 890 Z"), Brush.Down(620, 930, Roof, DeepRoof), Lip, 14, "#80703010");
        // Odd rows start 44 further right, half of the step of 88, so their arcs hang between
        // those above.
        for (var row = 0; row < 3; row++)
            for (var tile = 0; tile < 9; tile++)
                canvas.DrawArc(SKRect.Create(150 + tile * 88 + row % 2 * 44, 730 + row * 62, 84, 62), 10, 160, false, Brush.Line("#38A92438", 7));
    }

    /// <summary>Round, without its sill.</summary>
    public static void DrawWindow(SKCanvas canvas, bool isLit)
    {
        const float middle = 130, radius = 92;
        // A full disc of radius 112; the pane of 92 then covers its middle and leaves a frame 20
        // wide.
        canvas.Solid(Paths.Disc(middle, middle, radius + 20), Brush.Down(middle - radius, middle + radius, "#FFFFFF", "#FFEBC8"), "#D9A058", 8);
        var pane = Paths.Disc(middle, middle, radius);
        canvas.DrawPath(pane, isLit ? Brush.Glow(middle, middle, radius * 1.2f, "#FFF8D0", "#FFD870", "#F5A83A") : Brush.Down(middle - radius, middle + radius, "#0F6E7C", "#2BB0B6"));
        canvas.Hollow(pane, 9, 9, isLit ? "#60A05A10" : "#60083A44");
    }

    /// <summary>In front of who looks out.</summary>
    public static void DrawSill(SKCanvas canvas) => canvas.Solid(Paths.Round(26, 212, 208, 30, 15), Brush.Fill("#FFF3D6"), "#D9A058", 6);

    public static void DrawDoor(SKCanvas canvas)
    {
        // The outline from 430, 1210 to 650, 1550 lands at 20, 20 to 240, 360 in a picture of 260
        // by 380. DrawDoorway needs the same shift to match.
        canvas.Translate(-410, -1190);
        canvas.Solid(Door(), Brush.Down(1180, 1550, "#2BB0B6", "#0F7E8C"), "#0A5F6E", 6);
        canvas.DrawCircle(620, 1430, 13, Brush.Fill("#FFC93A"));
    }

    /// <summary>Open, with the light of the house in it.</summary>
    public static void DrawDoorway(SKCanvas canvas)
    {
        canvas.Translate(-410, -1190);
        canvas.DrawPath(Door(), Brush.Glow(540, 1400, 220, "#FFFBE0", "#FFE08A", "#F5A83A"));
        canvas.Hollow(Door(), 8, 9, "#80A05A10");
        // The leaf of the open door, seen narrow at the left; it comes last to lie over the light
        // and its shade.
        canvas.Solid(Paths.Trace($"M430 1550 V1320 Q430 1240 474 1222 L470 1562 Z"), Brush.Down(1180, 1550, "#2BB0B6", "#0F7E8C"), "#0A5F6E", 4);
    }

    static SKPath Door() => Paths.Trace($"M430 1550 V1320 Q430 1210 540 1210 Q650 1210 650 1320 V1550 Z");
}
