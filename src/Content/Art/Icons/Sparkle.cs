/*
 * Draws a glint of unit size, moved and scaled to the wanted centre and radius between Save and
 * Restore, so the caller's transform is unchanged afterwards.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A four-pointed glint.</summary>
static class Sparkle
{
    public static void Paint(SKCanvas canvas, float x, float y, float radius, string colour = "#FFFFFF")
    {
        using var path = SKPath.ParseSvgPathData("M0 -1 Q.12 -.12 1 0 Q.12 .12 0 1 Q-.12 .12 -1 0 Q-.12 -.12 0 -1 Z");
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(radius);
        canvas.DrawPath(path, Brush.Fill(colour));
        canvas.Restore();
    }
}
