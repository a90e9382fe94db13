using SkiaSharp;

namespace Content.Art;

/// <summary>A small boat under sail, one unit tall, floating on the origin.</summary>
static class Sailboat
{
    public static void Paint(SKCanvas canvas, string hull, string sail, string shade)
    {
        canvas.Shape(shade, "M.02 -.97 Q.3 -.55 .34 -.2 L.02 -.2 Z");
        canvas.Shape(sail, "M-.02 -1 Q-.26 -.6 -.36 -.22 L-.02 -.2 Z");
        canvas.Shape(hull, "M-.42 -.15 L.44 -.15 Q.38 0 .28 .02 L-.28 .02 Q-.38 0 -.42 -.15 Z");
        using var glint = Brush.Line("#70FFFFFF", .014f);
        canvas.DrawLine(-.34f, .06f, .3f, .06f, glint);
        canvas.DrawLine(-.2f, .11f, .16f, .11f, glint);
    }
}
