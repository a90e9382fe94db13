/*
 * Paints a cogwheel with eight teeth and a hole through its middle. Wheel merges all parts into
 * one outline, so that Paint can stroke, fill and clip it without seams between teeth and disc.
 */
using SkiaSharp;

namespace Content.Art;

static class Gear
{
    public static void Paint(SKCanvas canvas)
    {
        using var wheel = Wheel();
        canvas.DrawPath(wheel, Brush.Line("#33457F", 6));
        canvas.DrawPath(wheel, Brush.Down(4, 96, "#9FB4EC", "#6F87CC", "#4A61A8"));
        canvas.Save();
        // Keeps the hole open: the two discs below are full circles and would cover it.
        canvas.ClipPath(wheel, antialias: true);
        canvas.DrawCircle(50, 50, 25, Brush.Down(25, 75, "#4A61A8", "#8FA6E2"));
        canvas.DrawCircle(50, 50, 21, Brush.Down(28, 72, "#7F97D8", "#5F78BF"));
        canvas.Restore();
        canvas.DrawArc(SKRect.Create(16, 16, 68, 68), 205, 60, false, Brush.Line("#B0FFFFFF", 3.5f).Blurred(.8f));
    }

    static SKPath Wheel()
    {
        const int teeth = 8;
        // The arc ends .1 short of its start because SVG drops an arc whose two ends coincide; Z
        // closes the gap.
        var path = SKPath.ParseSvgPathData("M50 14 A36 36 0 1 1 49.9 14 Z");
        using var tooth = SKPath.ParseSvgPathData("M39 20 L42 5 C42.5 3 44 2 46 2 L54 2 C56 2 57.5 3 58 5 L61 20 Z");
        for (var turn = 0; turn < teeth; turn++)
        {
            using var turned = new SKPath();
            // Turns the upright tooth by 45 degrees a step around the centre. Its foot at 20 lies
            // inside the disc, whose edge is at 14, so the union leaves no gap.
            tooth.Transform(SKMatrix.CreateRotationDegrees(turn * 360f / teeth, 50, 50), turned);
            path = path.Op(turned, SKPathOp.Union);
        }
        using var hole = SKPath.ParseSvgPathData("M50 38 A12 12 0 1 1 49.9 38 Z");
        return path.Op(hole, SKPathOp.Difference);
    }
}
