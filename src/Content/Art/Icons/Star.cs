/*
 * Builds both stars from the outline that Path computes, stacking fills and wide strokes from dark
 * to light. A stroke on the same path as a fill makes the star fatter by half the stroke's width.
 * The caller of Path owns the result and disposes of it.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A plump five-pointed star: the won one in gold, and the place that waits for it.</summary>
static class Star
{
    public static void PaintGold(SKCanvas canvas)
    {
        using var outline = Path(39);
        using var top = Path(30);
        canvas.DrawPath(outline, Brush.Fill("#B65D08"));
        canvas.DrawPath(outline, Brush.Line("#B65D08", 17));
        // Everything after this sits 3.5 units higher, so the dark star below shows as a thick
        // lower edge. The shift remains on the canvas after the method ends.
        canvas.Translate(0, -3.5f);
        canvas.DrawPath(outline, Brush.Down(5, 92, "#FFE987", "#FFB92B", "#F08C12").Stroked(16));
        canvas.DrawPath(outline, Brush.Down(5, 92, "#FFE987", "#FFB92B", "#F08C12"));
        canvas.DrawPath(top, Brush.Down(14, 80, "#FFF2A4", "#FFD445", "#FFB424").Stroked(15));
        canvas.DrawPath(top, Brush.Down(14, 80, "#FFF2A4", "#FFD445", "#FFB424"));
        canvas.Save();
        canvas.Translate(37, 36);
        canvas.RotateDegrees(-36);
        canvas.DrawOval(0, 0, 11, 4.6f, Brush.Fill("#E8FFFFFF").Blurred(.9f));
        canvas.Restore();
    }

    public static void PaintEmpty(SKCanvas canvas)
    {
        using var outline = Path(39);
        canvas.DrawPath(outline, Brush.Fill("#8C97BE"));
        canvas.DrawPath(outline, Brush.Line("#8C97BE", 17));
        // Reaches 4 units beyond the path where the darker stroke reaches 8.5, leaving a rim of
        // 4.5.
        canvas.DrawPath(outline, Brush.Down(8, 92, "#A7B1D2", "#C6CEE6").Stroked(8));
        canvas.DrawPath(outline, Brush.Down(8, 92, "#A7B1D2", "#C6CEE6"));
    }

    public static SKPath Path(float radius, float waist = .54f, int points = 5)
    {
        using var path = new SKPathBuilder();
        for (var corner = 0; corner < points * 2; corner++)
        {
            // Corners alternate between tip and waist, clockwise from the top. For radius 39 the
            // first is (50, 14) and the next lies 21.06 from the centre. The lowest tips end near
            // y 84.6, so a centre at 53 puts the star's middle close to 50.
            var (sin, cos) = MathF.SinCos(MathF.PI * corner / points);
            var reach = corner % 2 == 0 ? radius : radius * waist;
            var point = new SKPoint(50 + reach * sin, 53 - reach * cos);
            if (corner == 0)
                path.MoveTo(point);
            else
                path.LineTo(point);
        }
        path.Close();
        return path.Detach();
    }
}
