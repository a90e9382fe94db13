/*
 * Paints a shiny golden apple with a stem and a leaf, from back to front: the body with its inner
 * shading, then stem, leaf and vein, then the highlights. The leaf rises slightly above the box,
 * which IconBox.Fit allows for.
 */
using SkiaSharp;

namespace Content.Art;

static class GoldenApple
{
    const string Body = "M50 31 C40 21 14 21 8 44 C3 66 19 96 37 97 C43 97.5 46 94.5 50 94.5 C54 94.5 57 97.5 63 97 C81 96 97 66 92 44 C86 21 60 21 50 31 Z";

    public static void Paint(SKCanvas canvas)
    {
        using var body = SKPath.ParseSvgPathData(Body);
        using var stem = SKPath.ParseSvgPathData("M50 33 C50 22 53 14 58 7");
        using var leaf = SKPath.ParseSvgPathData("M53 19 C48 4 32 -1 20 4 C24 17 38 26 53 19 Z");
        using var vein = SKPath.ParseSvgPathData("M50 17 C42 14 34 10 27 7");

        canvas.DrawPath(body, Brush.Glow(36, 48, 66, "#FFF3A0", "#FFD23F", "#FBB020", "#E2810E", "#A94E05"));
        canvas.Save();
        // Holds the hollow around the stem and the rim light inside the body; their blur would
        // otherwise spill over the edge.
        canvas.ClipPath(body, antialias: true);
        canvas.DrawOval(50, 30, 19, 8, Brush.Fill("#B8C2670A").Blurred(3));
        // The gradient stays transparent for its first half, so the stroke around the whole
        // outline shows up just at the lower right.
        canvas.DrawPath(body, Brush.Along(new(60, 60), new(88, 92), "#00FFE9A0", "#00FFE9A0", "#FFFFE9A0").Stroked(5).Blurred(1.6f));
        canvas.Restore();
        canvas.DrawPath(stem, Brush.Line("#5E3414", 6));
        canvas.DrawPath(stem, Brush.Line("#9A6230", 2.4f));
        canvas.DrawPath(leaf, Brush.Along(new(24, 2), new(44, 24), "#B6EE62", "#5FC23A", "#2E9440"));
        canvas.DrawPath(vein, Brush.Line("#90E9FFC0", 1.8f));

        canvas.Save();
        // Moving the origin first makes the oval turn around its own centre.
        canvas.Translate(27, 46);
        canvas.RotateDegrees(28);
        canvas.DrawOval(0, 0, 7.5f, 13, Brush.Down(-13, 13, "#F8FFFFFF", "#60FFFFFF").Blurred(.8f));
        canvas.Restore();
        canvas.DrawCircle(20.5f, 64, 3, Brush.Fill("#B0FFFFFF").Blurred(.6f));
    }
}
