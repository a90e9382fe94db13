/*
 * Draws an upright shovel under a canvas turned by 40 degrees, with the shaft laid between the
 * grip's dark rim and the blade, which hides the shaft's lower end.
 */
using SkiaSharp;

namespace Content.Art;

static class Shovel
{
    public static void Paint(SKCanvas canvas)
    {
        // The turn stays on the canvas after Paint. It also brings the long shape into the field:
        // the blade's tip at (50, 106) lands near (14, 93).
        canvas.Translate(50, 50);
        canvas.RotateDegrees(40);
        canvas.Translate(-50, -50);

        using var blade = SKPath.ParseSvgPathData("M32 60 L68 60 C71 60 72 62 72 65 C72 86 62 98 50 106 C38 98 28 86 28 65 C28 62 29 60 32 60 Z");
        using var grip = SKPath.ParseSvgPathData("M50 6 L40 6 C34 6 34 -4 40 -4 L60 -4 C66 -4 66 6 60 6 Z");
        canvas.DrawPath(grip, Brush.Line("#B4480C", 7));
        canvas.DrawLine(50, 8, 50, 64, Brush.Line("#7A4A1E", 9));
        canvas.DrawLine(48.5f, 10, 48.5f, 60, Brush.Line("#C98B4E", 4));
        canvas.DrawPath(grip, Brush.Line("#FF9A3C", 3.5f));
        canvas.DrawPath(blade, Brush.Along(new(30, 62), new(70, 92), "#F3F7FF", "#B7C4DE", "#7585AB"));
        canvas.DrawLine(50, 62, 50, 84, Brush.Line("#6B7BA3", 5));
        canvas.DrawLine(35, 66, 36, 80, Brush.Line("#D0FFFFFF", 3).Blurred(.5f));
    }
}
